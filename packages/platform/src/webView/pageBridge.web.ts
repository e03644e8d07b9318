/** What a page tells its web view: a message of its own, or where it wants to go. */
export interface BridgeMessage {
  message?: string;
  url?: string;
  /** Whether the user's touch has led there. */
  isPressed?: boolean;
  /** The fields of a form sent by POST. */
  body?: string;
}

/** Runs inside the page, and hands its links and forms to the web view instead of following them. */
const BRIDGE = `
  const tell = (message) => parent.postMessage({ ...message, isPressed: navigator.userActivation.isActive }, "*");
  window.ReactNativeWebView = { postMessage: (message) => tell({ message: String(message) }) };

  function send(form, button) {
    const fields = new URLSearchParams(new FormData(form, button)).toString();
    const url = new URL(button?.getAttribute("formaction") ?? form.getAttribute("action") ?? "", document.baseURI);
    const method = button?.getAttribute("formmethod") ?? form.getAttribute("method");
    if (method?.toLowerCase() === "post") return tell({ url: url.href, body: fields });
    url.search = fields;
    tell({ url: url.href });
  }

  HTMLFormElement.prototype.submit = function () { send(this); };
  addEventListener("submit", (event) => {
    if (!event.defaultPrevented) send(event.target, event.submitter);
    event.preventDefault();
  });
  addEventListener("click", (event) => {
    const link = event.target.closest("a[href]");
    if (!link || event.defaultPrevented || link.protocol === "javascript:") return;
    event.preventDefault();
    tell({ url: link.href });
  });
`;

export function withBridge(html: string, baseUrl: string, injected = "") {
  const page = new DOMParser().parseFromString(html, "text/html");
  const base = Object.assign(page.createElement("base"), { href: baseUrl });
  const script = Object.assign(page.createElement("script"), { textContent: `{${BRIDGE}}${injected}` });
  page.head.prepend(base, script);
  return `<!doctype html>${page.documentElement.outerHTML}`;
}
