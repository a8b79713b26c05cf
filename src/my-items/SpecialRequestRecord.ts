/** Something that the catalogue lacks, in the customer's words. The server's further fields go back as they came. */
export interface SpecialRequestRecord {
  id: number;
  /** Also the name of its line in a cart or an order. */
  description: string;
  updated_at: string;
}

export interface ServerRequestsPage {
  results: SpecialRequestRecord[] | null;
  /** From 1. */
  page: number;
  total_pages: number;
}
export interface SpecialRequestsPage extends ServerRequestsPage {
  results: SpecialRequestRecord[];
  /** The page that was asked for. */
  pageParam: number;
}

export const getSpecialRequestById = (requests: SpecialRequestRecord[] | undefined, id?: number) =>
  requests?.find((request) => request.id === id);

/** How a line of a cart or an order finds its request again. */
export const getSpecialRequestByDescription = (
  requests: SpecialRequestRecord[] | undefined,
  text: string,
) => requests?.find(({ description }) => description === text);
