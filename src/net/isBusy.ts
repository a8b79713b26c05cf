/** A server that had no time, and may have at the next try: it has refused nothing. */
export const isBusy = (status: number) => status === 408 || status === 429;
