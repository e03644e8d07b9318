import { StyleSheet } from "react-native";

import { formatRgba } from "../../shared-core/tokens/rgba";
import { CustomBottomSheet } from "../../shared-core/ui/CustomBottomSheet";
import { FitButton } from "../../shared-core/ui/FitButton";
import { FitText } from "../../shared-core/ui/FitText";
import { Disc, Row } from "../../shared-core/ui/layout";
import { GoalTrashIcon } from "./goalIcons";

const QUESTION = "Are you sure you want to remove this goal?";
const RED = "220,38,38";

type Props = { isVisible: boolean; busy: boolean; onCancel: () => void; onConfirm: () => void };

export function RemoveGoalDialog({ isVisible, busy, onCancel, onConfirm }: Props) {
  return (
    <CustomBottomSheet isVisible={isVisible} title={QUESTION} titleVisible={false} onClose={onCancel}>
      <Disc size={48} color={formatRgba(RED, 0.1)} style={styles.mark}>
        <Disc size={34} color={formatRgba(RED, 0.18)}>
          <GoalTrashIcon />
        </Disc>
      </Disc>
      <FitText variant="body2Medium" align="center">
        {QUESTION}
      </FitText>
      <Row gap={12}>
        <FitButton look="plain" disabled={busy} onPress={onCancel} style={styles.button}>
          Cancel
        </FitButton>
        <FitButton commits look="danger" label="Remove goal" loading={busy} onPress={onConfirm} style={styles.button}>
          Remove
        </FitButton>
      </Row>
    </CustomBottomSheet>
  );
}

const styles = StyleSheet.create({
  mark: { alignSelf: "center" },
  button: { flex: 1 },
});
