/** Phones measure by themselves. */
export {};
