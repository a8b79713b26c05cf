import { useState } from 'react';
import { AnalyticsService } from '../../analytics/AnalyticsService';
import { CART_EVENTS } from '../../analytics/vocabulary';
import { useProduct } from '../../cart/useProduct';
import { tellLostStep } from '../../catalog/catalogToasts';
import { MAX_CHARS } from '../../config/constants';
import type { Routes } from '../../navigation/routes';
import { useCurrentContext } from '../../shopping/useCurrentContext';
import { listedRequests } from '../specialRequestMutations';
import { getSpecialRequestByDescription } from '../SpecialRequestRecord';
import { itemNamed, moveCartLine } from './moveCartLine';
import { tellFailure, useSavedRequest } from './useSavedRequest';

/** The text of a request, its saved record, and its line in the cart or the open order. */
export function useRequestForm({
  specialRequestId,
  description = '',
}: Routes['SpecialRequest'] = {}) {
  const { isOrderContext } = useCurrentContext();
  const { record, isSaving, save: send, remove } = useSavedRequest(specialRequestId);
  const [text, setText] = useState(
    record?.description ?? description.slice(0, MAX_CHARS.SPECIAL_REQUEST),
  );
  /** The name of a line that was added ahead of its save. */
  const [addedAs, setAddedAs] = useState<string>();
  const trimmed = text.trim();
  const isEdited = trimmed !== record?.description.trim();

  const itemOf = (name: string) => ({ ...itemNamed(name), id: record?.id });
  const line = useProduct(itemOf(addedAs ?? record?.description ?? trimmed));
  const newLine = useProduct(itemOf(trimmed));

  function save() {
    setText(trimmed);
    return send(trimmed, async (saved, former) => {
      const others = listedRequests().filter(({ id }) => id !== saved.id);
      // An open order keeps its line under the text that the shopper may have seen.
      const names = isOrderContext ? [] : new Set([former?.description, addedAs]);
      for (const name of names)
        if (name && !getSpecialRequestByDescription(others, name))
          await moveCartLine(name, saved.description);
      setAddedAs((name) => (name === addedAs || name === trimmed ? undefined : name));
    });
  }

  function add() {
    if (isEdited) void save();
    setAddedAs(isEdited ? trimmed : undefined);
    const added = { request_text: text, quantity: 1 };
    // An order tracks its own additions.
    newLine
      .increment()
      ?.then(() => AnalyticsService.track(CART_EVENTS.SPECIAL_REQUEST_ADDED, added), tellFailure);
  }

  return {
    record,
    text,
    setText,
    isEmpty: !trimmed,
    isEdited,
    isSaving,
    quantity: line.quantity,
    save,
    remove,
    add,
    increment: () => void line.increment()?.catch(tellLostStep(text)),
    decrement: () => void line.decrement()?.catch(tellLostStep(text)),
  };
}
