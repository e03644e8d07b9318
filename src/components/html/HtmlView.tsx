import { HtmlBase, type HtmlBaseProps } from "@foundation/html/HtmlBase";
import { boxLooks } from "@foundation/html/htmlStyles";

import { AppText } from "../text/AppText";
import { Colors } from "../tokens/Colors";

const BOX_STYLES = boxLooks(Colors.stroke.gray.default);

/** Draws the server's HTML as components. Nothing in it can run, and only web, phone and mail links open. */
export function HtmlView(props: Pick<HtmlBaseProps, "html" | "style" | "baseStyle" | "tagsStyles">) {
  return <HtmlBase {...props} Text={AppText} linkColor={Colors.content.info.emphasis} boxStyles={BOX_STYLES} />;
}
