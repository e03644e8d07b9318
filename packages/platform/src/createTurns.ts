/** Gives a function that starts each piece of work when the one before it has ended, well or badly. */
export function createTurns() {
  let lastTurn: Promise<unknown> = Promise.resolve();

  return function inTurn<Result>(work: () => Result | Promise<Result>) {
    const turn = lastTurn.then(work);
    lastTurn = turn.catch(() => undefined);
    return turn;
  };
}
