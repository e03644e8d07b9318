import type { Page } from "@playwright/test";

interface Fiber {
  child: Fiber | null;
  sibling: Fiber | null;
  memoizedProps: unknown;
}

/** Runs in the page, where React reports each commit to whatever poses as its developer tools. */
function countListRenders() {
  const handedProps = new Set<object>();

  function visit(first: Fiber | null) {
    for (let fiber = first; fiber; fiber = fiber.sibling) {
      const props = fiber.memoizedProps;
      if (props instanceof Object && "renderItem" in props && "data" in props) handedProps.add(props);
      else visit(fiber.child);
    }
  }

  function onCommitFiberRoot(_renderer: number, root: { current: Fiber }) {
    visit(root.current);
    document.documentElement.dataset.listRenders = String(handedProps.size);
  }

  Object.assign(window, {
    __REACT_DEVTOOLS_GLOBAL_HOOK__: { supportsFiber: true, inject: () => 1, onCommitFiberRoot },
  });
}

/** Call before the app starts. The function given says how often screens have rendered their virtualised lists. */
export async function watchListRenders(page: Page) {
  await page.addInitScript(countListRenders);
  return async () => Number(await page.locator("html").getAttribute("data-list-renders"));
}
