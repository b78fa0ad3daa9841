/**
 * For what is asked anew while its answer is on its way: the older answer doesn't count any more, so whoever waits for it
 * gets the newest one. Only for a question that is always about the same.
 */
export function latestResponse<Answer>(ask: () => Promise<Answer>): () => Promise<Answer> {
  let newest: Promise<Answer>;
  const follow = async (): Promise<Answer> => {
    const own = newest;
    const answer = await own;
    return own === newest ? answer : follow();
  };
  return () => {
    newest = ask();
    return follow();
  };
}
