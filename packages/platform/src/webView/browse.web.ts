/*
 * Imitates a phone's web view with iframes: an address is fetched, shown in a new frame and put on
 * a stack that goBack uses. The pages report links, forms and messages by posting to the window,
 * where receive sorts them. Props are read anew at each use, so that callbacks are the current
 * ones. The caller must end with stop, which removes the window's listener.
 */
import { element } from "../browser/dom.web";
import { fetchPage, type Page, type PageRequest } from "./fetchPage.web";
import { openInOtherApp } from "./openInOtherApp";
import { type BridgeMessage, withBridge } from "./pageBridge.web";
import type { WebViewProps } from "./types";

const MAX_REDIRECTS = 20;

function frameFor(page: Page, { title, injectedJavaScript }: WebViewProps) {
  const frame = element("iframe", { title });
  frame.style.cssText = "position:absolute;inset:0;width:100%;height:100%;border:0;background:#fff";
  if ("pdf" in page) return Object.assign(frame, { src: URL.createObjectURL(page.pdf) });

  // Without "allow-same-origin" the page cannot reach the app or its storage.
  frame.sandbox.add("allow-scripts", "allow-forms");
  return Object.assign(frame, { srcdoc: withBridge(page.html, page.url, injectedJavaScript) });
}

/**
 * Compares what stands before the "#", so "/terms#fees" belongs to "/terms" but not to "/help". An
 * address without a "#" counts as a page of its own.
 */
const isFragmentOf = (page: string, url: string) => url.includes("#") && url.split("#")[0] === page.split("#")[0];

/** Shows the source in `container` and follows where it leads. Each page gets a new frame, which adds no history. */
export function browse(container: HTMLElement, props: () => WebViewProps) {
  const pages: Page[] = [];
  let frame: HTMLIFrameElement | undefined;
  // Numbers the loads, so that an answer is dropped if a newer load has begun or stop has raised
  // the number.
  let latestLoad = 0;

  const mayLoad = ({ url, isPressed }: PageRequest) =>
    (props().onShouldStartLoad?.(url) ?? true) && !openInOtherApp(url, isPressed);

  function enter(page: Page) {
    pages.push(page);
    props().onNavigationStateChange?.({ url: page.url, canGoBack: pages.length > 1 });
  }

  function show(page: Page) {
    frame = frameFor(page, props());
    frame.addEventListener("load", () => props().onLoadEnd?.());
    container.replaceChildren(frame);
    enter(page);
  }

  async function load(request: PageRequest, redirects = 0) {
    const thisLoad = ++latestLoad;
    // Redirects belong to the load that led to them, so its start is reported once.
    if (redirects === 0) props().onLoadStart?.();
    const answer = await fetchPage(request).catch((error: unknown) => ({ failure: String(error) }));
    if (thisLoad !== latestLoad) return;

    if ("url" in answer) return show(answer);
    // Twenty redirects are followed; a twenty-first answer that redirects again is reported as an
    // error.
    if ("failure" in answer || redirects === MAX_REDIRECTS) {
      props().onError?.({ url: request.url, description: "failure" in answer ? answer.failure : "Too many redirects" });
    } else {
      const next = { url: answer.redirect, isPressed: request.isPressed };
      if (mayLoad(next)) return load(next, redirects + 1);
    }
    // Reached when no page was shown, after an error or a refused redirect. A shown page reports
    // its end through the frame's load event.
    props().onLoadEnd?.();
  }

  function receive({ source, data }: MessageEvent<BridgeMessage | null>) {
    if (!frame || source !== frame.contentWindow || !data) return;
    const { message, url, body, isPressed } = data;
    if (message !== undefined) return props().onMessage?.(message);
    if (url === undefined) return;
    const page = pages.at(-1);
    // Android asks neither about a change of the fragment nor about a posted form.
    if (page && body === undefined && isFragmentOf(page.url, url)) enter({ ...page, url });
    else if (body !== undefined || mayLoad({ url, isPressed })) void load({ url, body, isPressed });
  }

  function start() {
    const { source } = props();
    if ("uri" in source) return void load({ url: source.uri, headers: source.headers });
    props().onLoadStart?.();
    show({ url: source.baseUrl ?? "about:blank", html: source.html });
  }

  window.addEventListener("message", receive);
  start();

  return {
    goBack() {
      // Two pages come off because show puts the earlier one back: with pages 1, 2 and 3, page 1
      // stays and page 2 is added again, without being fetched.
      const [previous] = pages.length > 1 ? pages.splice(-2) : [];
      if (previous) show(previous);
    },
    stop() {
      latestLoad += 1;
      window.removeEventListener("message", receive);
    },
  };
}
