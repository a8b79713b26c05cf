/** The place of the invitation to ask for what no shelf has. It draws nothing until requests can be written. */
export const SpecialRequestBanner = () => null;
