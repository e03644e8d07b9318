/*
 * A card for one paired device, with its icon, name, an "Active" tag where it applies, a menu
 * button and the time of its last sync. It keeps no state: pressing the menu only calls back, and
 * the parent decides what opens.
 */
import KebabMenuIcon from "lucide-react-native/icons/ellipsis-vertical";
import { StyleSheet } from "react-native";

import { Picture, type PictureSource } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

import { background, content } from "../../shared-core/tokens/FitColors";
import { Caption, FitText } from "../../shared-core/ui/FitText";
import { Card, Row } from "../../shared-core/ui/layout";
import { Tag } from "../Tag";

type Props = {
  icon: PictureSource;
  label: string;
  isActive: boolean;
  lastSyncedAt: string | null;
  /**
   * Dims the menu button as well as blocking it.
   */
  menuDisabled?: boolean;
  onPressMenu: () => void;
};

function lastSyncedLine(time: string | null) {
  // A missing time becomes NaN, because `new Date(null)` would be a valid date in 1970. Null and
  // unreadable text thus both end in "Not synced yet".
  const date = new Date(time ?? Number.NaN);
  if (Number.isNaN(date.getTime())) return "Not synced yet";
  // Uses the phone's time zone and its language for the month: 5 March 2024 reads "Last synced: 5
  // Mar, 2024" in English.
  return `Last synced: ${date.getDate()} ${date.toLocaleString(undefined, { month: "short" })}, ${date.getFullYear()}`;
}

export function WearableCard({ icon, label, isActive, lastSyncedAt, menuDisabled = false, onPressMenu }: Props) {
  return (
    <Card gap={8} style={styles.card}>
      <Row gap={12}>
        <Picture source={icon} size={32} />
        <FitText variant="body2Medium" color={content.gray.emphasis} numberOfLines={1} style={styles.name}>
          {label}
        </FitText>
        {isActive && <Tag tone="success">Active</Tag>}
        <Touchable
          label="Wearable actions"
          disabled={menuDisabled}
          onPress={onPressMenu}
          style={[styles.menu, menuDisabled && styles.off]}
        >
          <KebabMenuIcon size={18} color={content.gray.default} />
        </Touchable>
      </Row>
      <Caption>{lastSyncedLine(lastSyncedAt)}</Caption>
    </Card>
  );
}

/**
 * `flex: 1` on the name takes up the free width, which pushes the tag and the menu to the right
 * edge and cuts a long name to one line.
 */
const styles = StyleSheet.create({
  card: { backgroundColor: background.gray.secondary },
  name: { flex: 1 },
  menu: { padding: 3 },
  off: { opacity: 0.3 },
});
