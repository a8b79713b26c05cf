import { NavigationService, navigatorRef } from '../navigation/NavigationService';
import { rememberPlace } from '../navigation/rememberPlace';
import type { Routes } from '../navigation/routes';

type Form = Routes['AddInstructionsForm'];

/**
 * Call it before a note is sent. If it fails, what this gives back opens the form with the note again: for a customer
 * who is still where they were, or has just got another note back.
 */
export function rememberNote(form: Form) {
  const isStillHere = rememberPlace();
  return () => {
    if (form.unsavedNote && (isStillHere() || isAnotherBack()))
      NavigationService.push('AddInstructionsForm', form);
  };
}

function isAnotherBack() {
  const shown = navigatorRef.getCurrentRoute();
  return shown?.name === 'AddInstructionsForm' && !!(shown.params as Form).unsavedNote;
}
