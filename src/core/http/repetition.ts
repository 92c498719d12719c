let isRepeating = false;
const repeated = new WeakSet<Error>();

/**
 * Repeats the failed request of a query automatically, and only once. The query cache would otherwise
 * send each repetition up to four times, to a server that may be overloaded.
 */
export function repeatOnce(request: () => unknown): void {
  isRepeating = true;
  try {
    request();
  } finally {
    isRepeating = false;
  }
}

/** Marks the error of a request if `repeatOnce` is sending it. */
export const noteRepetition = <Answer>(answer: Promise<Answer>): Promise<Answer> =>
  isRepeating
    ? answer.catch((error: Error) => {
        repeated.add(error);
        throw error;
      })
    : answer;

export const isOfRepetition = (error: unknown): boolean => repeated.has(error as Error);
