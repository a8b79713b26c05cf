/** Browsers get a newer version by loading the page anew, phones from their store. */
export const reloadIfItHelps = async (_isRetry = false) => {};
