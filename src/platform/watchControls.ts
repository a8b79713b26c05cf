/** Phones have no pointer that hovers, and draw the mark of their focus themselves. */
export const watchControls = () => {};
