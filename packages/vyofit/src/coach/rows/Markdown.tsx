/*
 * Turns the coach's markdown into HTML and hands it to the shared HTML renderer with the coach's
 * own styles. Parsing is synchronous, so the result is a string that can be rendered at once, and
 * single line breaks in the text are kept.
 */
import { marked } from "marked";
import { StyleSheet } from "react-native";

import { HtmlBase } from "@foundation/html/HtmlBase";
import { boxLooks } from "@foundation/html/htmlStyles";

import { content, stroke } from "../../shared-core/tokens/FitColors";
import { fitTypography } from "../../shared-core/tokens/fitTypography";
import { FitText } from "../../shared-core/ui/FitText";

/**
 * Three heading levels share one look, close to body size, so that a heading does not outgrow its
 * bubble.
 */
const HEADING = { ...fitTypography.body2SemiBold, color: content.gray.emphasis };

const BOXES = boxLooks(stroke.gray.default);
/**
 * More room above than below ties a heading to the text it introduces.
 */
const HEADING_BOX = { marginTop: 8, marginBottom: 4 };
const LIST = { gap: 4, marginVertical: 6 };

/**
 * A tag's entry replaces the one from BOXES as a whole, so blockquote, table and hr spread theirs
 * again before changing the margin.
 */
const coachMarkdownStyles = {
  lineSpacing: 1.25,
  baseStyle: fitTypography.body2Regular,
  tagsStyles: { h1: HEADING, h2: HEADING, h3: HEADING },
  boxStyles: {
    ...BOXES,
    h1: HEADING_BOX,
    h2: HEADING_BOX,
    h3: HEADING_BOX,
    ul: LIST,
    ol: LIST,
    blockquote: { ...BOXES.blockquote, marginVertical: 6 },
    table: { ...BOXES.table, marginVertical: 6 },
    hr: { ...BOXES.hr, marginVertical: 10 },
  },
};

/** The coach's words are outside input: nothing in them can run, and only web, phone and mail links open. */
export function Markdown({ text }: { text: string }) {
  return (
    <HtmlBase
      html={marked.parse(text, { async: false, breaks: true })}
      Text={FitText}
      linkColor={content.info.emphasis}
      style={styles.text}
      {...coachMarkdownStyles}
    />
  );
}

const styles = StyleSheet.create({
  text: { gap: 0 },
});
