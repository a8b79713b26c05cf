import { useState } from 'react';

/** Whether what is being saved was sent from here. What an earlier visit to a form still saves does not lock it. */
export function useIsOwnSave(isSaving: boolean) {
  const [isOfEarlierVisit, setIsOfEarlierVisit] = useState(isSaving);
  if (isOfEarlierVisit && !isSaving) setIsOfEarlierVisit(false);
  return isSaving && !isOfEarlierVisit;
}
