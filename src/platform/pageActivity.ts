/** Phones have no page that could be hidden or offline. */
export const pageActivity = {
  isActive: () => true,
  /** Gives a function that ends it. */
  onChange: (_listener: () => void) => () => {},
};
