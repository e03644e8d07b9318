/*
 * Shows a hospital's specialities as a grid, or as a list of matches once something is typed. The
 * grid walks `hospSpec`, the matches come from `marked`, and both end in `choose`, which passes
 * the speciality and its position to the caller's callback. The selection belongs to the caller:
 * this screen only displays it.
 */
import { useState } from "react";
import { Keyboard, ScrollView, StyleSheet, View } from "react-native";

import { IC_NO_ALGOLIA_RESULTS, IC_SEARCH_COLORED } from "@/assets/imageAssets";
import { NoResultFoundComponent } from "@/components/feedback/NoResultFoundComponent";
import { Screen } from "@/components/layout/Screen";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { GoBack } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { SpecialityOption } from "@/widgets/search/SpecialityOption";
import { Picture } from "@foundation/pictures/Picture";

import type { SelectableSpeciality } from "../params";
import { SearchField } from "../SearchField";

/** Picks one of a hospital's specialities and hands it back to the profile. */
export function SearchHospitalSpeciality({ navigation, route }: ScreenProps<"SearchHospitalSpeciality">) {
  // The grid looks up its marks by position, so both lists must be in the same order. Where
  // `marked` is shorter, `selected` is undefined.
  const { hospSpec = [], filteredSpecialization: marked = [], handleSpecClick } = route.params;
  const [text, setText] = useState("");

  function choose(speciality: SelectableSpeciality, position: number) {
    // The screen can still take a tap while it is closing. Without this test a second tap would
    // call the handler again and go back one screen too far.
    if (!navigation.isFocused()) return;
    handleSpecClick?.(speciality, position);
    Keyboard.dismiss();
    GoBack({ navigation });
  }

  const renderGrid = () => (
    <View style={styles.grid}>
      {hospSpec.map((speciality, position) => (
        <SpecialityOption
          key={position}
          look="cell"
          speciality={speciality}
          selected={marked[position]?.isSelected}
          onPress={() => choose(speciality, position)}
        />
      ))}
    </View>
  );

  function renderHits() {
    // Matches anywhere in the name and ignores case: "LOGY" finds "Cardiology".
    const hits = marked.filter(({ name }) => name.toLowerCase().includes(text.toLowerCase()));
    if (hits.length === 0) return <NoResultFoundComponent img={IC_NO_ALGOLIA_RESULTS} text="No results found" />;
    // The caller needs the position in the whole list, not among the hits. With Cardiology,
    // Dermatology and Neurology, typing "neuro" leaves Neurology at index 0 of the hits, but 2 is
    // passed on. The lookup goes by name, so names are taken to be unique.
    const positionOf = (hit: SelectableSpeciality) => marked.findIndex(({ name }) => name === hit.name);
    return hits.map((hit, index) => (
      <SpecialityOption
        key={index}
        look="row"
        speciality={hit}
        selected={hit.isSelected}
        onPress={() => choose(hit, positionOf(hit))}
      />
    ));
  }

  return (
    <Screen edges={["bottom"]}>
      <ScrollView keyboardShouldPersistTaps="handled" keyboardDismissMode="on-drag">
        <SearchField
          value={text}
          onChangeText={setText}
          placeholder="Type Specialization"
          placeholderTextColor={ClassicColors.placeholder_color}
          leading={<Picture source={IC_SEARCH_COLORED} size={20} />}
          boxStyle={styles.field}
        />
        {text ? renderHits() : renderGrid()}
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  field: { height: 50, margin: 16, borderRadius: 8 },
  grid: { flexDirection: "row", flexWrap: "wrap", paddingHorizontal: 8, paddingBottom: 16 },
});
