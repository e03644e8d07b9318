import CameraIcon from "lucide-react-native/icons/camera";
import Download from "lucide-react-native/icons/download";
import Ghost from "lucide-react-native/icons/ghost";
import MessageCircle from "lucide-react-native/icons/message-circle";
import ThumbsUp from "lucide-react-native/icons/thumbs-up";
import { StyleSheet } from "react-native";

import { Touchable } from "@foundation/press/Touchable";

import { background, content, stroke } from "../../shared-core/tokens/FitColors";
import { Caption } from "../../shared-core/ui/FitText";
import { Disc, Row } from "../../shared-core/ui/layout";
import { Spinner } from "../../shared-core/ui/Spinner";
import type { PlatformId, SharePlatform } from "./sharePlatforms";

/** Marks of our own, in colours that the apps' users know them by. */
const MARKS = {
  download: { Icon: Download, fill: background.primary.quaternary, ink: content.primary.default },
  whatsapp: { Icon: MessageCircle, fill: "#25B35B", ink: content.gray.white },
  instagram: { Icon: CameraIcon, fill: "#D6357F", ink: content.gray.white },
  facebook: { Icon: ThumbsUp, fill: "#1F6FE0", ink: content.gray.white },
  snapchat: { Icon: Ghost, fill: "#FFE11A", ink: content.gray.emphasis },
};

type Props = {
  platforms: SharePlatform[];
  activePlatformId: PlatformId | undefined;
  onPlatformPress: (platform: SharePlatform) => void;
};

export function PlatformGrid({ platforms, activePlatformId, onPlatformPress }: Props) {
  return (
    <Row gap={0} style={styles.grid}>
      {platforms.map((platform) => (
        <PlatformButton
          key={platform.id}
          platform={platform}
          busy={platform.id === activePlatformId}
          onPress={() => onPlatformPress(platform)}
        />
      ))}
    </Row>
  );
}

type ButtonProps = { platform: SharePlatform; busy: boolean; onPress: () => void };

function PlatformButton({ platform: { id, label }, busy, onPress }: ButtonProps) {
  const { Icon, fill, ink } = MARKS[id];
  // Saving can be over before the second half of a double tap lands, so the button rests after each share.
  return (
    <Touchable
      label={`Share via ${label}`}
      commits={String(busy)}
      disabled={busy}
      onPress={onPress}
      style={styles.button}
    >
      <Disc size={48} color={fill}>
        {busy ? <Spinner color={ink} /> : <Icon size={24} color={ink} />}
      </Disc>
      <Caption variant="caption3Regular" numberOfLines={1}>
        {label}
      </Caption>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  grid: { paddingTop: 16, paddingHorizontal: 8, borderTopWidth: 1, borderColor: stroke.gray.disable },
  button: { flex: 1, alignItems: "center", gap: 6 },
});
