/** Runs `action` once, with the last arguments, when calls have paused for `waitMs`. */
export function debounce<Args extends unknown[]>(action: (...args: Args) => unknown, waitMs: number) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const cancel = () => clearTimeout(timer);

  function debounced(...args: Args) {
    cancel();
    timer = setTimeout(() => action(...args), waitMs);
  }
  return Object.assign(debounced, { cancel });
}
