import { createWorld } from '../dev/backend/createWorld';

/** How many products of the demo shop have this in their name, and so are found by it. */
export const countNamed = (part: RegExp) =>
  Object.values(createWorld().products).filter(({ name }) => part.test(name)).length;
