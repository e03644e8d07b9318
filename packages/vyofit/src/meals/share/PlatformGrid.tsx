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
import type { PlatformId } from "./shareToPlatform";

/** Marks of our own, in colours that the apps' users know them by. */
const SHARE_PLATFORMS = [
  {
    id: "download",
    label: "Download",
    Icon: Download,
    fill: background.primary.quaternary,
    ink: content.primary.default,
  },
  { id: "whatsapp", label: "WhatsApp", Icon: MessageCircle, fill: "#25B35B", ink: content.gray.white },
  { id: "instagram", label: "Instagram", Icon: CameraIcon, fill: "#D6357F", ink: content.gray.white },
  { id: "facebook", label: "Facebook", Icon: ThumbsUp, fill: "#1F6FE0", ink: content.gray.white },
  { id: "snapchat", label: "Snapchat", Icon: Ghost, fill: "#FFE11A", ink: content.gray.emphasis },
] as const;

type Props = { activePlatformId: PlatformId | undefined; onPlatformPress: (id: PlatformId) => void };

export function PlatformGrid({ activePlatformId, onPlatformPress }: Props) {
  return (
    <Row gap={0} style={styles.grid}>
      {SHARE_PLATFORMS.map(({ id, label, Icon, fill, ink }) => (
        <Touchable
          key={id}
          label={`Share via ${label}`}
          commits
          disabled={id === activePlatformId}
          onPress={() => onPlatformPress(id)}
          style={styles.button}
        >
          <Disc size={48} color={fill}>
            {id === activePlatformId ? <Spinner color={ink} /> : <Icon size={24} color={ink} />}
          </Disc>
          <Caption variant="caption3Regular" numberOfLines={1}>
            {label}
          </Caption>
        </Touchable>
      ))}
    </Row>
  );
}

const styles = StyleSheet.create({
  grid: { paddingTop: 16, paddingHorizontal: 8, borderTopWidth: 1, borderColor: stroke.gray.disable },
  button: { flex: 1, alignItems: "center", gap: 6 },
});
