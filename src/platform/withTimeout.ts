/** The answer, or a failure with this message when it takes too long. */
export const withTimeout = <Answer>(answer: Promise<Answer>, ms: number, message: string) =>
  Promise.race([
    answer,
    new Promise<never>((_, reject) => setTimeout(() => reject(new Error(message)), ms)),
  ]);
