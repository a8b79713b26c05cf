/** Stands for a number that the server has yet to tell. */
export const UNKNOWN = '–';
