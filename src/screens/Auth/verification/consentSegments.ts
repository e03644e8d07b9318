/**
 * Finds the document names in a consent text and turns them into links. Each matcher in turn
 * splits only the pieces that are still plain, so a link already found is never cut again.
 */
const LINK_MATCHERS = [
  { text: "Terms of Use", urlKey: "terms_of_use" },
  { text: "Privacy Policy", urlKey: "privacy_policy" },
] as const;

type Link = (typeof LINK_MATCHERS)[number];

interface Segment {
  text: string;
  urlKey?: Link["urlKey"];
}

/**
 * Empty pieces, as when the text starts with a link, are dropped.
 */
const splitAt = (link: Link, { text }: Segment): Segment[] =>
  text
    .split(link.text)
    .flatMap((piece, position) => (position === 0 ? [{ text: piece }] : [link, { text: piece }]))
    .filter((segment) => segment.text !== "");

/** The consent text as plain pieces and links, in order. */
export const buildSegments = (text: string) =>
  LINK_MATCHERS.reduce<Segment[]>(
    (segments, link) => segments.flatMap((segment) => (segment.urlKey ? segment : splitAt(link, segment))),
    [{ text }],
  );
