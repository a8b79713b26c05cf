import { Platform } from '../../platform/Platform';

/**
 * A phone's screen reader takes a card as one element and offers its controls as named actions, so the
 * controls themselves are hidden from it. A browser has no such actions: there they stay real buttons.
 */
export const HAS_NAMED_ACTIONS = Platform.OS !== 'web';
