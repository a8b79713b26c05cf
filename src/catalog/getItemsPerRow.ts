/** Two columns of tiles on a phone, else one for every 200 points. */
export const getItemsPerRow = (width: number) => (width < 700 ? 2 : Math.floor(width / 200));

export const getItemWidth = (width: number) => width / getItemsPerRow(width);
