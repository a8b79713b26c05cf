import { NativeConfig } from '../../config/NativeConfig';
import { httpClient } from '../../platform/httpClient';
import type { Position } from '../../platform/position';
import { TEXT } from '../../text/TEXT';
import type { NewAddress } from '../CustomerAddress';
import { parseAddress, type Place } from './parseAddress';

/** Asks the service itself. It is a stranger: no token and no identifier goes along. */
async function ask<Answer>(path: string, asked: string) {
  const { mapsHost } = NativeConfig.urls;
  const key = encodeURIComponent(NativeConfig.googleMapsApiKey);
  const { response, text } = await httpClient(`${mapsHost}/api/${path}/json?${asked}&key=${key}`);
  try {
    if (response.ok) return JSON.parse(text) as Answer;
  } catch {} // some other page, as in a hotel's network
  throw new Error(TEXT.SSO_ERROR_BODY);
}

/** The addresses that begin like `text`, in the order of the service. */
export async function autocompleteAddress(text: string): Promise<NewAddress[]> {
  const { predictions } = await ask<{ predictions: { reference: string }[] }>(
    'place/autocomplete',
    `input=${encodeURIComponent(text)}`,
  );
  const places = await Promise.all(
    predictions.map(({ reference }) =>
      ask<{ result?: Place }>('place/details', `reference=${encodeURIComponent(reference)}`),
    ),
  );
  return places.flatMap(({ result }) => parseAddress(result) ?? []);
}

/** The nearest address, if there is one. */
export async function fetchCurrentLocation({ latitude, longitude }: Position) {
  const { results } = await ask<{ results: Place[] }>('geocode', `latlng=${latitude},${longitude}`);
  return results.flatMap((place) => parseAddress(place) ?? [])[0];
}
