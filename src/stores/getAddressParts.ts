import { crashReporter } from '../platform/stand-ins/crashReporter';

/** Takes apart how a pickup location says its address: "800 Lamar Boulevard, Suite 4, Austin TX, 78703". */
export function getAddressParts(address: string | null | undefined) {
  const pieces = (address ?? '').split(', ');
  const zip_code = pieces.length > 1 ? pieces.pop()! : '';
  const town = /^(\D+) ([A-Z]{2})$/.exec(pieces.pop()!);
  if (address && !town)
    crashReporter.notify(new Error('Unable to Parse address'), {
      address: { pickupAddress: address },
    });
  const [, city = '', state = ''] = town ?? [];
  return { street1: pieces.join(', '), city, state, zip_code };
}
