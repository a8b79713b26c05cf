interface Chain<T, R> {
  /** The first predicate that holds gives the result; those after it are not asked. */
  on<Q>(holds: (value: T) => unknown, produce: (value: T) => Q): Chain<T, R | Q>;
  otherwise<Q>(produce: (value: T) => Q): R | Q;
}

/** The chain after a hit. */
export const matched = <T, R>(result: R): Chain<T, R> => ({
  on: () => matched(result),
  otherwise: () => result,
});

/** Chooses by predicates: `match(3).on(isOdd, tellOdd).otherwise(tellEven)`. */
export const match = <T>(value: T): Chain<T, never> => ({
  on: (holds, produce) => (holds(value) ? matched(produce(value)) : match(value)),
  otherwise: (produce) => produce(value),
});
