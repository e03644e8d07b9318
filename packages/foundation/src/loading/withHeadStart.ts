/** Lets a request be sent before the screen that needs it opens. The early reply is given once, and only to the same input. */
export function withHeadStart<Input, Reply>(send: (input: Input) => Promise<Reply>) {
  let early: { input: string; reply: Promise<Reply> } | undefined;

  return {
    start(input: Input) {
      const reply = send(input);
      // Who takes it up hears of a failure.
      reply.catch(() => undefined);
      early = { input: JSON.stringify(input), reply };
    },
    load(input: Input) {
      const started = early;
      early = undefined;
      return started?.input === JSON.stringify(input) ? started.reply : send(input);
    },
  };
}
