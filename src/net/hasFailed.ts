interface Read {
  errorUpdatedAt: number;
  dataUpdatedAt: number;
}

/** The last read failed. Unlike `isError` this stays while a first one is tried again, perhaps in vain. */
export const hasFailed = ({ errorUpdatedAt, dataUpdatedAt }: Read) =>
  errorUpdatedAt > dataUpdatedAt;
