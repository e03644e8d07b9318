/*
 * Turns HTML into the blocks that can be drawn. `read` walks the parsed tree and hands each child
 * the tags and link around it. Text and `br` come back as loose runs, which pass up through inline
 * tags to the nearest box or the top level, where `toBlocks` joins neighbours into paragraphs.
 */
import { ElementType, parseDocument } from "htmlparser2";

type DomNode = ReturnType<typeof parseDocument>["children"][number];

/** A stretch of text with the tags around it, outermost first. */
export interface Run {
  text: string;
  tags: string[];
  href?: string;
}

export type Block =
  | { kind: "text"; runs: Run[] }
  | { kind: "box"; tag: string; marker?: string; children: Block[] }
  | { kind: "image"; uri: string; alt: string };

type Piece = Block | ({ kind: "run" } & Run);
type Surroundings = Omit<Run, "text">;

const words = (list: string) => new Set(list.split(" "));

const NEVER_DRAWN = words("script style head title iframe object embed svg template noscript select textarea");
const BOXES = words(
  "p div section article header footer main aside blockquote pre figure figcaption h1 h2 h3 h4 h5 h6 hr " +
    "ul ol li dl dt dd table thead tbody tfoot caption tr th td",
);

export const isBox = (tag: string) => BOXES.has(tag);

/**
 * A relative address or one with another scheme gives undefined, and the caller then drops the
 * picture or the link.
 */
const allowed = (address: string | undefined, schemes: RegExp) =>
  address && schemes.test(address.trim()) ? address.trim() : undefined;

/**
 * The two strings match by position: "2" is at index 2, where `RAISED` has "²". The hyphen and the
 * minus sign both become "⁻".
 */
const SIGNS = "0123456789-−";
const RAISED = "⁰¹²³⁴⁵⁶⁷⁸⁹⁻⁻";

/** For text that is set high: with plain digits, "10<sup>2</sup>" would read "102". */
const raise = (text: string) => text.replace(/[\d−-]/g, (sign) => RAISED.charAt(SIGNS.indexOf(sign)));

/** Collapses white space as a browser does, across the edges of tags too. Line breaks of `br` stay. */
function tidy(runs: Run[]) {
  // Starting as true drops a space at the head of a paragraph. Later, "a " followed by " b"
  // becomes "a " and "b".
  let afterSpace = true;
  const kept = runs.flatMap((run) => {
    const text = afterSpace && !run.tags.includes("pre") ? run.text.replace(/^ /, "") : run.text;
    if (!text) return [];
    afterSpace = /[ \n]$/.test(text);
    return [{ ...run, text }];
  });
  const last = kept.at(-1);
  // The runs in `kept` are copies, so the trimming leaves the input as it was.
  if (last) last.text = last.text.trimEnd();
  return kept.some((run) => run.text.trim()) ? kept : [];
}

/** Gathers the runs that follow one another into paragraphs. */
function toBlocks(pieces: Piece[]) {
  const blocks: Block[] = [];
  let line: Run[] = [];

  function endLine() {
    const runs = tidy(line);
    if (runs.length > 0) blocks.push({ kind: "text", runs });
    line = [];
  }

  for (const piece of pieces) {
    if (piece.kind === "run") {
      line.push(piece);
    } else {
      endLine();
      blocks.push(piece);
    }
  }
  endLine();
  return blocks;
}

function withMarkers(items: Block[], numbered: boolean, start: number) {
  // Only `li` items use up a number: from a start of 3 they get "3." and "4.", whatever stands
  // between them.
  let next = start;
  return items.map((item) =>
    item.kind === "box" && item.tag === "li" ? { ...item, marker: numbered ? `${next++}.` : "•" } : item,
  );
}

function read(node: DomNode, around: Surroundings): Piece[] {
  if (node.type === ElementType.Text) {
    const text = around.tags.includes("pre") ? node.data : node.data.replace(/[ \t\r\n]+/g, " ");
    return [{ kind: "run", text: around.tags.includes("sup") ? raise(text) : text, ...around }];
  }
  // Comments end here as well.
  if (node.type !== ElementType.Tag || NEVER_DRAWN.has(node.name)) return [];

  const { name: tag, attribs } = node;
  if (tag === "br") return [{ kind: "run", text: "\n", ...around }];
  if (tag === "img") {
    const uri = allowed(attribs.src, /^https?:\/\//i);
    return uri ? [{ kind: "image", uri, alt: attribs.alt ?? "" }] : [];
  }

  const href = tag === "a" ? allowed(attribs.href, /^(https?:\/\/|tel:|mailto:)/i) : around.href;
  // A link that may not open loses its `a` tag, so its text is not coloured like one that does.
  const isDeadLink = tag === "a" && !href;
  const inside = { href, tags: isDeadLink ? around.tags : [...around.tags, tag] };
  const pieces = node.children.flatMap((child) => read(child, inside));
  if (!isBox(tag)) return pieces;

  const blocks = toBlocks(pieces);
  // Empty boxes vanish, but `hr` is drawn by its box alone, and an empty cell must hold its
  // column's place.
  if (blocks.length === 0 && !["hr", "td", "th"].includes(tag)) return [];
  const isList = tag === "ul" || tag === "ol";
  // A missing `start` gives NaN, which falls back to 1.
  const children = isList ? withMarkers(blocks, tag === "ol", Number(attribs.start) || 1) : blocks;
  return [{ kind: "box", tag, children }];
}

/** Reduces HTML to text, boxes and pictures. Of its attributes only safe addresses survive. */
export const readHtml = (html: string) =>
  toBlocks(parseDocument(html).children.flatMap((node) => read(node, { tags: [] })));
