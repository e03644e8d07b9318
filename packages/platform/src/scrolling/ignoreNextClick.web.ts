/** The browser clicks on whatever a touch began and ended on, also when something else has taken the touch over. */
export function ignoreNextClick() {
  const swallow = (event: Event) => event.stopPropagation();
  window.addEventListener("click", swallow, { capture: true, once: true });
  setTimeout(() => window.removeEventListener("click", swallow, true));
}
