/*
 * A bottom sheet for changing the current weight in kilograms. The form keeps a draft that the
 * slider changes, and only the save button hands it to onSave; closing goes through onClose
 * without it.
 */
import { useState } from "react";
import { StyleSheet } from "react-native";

import { within } from "../../shared-core/format/numbers";
import { CustomBottomSheet } from "../../shared-core/ui/CustomBottomSheet";
import { FitButton, FitLink } from "../../shared-core/ui/FitButton";
import { Fill, Row } from "../../shared-core/ui/layout";
import { RANGES } from "../answerRules";
import { WeightPicker } from "../controls/WeightPicker";
import { StepHeading } from "../ProfileSetupLayout";

type Props = { currentWeightKg: number; onClose: () => void; onSave: (kg: number) => void };

/**
 * Used twice: as the sheet's own title, which is not displayed, and as the heading that the form
 * draws beside its Close link.
 */
const TITLE = "What's your weight?";

export function EditWeightSheet({ isVisible, ...props }: Props & { isVisible: boolean }) {
  return (
    <CustomBottomSheet isVisible={isVisible} title={TITLE} titleVisible={false} onClose={props.onClose}>
      <WeightForm {...props} />
    </CustomBottomSheet>
  );
}

function WeightForm({ currentWeightKg, onClose, onSave }: Props) {
  // The draft is read from the prop once, when the form mounts, and later changes of the prop do
  // not reach it. It starts on a value that the slider can show: 72.4 becomes 72, and 25 becomes
  // 30.
  const [kg, setKg] = useState(within(Math.round(currentWeightKg), RANGES.kg.min, RANGES.kg.max));

  // Saving does not call onClose, so hiding the sheet afterwards is up to onSave.
  return (
    <>
      <Row style={styles.heading}>
        <Fill>
          <StepHeading title={TITLE}>Drag the slider to set your current weight.</StepHeading>
        </Fill>
        <FitLink onPress={onClose}>Close</FitLink>
      </Row>
      <WeightPicker value={kg} unit="kg" onChange={setKg} />
      <FitButton onPress={() => onSave(kg)}>Save Changes</FitButton>
    </>
  );
}

const styles = StyleSheet.create({
  heading: { alignItems: "flex-start" },
});
