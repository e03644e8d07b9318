/*
 * Draws the gender field of a form, a label above a switch. It holds no state: the parent owns the
 * gender, and a press reports the chosen value through onChange. Also exports the flags that
 * switch off a field's own margins.
 */
import { View } from "react-native";

import { TwoSwitchModule } from "@/components/options/TwoSwitchModule";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { genderButtons } from "@/widgets/person/person";

/** For a classic field inside a card, which spaces its rows itself. */
export const NO_MARGINS = { skipTopMargin: true, skipLeftMargin: true, skipRightMargin: true };

/**
 * A gender that is not among genderButtons gives the selected index -1.
 */
export function GenderSwitch({ gender, onChange }: { gender: string; onChange: (gender: string) => void }) {
  return (
    <View>
      <CustomFontTextView variant="label">Gender</CustomFontTextView>
      <TwoSwitchModule
        values={genderButtons}
        selectedIndex={genderButtons.indexOf(gender)}
        getValue={(chosen) => onChange(chosen)}
        selectedColor={ClassicColors.transparent_orange}
        imageStyle={{ tintColor: ClassicColors.app_orange }}
      />
    </View>
  );
}
