/** A splash, which asks ahead for what the first screen needs, shows for less than this. */
const FRESH_MS = 10_000;

interface EarlyRequest<Reply> {
  input: string;
  sentAt: number;
  reply: Promise<Reply>;
  arrived?: Reply;
}

/**
 * Lets a request be sent before the screen that needs it opens. The early reply is given once, only to the same input, and
 * only if that screen opens soon: the user may go elsewhere first.
 */
export function withHeadStart<Input, Reply>(send: (input: Input) => Promise<Reply>) {
  let early: EarlyRequest<Reply> | undefined;

  const findEarly = (input: Input) =>
    early?.input === JSON.stringify(input) && Date.now() - early.sentAt < FRESH_MS ? early : undefined;

  return {
    start(input: Input) {
      const started: EarlyRequest<Reply> = { input: JSON.stringify(input), sentAt: Date.now(), reply: send(input) };
      early = started;
      started.reply.then(
        (reply) => (started.arrived = reply),
        () => {
          // A screen that opens later may have better luck.
          if (early === started) early = undefined;
        },
      );
    },
    /** What `load` is about to give, if it is there already. The screen can open with it. */
    arrived: (input: Input) => findEarly(input)?.arrived,
    load(input: Input) {
      const started = findEarly(input);
      early = undefined;
      return started?.reply ?? send(input);
    },
  };
}
