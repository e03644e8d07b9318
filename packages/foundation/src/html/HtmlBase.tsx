import type { ComponentType } from "react";
import { type StyleProp, StyleSheet, type TextProps, type TextStyle, View, type ViewStyle } from "react-native";

import { openLink } from "@platform/links";
import { log } from "@platform/log";
import { linkPress } from "@platform/textLinks";

import { HtmlImage } from "./HtmlImage";
import { type BoxStyles, type TagStyles, TEXT_LOOKS } from "./htmlStyles";
import { type Block, isBox, readHtml, type Run } from "./readHtml";

interface Look {
  Text: ComponentType<TextProps>;
  linkColor: string;
  boxStyles: BoxStyles;
  baseStyle?: StyleProp<TextStyle>;
  /** Text styles by tag name, laid over the defaults. */
  tagsStyles?: TagStyles;
  /** The least distance between lines, as a share of the text's size. */
  lineSpacing?: number;
}

export type HtmlBaseProps = Look & { html: string | null | undefined; style?: StyleProp<ViewStyle> };

/** Draws outside HTML as components, in the look it is given. Nothing in it can run, and only web, phone and mail links open. */
export function HtmlBase({ html, style, ...look }: HtmlBaseProps) {
  return (
    <View style={[styles.box, style]}>
      <Blocks blocks={readHtml(html ?? "")} look={look} />
    </View>
  );
}

function Blocks({ blocks, look }: { blocks: Block[]; look: Look }) {
  return blocks.map((block, index) => <HtmlBlock key={index} block={block} look={look} />);
}

function HtmlBlock({ block, look }: { block: Block; look: Look }) {
  if (block.kind === "image") return <HtmlImage key={block.uri} uri={block.uri} alt={block.alt} />;
  if (block.kind === "text") return <Paragraph runs={block.runs} look={look} />;

  const content = <Blocks blocks={block.children} look={look} />;
  if (!block.marker) return <View style={[styles.box, look.boxStyles[block.tag]]}>{content}</View>;
  return (
    <View style={styles.item}>
      <look.Text style={[textStyle(["li"], look), styles.marker]}>{block.marker}</look.Text>
      <View style={styles.itemContent}>{content}</View>
    </View>
  );
}

function Paragraph({ runs, look }: { runs: Run[]; look: Look }) {
  const sharedTags = runs[0]?.tags.filter(isBox) ?? [];
  const isHeading = sharedTags.some((tag) => /^h\d$/.test(tag));

  return (
    <look.Text role={isHeading ? "heading" : undefined} style={textStyle(sharedTags, look)}>
      {runs.map(({ text, tags, href }, index) => (
        <look.Text key={index} style={textStyle(tags, look)} {...(href ? linkPress(() => follow(href)) : null)}>
          {text}
        </look.Text>
      ))}
    </look.Text>
  );
}

function follow(href: string) {
  openLink(href).catch((error: unknown) => log.warn("Could not open a link:", error));
}

/** Lines are never closer than suits the size that results. */
function textStyle(tags: string[], { baseStyle, tagsStyles, linkColor, lineSpacing = 1.45 }: Look): TextStyle {
  const style = StyleSheet.flatten<TextStyle>([
    styles.text,
    baseStyle,
    tags.map((tag) => [tag === "a" && { color: linkColor }, tagLook(tag, tagsStyles?.[tag])]),
  ]);
  return { ...style, lineHeight: Math.max(style.lineHeight ?? 0, Math.round(lineSpacing * (style.fontSize ?? 0))) };
}

/** A caller that names a face for a tag has chosen its weight too. */
const tagLook = (tag: string, own?: TextStyle) => [TEXT_LOOKS[tag], own?.fontFamily ? styles.ownFace : null, own];

const styles = StyleSheet.create({
  box: { gap: 10 },
  text: { fontSize: 14 },
  ownFace: { fontWeight: "normal" },
  item: { flexDirection: "row", gap: 6 },
  marker: { minWidth: 16, textAlign: "right" },
  itemContent: { flex: 1, gap: 4 },
});
