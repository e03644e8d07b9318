/*
 * Draws the top of a sheet: an optional grab handle, then an optional row with the title and a
 * close button. The button belongs to the title row, so without a title there is none, even when
 * `onClose` is given.
 */
import X from "lucide-react-native/icons/x";
import { StyleSheet, View } from "react-native";

import { IconButton } from "../buttons/IconButton";
import { AppText } from "../text/AppText";
import { Colors } from "../tokens/Colors";

type Props = { title?: string; handle: boolean; onClose?: () => void };

/**
 * Only an undefined title removes the row. An empty one keeps the row and its close button but is
 * not announced as a heading.
 */
export function SheetHeader({ title, handle, onClose }: Props) {
  return (
    <View>
      {handle && <View style={styles.handle} />}
      {title !== undefined ? (
        <View style={[styles.titleRow, !handle && styles.withoutHandle]}>
          <AppText
            role={title ? "heading" : undefined}
            variant="body1SemiBold"
            color={Colors.content.gray.emphasis}
            style={styles.title}
          >
            {title}
          </AppText>
          {onClose && <IconButton icon={X} label="Close" onPress={onClose} />}
        </View>
      ) : null}
    </View>
  );
}

/**
 * Without a handle, the top padding of 20 replaces the 4 of `titleRow`, because `withoutHandle`
 * comes later in the style list.
 */
const styles = StyleSheet.create({
  handle: {
    alignSelf: "center",
    width: 40,
    height: 4,
    marginVertical: 10,
    borderRadius: 2,
    backgroundColor: Colors.background.gray.disable,
  },
  titleRow: {
    flexDirection: "row",
    alignItems: "center",
    gap: 16,
    paddingHorizontal: 16,
    paddingTop: 4,
    paddingBottom: 12,
  },
  withoutHandle: { paddingTop: 20 },
  title: { flex: 1 },
});
