/*
 * Lays out the names of a bundle's tests as ticked cells that wrap into rows. The brief form cuts
 * the list and ends with a "View all test" text, which has no press handler of its own.
 */
import CircleCheck from "lucide-react-native/icons/circle-check";
import { StyleSheet, View } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import type { LabBundleRecord } from "@/model/lab";
import { isTextEnlarged } from "@foundation/text/enlarged";

import { labStyles } from "../parts/labStyles";

/**
 * With 7 tests the brief form shows 5 and leaves out 2. With 3 it shows all of them, and the
 * closing text still follows.
 */
const BRIEF_COUNT = 5;

/** A bundle's tests in two columns. `brief` stops after the first few. */
export function IncludedTests({ bundle, brief = false }: { bundle: LabBundleRecord; brief?: boolean }) {
  const items = bundle.test_bundle_items ?? [];

  return (
    <View style={styles.grid}>
      {(brief ? items.slice(0, BRIEF_COUNT) : items).map(({ id, test }) => (
        <View key={id} style={[labStyles.inline, styles.cell, isTextEnlarged() && styles.wideCell]}>
          <CircleCheck size={14} color={ClassicColors.green_color} />
          <CustomFontTextView variant="caption" numberOfLines={brief ? 1 : 2} style={labStyles.fill}>
            {test?.name}
          </CustomFontTextView>
        </View>
      ))}
      {brief && (
        <CustomFontTextView variant="linkSmall" style={styles.more}>
          View all test
        </CustomFontTextView>
      )}
    </View>
  );
}

/**
 * The space between columns is padding inside the cell, because a column gap beside two cells of
 * 50% would exceed the row and push the second cell down. With enlarged text wideCell comes later
 * in the style list, so its 100% wins and each test gets a row.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap", rowGap: 8 },
  cell: { width: "50%", paddingRight: 6 },
  wideCell: { width: "100%" },
  more: { textDecorationLine: "underline" },
});
