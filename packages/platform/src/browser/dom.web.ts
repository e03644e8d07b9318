type Child = Node | string | false | undefined;

/** Builds the system's own surfaces (dialogs, the tray), which live outside the app's React tree. */
export function element<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  properties: Partial<HTMLElementTagNameMap[Tag]> = {},
  ...children: Child[]
) {
  const node = Object.assign(document.createElement(tag), properties);
  node.append(...children.flatMap((child) => (child ? [child] : [])));
  return node;
}

export const button = (text: string, onclick: () => void) => element("button", { type: "button", onclick }, text);

export const addStyles = (css: string) => document.head.append(element("style", {}, css));
