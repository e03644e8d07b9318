import { BottomTabBarHeightContext } from "@react-navigation/bottom-tabs";
import Search from "lucide-react-native/icons/search";
import { use, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import { IC_GENERAL_PHYSICIAN } from "@/assets/imageAssets";
import { Loader } from "@/components/feedback/Loader";
import { LoadFailure } from "@/components/feedback/LoadFailure";
import { BareInput } from "@/components/fields/BareInput";
import { Sheet } from "@/components/sheets/Sheet";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { classicTypography } from "@/components/tokens/classicTypography";
import { colorScheme } from "@/components/tokens/colorScheme";
import type { InsuredSpeciality } from "@/model/insuredHome";
import { specialtyByKey } from "@/services/doctors/specialties";
import type { Load } from "@foundation/loading/useLoad";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";
import { isTextEnlarged } from "@foundation/text/enlarged";

import { cardText } from "../cardText";

type Choosing = { specialtyPressed: (speciality: InsuredSpeciality) => void };
type Props = Choosing & {
  title: string;
  isVisible: boolean;
  specialities: Load<InsuredSpeciality[]>;
  closeModal: () => void;
};

export function HelivaCareSpecialtiesSheet({ title, isVisible, specialities, specialtyPressed, closeModal }: Props) {
  const { data, error, pending, reload } = specialities;

  return (
    <Sheet visible={isVisible} onClose={closeModal} label={title} height="85%" above={use(BottomTabBarHeightContext)}>
      <CustomFontTextView role="heading" variant="title" style={cardText.centred}>
        {title}
      </CustomFontTextView>
      {data && <SearchableSpecialities specialities={data} specialtyPressed={specialtyPressed} />}
      {!data && (pending ? <Loader style={styles.loader} /> : <LoadFailure compact error={error} onRetry={reload} />)}
    </Sheet>
  );
}

/** It goes with the sheet's content, and the search text with it. */
function SearchableSpecialities({ specialities, specialtyPressed }: Choosing & { specialities: InsuredSpeciality[] }) {
  const [search, setSearch] = useState("");
  const matches = specialities.filter(({ name }) => (name ?? "").toUpperCase().includes(search.toUpperCase()));

  return (
    <>
      <View style={styles.field}>
        <Search size={18} color={colorScheme.AppGrayColor} />
        <BareInput
          value={search}
          onChangeText={setSearch}
          placeholder="Search doctors, hospitals and medicines"
          placeholderTextColor={ClassicColors.neutral_Gray}
          autoCorrect={false}
          style={[classicTypography.body, styles.input]}
        />
      </View>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.grid}>
        {matches.map((speciality) => (
          <Touchable
            key={speciality.id}
            // The second half of a double tap on the tile must not choose for the patient.
            commits
            onPress={() => specialtyPressed(speciality)}
            style={[styles.entry, isTextEnlarged() && styles.wideEntry]}
          >
            <View style={styles.pictureBox}>
              <Picture source={specialtyByKey(speciality.icon)?.icon ?? IC_GENERAL_PHYSICIAN} size={28} />
            </View>
            <CustomFontTextView numberOfLines={1} variant="label" style={cardText.fill}>
              {speciality.name}
            </CustomFontTextView>
          </Touchable>
        ))}
        {matches.length === 0 && (
          <CustomFontTextView variant="body" style={styles.none}>
            No results found
          </CustomFontTextView>
        )}
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  field: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    margin: 16,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: ClassicColors.input_border_color,
    borderRadius: 22,
  },
  input: { flex: 1, minHeight: 44 },
  grid: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "space-between",
    rowGap: 10,
    padding: 16,
    paddingTop: 0,
  },
  entry: {
    width: "48.6%",
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    padding: 6,
    borderRadius: 12,
    backgroundColor: colorScheme.AppBackground,
  },
  wideEntry: { width: "100%" },
  pictureBox: {
    width: 40,
    height: 40,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 8,
    backgroundColor: colorScheme.AppWhite,
  },
  loader: { marginTop: 32 },
  none: { flex: 1, marginTop: 32, textAlign: "center" },
});
