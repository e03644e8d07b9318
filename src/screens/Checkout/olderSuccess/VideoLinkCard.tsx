/*
 * Shows the link of a video consultation on one line and opens a sheet of ways to pass it on.
 * Pressing a target runs its `share` through the one `useAction`, which gives whichever target was
 * picked the same title, subject, message and link. WhatsApp and email fold message and link into
 * one encoded text, copying takes the bare link, and "More" hands the content over as it is. The
 * sheet closes after the share has resolved, unless the target is marked `staysOpen`.
 */
import Copy from "lucide-react-native/icons/copy";
import Ellipsis from "lucide-react-native/icons/ellipsis";
import Mail from "lucide-react-native/icons/mail";
import MessageCircle from "lucide-react-native/icons/message-circle";
import Share2 from "lucide-react-native/icons/share-2";
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { HVBaseComponent } from "@/components/HVBaseComponent";
import { Disc } from "@/components/layout/Disc";
import { Sheet } from "@/components/sheets/Sheet";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { WHATSAPP_SEND_LINK } from "@/services/addresses/siteAddresses";
import { useAction } from "@foundation/loading/useAction";
import { Touchable } from "@foundation/press/Touchable";
import { besideText } from "@foundation/text/enlarged";
import { copyText } from "@platform/clipboard";
import { openLink } from "@platform/links";
import { shareLink } from "@platform/sharing";

import { classic, ClassicCard } from "../ClassicCard";

/**
 * Derived from the parameter of `shareLink`, so that function can stand in the list of targets
 * without a wrapper. `Required` makes its optional fields compulsory, which keeps a forgotten one
 * from being printed as "undefined" in a message.
 */
type Content = Required<Parameters<typeof shareLink>[0]>;

const TITLE = "heliva video consultation link";

/**
 * Encoded as a whole because it ends up inside a query string, where a bare `&` or `#` in the link
 * would cut the text short. Message "Hi" with url "a?b=1" becomes "Hi%20a%3Fb%3D1".
 */
const textOf = ({ message, url }: Content) => encodeURIComponent(`${message} ${url}`);

/**
 * With an empty link, the card's default, the clipboard stays untouched and no toast appears, yet
 * the promise resolves and the sheet closes. The toast waits for `copyText`, so a rejected copy
 * doesn't announce success.
 */
async function copy({ url }: Content) {
  if (!url) return;
  await copyText(url);
  HVBaseComponent.renderSuccessToast("Link copied");
}

/**
 * The sheet draws the targets in this order and uses `title` as the React key, so titles must
 * differ.
 */
const TARGETS = [
  {
    title: "Whatsapp",
    Icon: MessageCircle,
    share: (content: Content) => openLink(`${WHATSAPP_SEND_LINK}?text=${textOf(content)}`),
  },
  {
    title: "Email",
    Icon: Mail,
    // Subject and body are encoded separately, which leaves the `&` between them to work as the
    // separator.
    share: (content: Content) =>
      openLink(`mailto:?subject=${encodeURIComponent(content.subject)}&body=${textOf(content)}`),
  },
  { title: "Copy link", Icon: Copy, share: copy },
  { title: "More", Icon: Ellipsis, share: shareLink, staysOpen: true },
];

export function VideoLinkCard({ link = "", doctorName = "" }: { link?: string; doctorName?: string }) {
  const [isSharing, setIsSharing] = useState(false);
  const room = besideText();
  const message = `Please use this link for video consultation with ${doctorName}`;

  // A share that rejects skips the closing line, so the sheet stays up and another target can be
  // tried.
  const sharing = useAction(async ({ share, staysOpen = false }: (typeof TARGETS)[number]) => {
    await share({ title: TITLE, subject: "Share Link", message, url: link });
    if (!staysOpen) setIsSharing(false);
  });

  return (
    <>
      <ClassicCard title="Video Consultation Link">
        <View style={[classic.row, styles.box, room.row]}>
          <CustomFontTextView numberOfLines={1} variant="note" style={[classic.fill, room.text]}>
            {link}
          </CustomFontTextView>
          <Touchable onPress={() => setIsSharing(true)} style={styles.share}>
            <CustomFontTextView variant="link">Copy/Share Link</CustomFontTextView>
            <Share2 size={16} color={ClassicColors.link_color} />
          </Touchable>
        </View>
      </ClassicCard>
      <Sheet visible={isSharing} title={TITLE} onClose={() => setIsSharing(false)} contentStyle={styles.targets}>
        {TARGETS.map((target) => (
          <Touchable key={target.title} onPress={() => sharing.run(target)} style={styles.target}>
            <Disc size={40} color={ClassicColors.aqua_white}>
              <target.Icon size={20} color={ClassicColors.app_blue} />
            </Disc>
            <CustomFontTextView variant="text" maxFontSizeMultiplier={1.2}>
              {target.title}
            </CustomFontTextView>
          </Touchable>
        ))}
      </Sheet>
    </>
  );
}

const styles = StyleSheet.create({
  box: { padding: 12, borderWidth: 1, borderRadius: 8, borderColor: ClassicColors.input_border_color },
  share: { flexDirection: "row", alignItems: "center", gap: 6 },
  targets: { flexDirection: "row", paddingTop: 12, paddingBottom: 24 },
  target: { flex: 1, alignItems: "center", gap: 8 },
});
