/*
 * Leads from taking a photo of a meal to having it analyzed, through three views in one screen.
 * Without a photo the viewfinder shows, with one the user reviews it, and while the scan runs a
 * waiting view takes over. `photo` and `scan.busy` alone choose the view, so setting or clearing
 * the photo is what moves the user between them. A scan that gives a dish id ends the screen by
 * opening that dish's nutrients.
 */
import { useState } from "react";
import { StyleSheet } from "react-native";

import { useAction } from "@foundation/loading/useAction";
import { Picture } from "@foundation/pictures/Picture";
import type { LocalFile } from "@platform/files/types";

import { logClick } from "../../shared-core/analytics";
import type { FitScreenProps } from "../../shared-core/navigation/fitParams";
import { content } from "../../shared-core/tokens/FitColors";
import { FitButton } from "../../shared-core/ui/FitButton";
import { FitHeader } from "../../shared-core/ui/FitHeader";
import { FitScreen, Footer } from "../../shared-core/ui/FitScreen";
import { FitText } from "../../shared-core/ui/FitText";
import { CameraNotice } from "./CameraNotice";
import { submitScan } from "./submitScan";
import { Viewfinder } from "./Viewfinder";

const REVIEW = "Is everything clear?";

export function CameraScreen({ navigation }: FitScreenProps<"Camera">) {
  const [photo, setPhoto] = useState<LocalFile>();

  function handleSubmit(chosen: LocalFile) {
    logClick("button", "Submit", REVIEW);
    return submitScan(chosen);
  }

  const scan = useAction(handleSubmit, {
    onSuccess(dishId) {
      // Without a dish id the user lands in the review again, with the photo still held for
      // another try. `replace` takes the camera out of the stack, so going back from the nutrients
      // does not return to it.
      if (dishId) navigation.replace("Nutrients", { dishId });
    },
  });

  // Serves as the review's back action too, so going back there reopens the viewfinder and does
  // not leave the screen.
  function retake() {
    logClick("button", "Retake", REVIEW);
    setPhoto(undefined);
  }

  // This test has to come first, as both views after it read `photo.uri`.
  if (!photo) return <Viewfinder onPhoto={setPhoto} onClose={navigation.goBack} />;
  if (scan.busy) return <Analyzing photo={photo} />;

  return (
    <FitScreen>
      <FitHeader title="Ready to analyze your meal?" onBack={retake} />
      <Picture source={photo.uri} label="Your meal" contentFit="cover" style={styles.photo} />
      <Footer style={styles.choices}>
        <FitButton look="outline" commits onPress={retake} style={styles.choice}>
          Retake
        </FitButton>
        <FitButton commits onPress={() => scan.run(photo)} style={styles.choice}>
          Analyze
        </FitButton>
      </Footer>
    </FitScreen>
  );
}

/**
 * The photo is drawn first and fills the screen, so the notice lies over it; at 0.4 opacity on
 * black it stays dark enough for white text.
 */
function Analyzing({ photo }: { photo: LocalFile }) {
  return (
    <FitScreen dark backgroundColor={content.gray.black}>
      <Picture source={photo.uri} contentFit="cover" style={[StyleSheet.absoluteFill, styles.faint]} />
      <CameraNotice title="Analyzing your food" busy>
        <FitText role="status" color={content.gray.white} align="center">
          This usually takes 15–20 seconds. You can continue using the app — we’ll notify you when it’s ready.
        </FitText>
      </CameraNotice>
    </FitScreen>
  );
}

const styles = StyleSheet.create({
  photo: { flex: 1, marginHorizontal: 16, marginVertical: 4, borderRadius: 20 },
  choices: { flexDirection: "row" },
  choice: { flex: 1 },
  faint: { opacity: 0.4 },
});
