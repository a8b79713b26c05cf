import { useKeyboardHeight } from './useKeyboardHeight';

/**
 * On a phone on its side a keyboard leaves a browser less. There a sheet, or a page's header and footer, would hide the
 * field: they stay where they are, and the browser moves to the field.
 */
export const LEAST_VIEW = 200;
export const useIsKeyboardShown = () => useKeyboardHeight() > 0;
