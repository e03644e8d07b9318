/*
 * Draws a speciality as a cell of a grid or as a row of a list, with its icon in a circle and its
 * name. `LOOKS` holds what differs between the two, and the component reads its entry by `look`.
 * Whether the speciality is selected is up to the caller, who hears of a press through `onPress`.
 */
import { StyleSheet, View } from "react-native";

import { IC_GENERAL_PHYSICIAN, IC_HOSP_CROSS } from "@/assets/imageAssets";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { commonStyles } from "@/components/tokens/commonStyles";
import type { HospitalSpeciality } from "@/model/hospital";
import { specialtyByKey } from "@/services/doctors/specialties";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";
import { isTextEnlarged } from "@foundation/text/enlarged";

/**
 * Stands above `LOOKS`, which reads these styles as the module loads. A cell takes a third of the
 * width, so three fit side by side.
 */
const styles = StyleSheet.create({
  cell: { width: "33.3%", alignItems: "center", gap: 8, paddingHorizontal: 4, paddingVertical: 10 },
  wideCell: { width: "50%" },
  cellName: { ...commonStyles.semiBoldStyle, maxWidth: "100%", fontSize: 12, color: ClassicColors.neutral_dark },
  row: { flexDirection: "row", alignItems: "center", gap: 16, paddingHorizontal: 16, paddingVertical: 8 },
  rowName: { ...commonStyles.regularTextStyle, flex: 1, fontSize: 14, color: ClassicColors.dark_color },
  chosenName: { color: ClassicColors.app_blue },
  circle: {
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 9999,
    borderColor: ClassicColors.app_blue,
    backgroundColor: ClassicColors.HOME_BACKGROUND_COLOR,
  },
  cross: { position: "absolute", top: 0, right: 0 },
});

/**
 * The keys are also the values that `look` accepts, so a new entry extends the props by itself.
 */
const LOOKS = {
  cell: { size: 74, ring: 2, cross: 20, style: styles.cell, nameStyle: styles.cellName },
  row: { size: 48, ring: 1, cross: 15, style: styles.row, nameStyle: styles.rowName },
};

type Props = { look: keyof typeof LOOKS; speciality: HospitalSpeciality; selected?: boolean; onPress: () => void };

/** The chosen speciality wears a ring, and a cross since pressing it again lets it go. */
export function SpecialityOption({ look, speciality, selected = false, onPress }: Props) {
  // The icon takes 0.6 of the circle: 44.4 in a cell of 74, 28.8 in a row of 48. The ring is drawn
  // inside the circle's fixed size, so selecting moves nothing around it.
  const { size, ring, cross, style, nameStyle } = LOOKS[look];

  // Enlarged text makes cells half the width, two side by side, to give the names room. `wideCell`
  // comes after the look's style because the later width wins.
  return (
    <Touchable
      selected={selected}
      onPress={onPress}
      style={[style, look === "cell" && isTextEnlarged() && styles.wideCell]}
    >
      <View>
        <View style={[styles.circle, { width: size, height: size, borderWidth: selected ? ring : 0 }]}>
          <Picture source={specialtyByKey(speciality.icon)?.icon ?? IC_GENERAL_PHYSICIAN} size={size * 0.6} />
        </View>
        {selected && <Picture source={IC_HOSP_CROSS} size={cross} style={styles.cross} />}
      </View>
      <CustomFontTextView numberOfLines={1} style={[nameStyle, selected && styles.chosenName]}>
        {speciality.name}
      </CustomFontTextView>
    </Touchable>
  );
}
