import { HAS_NAMED_ACTIONS } from './HAS_NAMED_ACTIONS';

/** Who listens hears for what the controls of a group are. A phone reads its texts, and would read the name once more. */
export const groupNamed = (name?: string, role: 'group' | 'radiogroup' = 'group') => ({
  role,
  'aria-label': HAS_NAMED_ACTIONS ? undefined : name,
});
