// What the app still has under way when a test ends must not disturb the tests that follow.

// Replies that arrive between a test's last line and the unmounting are no fault of the test, so React need not warn.
let expectsAct: unknown;
beforeEach(() => {
  expectsAct ??= Reflect.get(globalThis, "IS_REACT_ACT_ENVIRONMENT");
  Reflect.set(globalThis, "IS_REACT_ACT_ENVIRONMENT", expectsAct);
});
afterEach(() => void Reflect.set(globalThis, "IS_REACT_ACT_ENVIRONMENT", false));

// Toasts, alerts, delayed navigation and the store's writer outlive the screens. After its file has ended, such a timer
// would keep the worker alive, or throw in whichever file runs next.
const timers: ReturnType<typeof setTimeout>[] = [];
const noting = <Start extends Function>(start: Start) =>
  new Proxy(start, {
    apply(target, self, args) {
      timers.push(Reflect.apply(target, self, args));
      return timers.at(-1);
    },
  });
globalThis.setTimeout = noting(setTimeout);
globalThis.setInterval = noting(setInterval);
const stop = clearTimeout;
afterAll(() => timers.forEach((timer) => stop(timer)));
