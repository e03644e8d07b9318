/*
 * Offers a hospital's specialities as a short grid of toggles, with a button to a search screen
 * when there are more. The choice itself lives in the filter handed in: a cell and the search
 * screen both call the same toggle, and the selected marks come back through the list.
 */
import { useNavigation } from "@react-navigation/native";
import { StyleSheet, View } from "react-native";

import { IC_SEARCH_COLORED } from "@/assets/imageAssets";
import type { HospitalRecord } from "@/model/hospital";
import { PushToStack } from "@/navigation/NavigationHelpers";
import { SpecialityOption } from "@/widgets/search/SpecialityOption";

import type { SpecialityFilter } from "../useHospital";
import { OutlinedButton } from "./OutlinedButton";
import { type Measured, Section } from "./Section";

/**
 * With 6 specialities all are in the grid and no button shows; with 7 the grid stays at six and
 * the button appears.
 */
const GRID_SIZE = 6;

type Props = Measured & { hospital: HospitalRecord; filter: SpecialityFilter };

export function SpecialitySection({ hospital, filter: { specialities, toggle }, onLayout }: Props) {
  const navigation = useNavigation();

  // The list passed as filteredSpecialization carries the isSelected marks as they stand when the
  // button is pressed, while hospSpec is the plain list of the record.
  const openSearch = () =>
    PushToStack({ navigation }, "SearchHospitalSpeciality", {
      hospSpec: hospital.hospital_specialization ?? [],
      filteredSpecialization: specialities,
      handleSpecClick: toggle,
    });

  return (
    <Section title="Find Doctor By Speciality" onLayout={onLayout}>
      <View style={styles.grid}>
        {specialities.slice(0, GRID_SIZE).map((speciality) => (
          <SpecialityOption
            key={speciality.speciality_id}
            look="cell"
            speciality={speciality}
            selected={speciality.isSelected}
            onPress={() => toggle(speciality)}
          />
        ))}
      </View>
      {specialities.length > GRID_SIZE && (
        <OutlinedButton icon={IC_SEARCH_COLORED} onPress={openSearch}>
          View More Specializations
        </OutlinedButton>
      )}
    </Section>
  );
}

/**
 * The panel of Section pads by 16, so a margin of -8 lets the grid reach to 8 from the panel's
 * edge on both sides.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap", marginHorizontal: -8 },
});
