/** The answer, or a failure with this message when it takes too long. */
export function withTimeout<Answer>(
  answer: Promise<Answer>,
  milliseconds: number,
  message: string,
) {
  let timer: ReturnType<typeof setTimeout>;
  const timeout = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error(message)), milliseconds);
  });
  return Promise.race([answer, timeout]).finally(() => clearTimeout(timer));
}
