// What the app still has under way when a test ends must not disturb the tests that follow.

// Replies that arrive between a test's last line and the unmounting are no fault of the test, so React need not warn.
let expectsAct: unknown;
beforeEach(() => {
  expectsAct ??= Reflect.get(globalThis, "IS_REACT_ACT_ENVIRONMENT");
  Reflect.set(globalThis, "IS_REACT_ACT_ENVIRONMENT", expectsAct);
});
afterEach(() => void Reflect.set(globalThis, "IS_REACT_ACT_ENVIRONMENT", false));

// Toasts, alerts and delayed navigation outlive their screens. After its file has ended, such a timer would keep the
// worker alive, or throw in whichever file runs next.
const timers: ReturnType<typeof setTimeout>[] = [];
globalThis.setTimeout = new Proxy(setTimeout, {
  apply(start, self, args) {
    timers.push(Reflect.apply(start, self, args));
    return timers.at(-1);
  },
});
const stop = clearTimeout;
afterAll(() => timers.forEach((timer) => stop(timer)));
