/*
 * Shows the live camera picture in a circle, or the patient's initials when there is no picture to
 * show. Whether the circle counts as filming and whether the preview is mounted are decided apart,
 * so the camera can be let go without the initials appearing.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { AppText } from "@/components/text/AppText";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { Colors } from "@/components/tokens/Colors";
import { useScreenFocused } from "@foundation/screen/useScreenFocused";
import { CameraPreview } from "@platform/camera";

type Props = {
  isCameraOn: boolean;
  /** The room is about to take the camera. */
  isReleased: boolean;
  initials: string | undefined;
};

/** The patient as the doctor will see them. It lets go of the camera while another screen shows. */
export function PreviewCircle({ isCameraOn, isReleased, initials }: Props) {
  const isFocused = useScreenFocused();
  // Turns false when the preview reports that no camera is available, and stays so until the
  // circle is mounted anew.
  const [hasCamera, setHasCamera] = useState(true);
  // Leaves out focus and release on purpose: with the camera on and `isReleased` true, the preview
  // is gone but the circle stays dark.
  const isFilming = isCameraOn && hasCamera;

  return (
    <View style={[styles.circle, isFilming && styles.dark]}>
      {isFilming && isFocused && !isReleased && (
        <CameraPreview style={StyleSheet.absoluteFill} onUnavailable={() => setHasCamera(false)} />
      )}
      {!isFilming && (
        <AppText variant="h1Bold" color={Colors.content.primary.emphasis} style={styles.initials}>
          {initials}
        </AppText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {
    width: 140,
    height: 140,
    alignItems: "center",
    justifyContent: "center",
    overflow: "hidden",
    borderRadius: 70,
    backgroundColor: Colors.background.primary.quaternary,
  },
  dark: { backgroundColor: ClassicColors.black },
  initials: { fontSize: 44, lineHeight: 52 },
});
