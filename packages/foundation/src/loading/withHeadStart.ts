/** Longer than any screen that asks early stays in view. */
const FRESH_MS = 10_000;

/**
 * Lets a request be sent before the screen that needs it opens. The early reply is given once, only to the same input, and
 * only if that screen opens soon: the user may go elsewhere first.
 */
export function withHeadStart<Input, Reply>(send: (input: Input) => Promise<Reply>) {
  let early: { input: string; reply: Promise<Reply>; sentAt: number } | undefined;

  return {
    start(input: Input) {
      const started = { input: JSON.stringify(input), reply: send(input), sentAt: Date.now() };
      early = started;
      started.reply.catch(() => {
        // A screen that opens later may have better luck.
        if (early === started) early = undefined;
      });
    },
    load(input: Input) {
      const started = early;
      early = undefined;
      const isFit = started?.input === JSON.stringify(input) && Date.now() - started.sentAt < FRESH_MS;
      return isFit ? started.reply : send(input);
    },
  };
}
