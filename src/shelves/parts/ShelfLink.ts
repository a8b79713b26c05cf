import { WINDOW } from '../../config/WINDOW';

/** A category or a brand on a shelf. */
export interface ShelfLink {
  id: number;
  name: string;
  image_url?: string;
}

/** The side of its tile. */
export const LINK_SIZE = WINDOW.WIDTH > 500 ? 100 : 85;

export const keyOfLink = ({ id }: ShelfLink) => String(id);
