/** From outside. What they lead to may take a moment to open. */
export const linksUnderWay = new Set<unknown>();
