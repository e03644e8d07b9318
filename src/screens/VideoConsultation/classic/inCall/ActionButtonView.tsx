/*
 * Lays out the bar at the bottom of the call, one column for each button with its caption below.
 * Three buttons report their press to the parent; the records button is replaced by a flow that
 * handles its own press and needs the consultation's info.
 */
import { StyleSheet, View } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import type { VideoConsultationInfo } from "@/model/videoConsultation";
import { MedicalRecordFlow } from "@/widgets/records/flow/MedicalRecordFlow";

import type { Media } from "../../call/roomState";
import { type CallActionButton, callActionButtons, labelOf } from "../callActionButtons";
import { callColors } from "../classicColors";
import { RoundAction } from "../RoundAction";

type Props = {
  media: Media;
  info: VideoConsultationInfo | undefined;
  /**
   * Gets the whole button, so the parent can tell a switch from the camera flip by `switches`.
   */
  onPressAction: (button: CallActionButton) => void;
};

/**
 * The bar floats over the room, so the views behind it use this height as their bottom margin to
 * keep their content clear of it.
 */
export const BAR_HEIGHT = 120;
/**
 * Must match the id of the records entry in callActionButtons.
 */
const MEDICAL_RECORDS = 4;

/**
 * The captions are hidden from screen readers because each RoundAction already carries the same
 * words as its label.
 */
export function ActionButtonView({ media, info, onPressAction }: Props) {
  return (
    <View style={styles.bar}>
      {callActionButtons.map((button) => (
        <View key={button.id} style={styles.action}>
          {button.id === MEDICAL_RECORDS ? (
            <MedicalRecordFlow circleButton info={info} />
          ) : (
            <RoundAction button={button} media={media} onPress={onPressAction} />
          )}
          <CustomFontTextView aria-hidden variant="caption" style={styles.label}>
            {labelOf(button, media)}
          </CustomFontTextView>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: "absolute",
    left: 0,
    right: 0,
    bottom: 0,
    height: BAR_HEIGHT,
    flexDirection: "row",
    alignItems: "center",
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: callColors.bar,
  },
  action: { flex: 1, alignItems: "center", gap: 6 },
  label: { color: ClassicColors.white, textAlign: "center" },
});
