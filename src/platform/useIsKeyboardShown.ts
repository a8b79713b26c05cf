import { useKeyboardHeight } from './useKeyboardHeight';

export const useIsKeyboardShown = () => useKeyboardHeight() > 0;
