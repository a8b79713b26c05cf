/** Gives the first letter its capital; the rest stays as it is. */
export const capitalize = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);
