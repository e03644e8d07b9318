import { marked } from "marked";

import { HtmlBase } from "@foundation/html/HtmlBase";
import { boxLooks } from "@foundation/html/htmlStyles";

import { content, stroke } from "../../shared-core/tokens/FitColors";
import { fitTypography } from "../../shared-core/tokens/fitTypography";
import { FitText } from "../../shared-core/ui/FitText";

const HEADING = { ...fitTypography.body2SemiBold, color: content.gray.emphasis };

const coachMarkdownStyles = {
  baseStyle: fitTypography.body2Regular,
  tagsStyles: { h1: HEADING, h2: HEADING, h3: HEADING },
  boxStyles: boxLooks(stroke.gray.default),
};

/** The coach's words are outside input: nothing in them can run, and only web, phone and mail links open. */
export function Markdown({ text }: { text: string }) {
  return (
    <HtmlBase
      html={marked.parse(text, { async: false, breaks: true })}
      Text={FitText}
      linkColor={content.info.emphasis}
      {...coachMarkdownStyles}
    />
  );
}
