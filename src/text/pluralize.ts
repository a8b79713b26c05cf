/** "1 item", "0 items". */
export const pluralize = (count: number, word: string, suffix = 's') =>
  `${count} ${word}${count === 1 ? '' : suffix}`;
