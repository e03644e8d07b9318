/*
 * Shows the picked pages three to a row, each with a way to remove it, followed by a tile for
 * adding more until the limit is reached. Pages and actions all come from `useRecordPages` through
 * the props. The picker's `dialog` is drawn here too, so a form that uses the hook shows it by
 * rendering this grid.
 */
import Plus from "lucide-react-native/icons/plus";
import { StyleSheet, View, useWindowDimensions } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { Touchable } from "@foundation/press/Touchable";

import { FileTile } from "../../files/FileTile";
import type { RecordPagesState } from "./useRecordPages";

export function PageGrid({ pages, isFull, addMore, remove, dialog }: RecordPagesState) {
  // A tile is a quarter of the window and a cell a third of the grid. In a window 360 wide a tile
  // is 90 and a cell about 115, which leaves about 25 between tiles.
  const side = useWindowDimensions().width / 4;
  const square = { width: side, height: side, borderRadius: 8 };

  // Labels follow the position, so removing the first page turns "Page 2" into "Page 1".
  return (
    <View style={styles.grid}>
      {pages.map((page, index) => (
        <View key={page.uri} style={styles.cell}>
          <FileTile
            uri={page.uri}
            fileType={page.type}
            label={`Page ${index + 1}`}
            onRemove={() => remove(page)}
            style={square}
          />
        </View>
      ))}
      {!isFull && (
        <View style={styles.cell}>
          <Touchable onPress={addMore} style={[styles.add, { width: side, minHeight: side }]}>
            <Plus size={22} color={ClassicColors.white} />
            <CustomFontTextView variant="label" style={styles.addText}>
              Add more pages
            </CustomFontTextView>
          </Touchable>
        </View>
      )}
      {dialog}
    </View>
  );
}

/**
 * Three cells of 33.33% stay just under the full width, so the third does not wrap.
 */
const styles = StyleSheet.create({
  grid: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignContent: "flex-start",
    minHeight: 240,
    paddingHorizontal: 8,
    paddingVertical: 12,
    backgroundColor: ClassicColors.background_color,
  },
  cell: { width: "33.33%", alignItems: "center", paddingVertical: 10 },
  add: {
    alignItems: "center",
    justifyContent: "center",
    gap: 4,
    padding: 8,
    borderRadius: 8,
    backgroundColor: ClassicColors.light_blue,
  },
  addText: { textAlign: "center", color: ClassicColors.white },
});
