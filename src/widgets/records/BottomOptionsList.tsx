/*
 * Draws a heading over a scrolling column with one pressable row per attachment. It keeps no
 * state: a press hands the attachment itself to `onItemClick`, and the caller decides what
 * follows. Being generic, it gives callers their own item type back, though the rows read nothing
 * but the label.
 */
import { ScrollView, StyleSheet, View } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { ClassicDimensions } from "@/components/tokens/ClassicDimensions";
import { renderTypeOfRecord } from "@/model/medicalRecord";
import { Picture, type PictureSource } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

/**
 * The least an item must have. A null or missing label goes to `renderTypeOfRecord` as it is.
 */
type Attachment = { attachment_label?: string | null };

type Props<Item extends Attachment> = {
  headingTitle?: string;
  data: readonly Item[];
  icon?: PictureSource;
  onItemClick: (attachment: Item) => void;
};

/** The content of a sheet that lists a record's attachments by type and number. */
export function BottomOptionsList<Item extends Attachment>({ headingTitle, data, icon, onItemClick }: Props<Item>) {
  // Numbers run through the whole list and do not restart for each type: a prescription, a report
  // and another prescription end in # 1, # 2 and # 3.
  return (
    <View style={styles.sheet}>
      <CustomFontTextView role="heading" style={styles.heading}>
        {headingTitle}
      </CustomFontTextView>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
        {data.map((attachment, position) => (
          <Touchable key={position} onPress={() => onItemClick(attachment)} style={styles.row}>
            <Picture source={icon} size={16} />
            <CustomFontTextView numberOfLines={1} style={styles.text}>
              {`${renderTypeOfRecord(attachment.attachment_label)} # ${position + 1}`}
            </CustomFontTextView>
          </Touchable>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * Spread into both the heading and the row text, so size and colour change together.
 */
const text = { fontSize: ClassicDimensions.large_font_size, color: ClassicColors.title_color };

const styles = StyleSheet.create({
  sheet: { flexShrink: 1, backgroundColor: ClassicColors.white },
  heading: { ...text, fontWeight: "bold", marginLeft: 20, marginVertical: ClassicDimensions.medium },
  list: { paddingBottom: 35 },
  row: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: 60,
    paddingHorizontal: 20,
    borderTopWidth: 1,
    borderTopColor: ClassicColors.divider_color,
  },
  text: { ...text, flex: 1, marginLeft: ClassicDimensions.medium },
});
