/*
 * Draws the patient's side of the landing page: a live preview while video is on, otherwise a
 * still picture or initials, inside a ripple that follows the audio setting. A second component
 * draws the notice that asks for the microphone and camera permissions. Both are stateless and
 * work from their props alone, and they share one stylesheet so that their discs and spacing
 * match.
 */
import TriangleAlert from "lucide-react-native/icons/triangle-alert";
import { StyleSheet, View } from "react-native";

import { Disc } from "@/components/layout/Disc";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { Colors } from "@/components/tokens/Colors";
import { colorScheme } from "@/components/tokens/colorScheme";
import { isSet } from "@/model/flags";
import type { VideoConsultationInfo } from "@/model/videoConsultation";
import { Picture } from "@foundation/pictures/Picture";

import type { Media } from "../../call/roomState";
import { PreviewCircle } from "../../setup/PreviewCircle";
import { RippleWrapper } from "../RippleWrapper";

type Props = { info: VideoConsultationInfo; picture: string | null | undefined; media: Media; isReleased: boolean };

export function OwnPicture({ info, picture, media, isReleased }: Props) {
  // The server's flag and a non-empty `picture` are both required. With the flag set but `picture`
  // null, undefined or "", the initials are shown instead.
  const hasPicture = isSet(info.is_profile_image_exists) && picture;
  // This is only an element; it gets mounted when `media.video` is false, so the picture is not
  // rendered behind the preview.
  const still = hasPicture ? (
    <Picture source={picture} size={140} contentFit="cover" style={styles.picture} />
  ) : (
    <Disc size={140} color={colorScheme.AppGrayColor}>
      <CustomFontTextView variant="heading" style={styles.initials}>
        {info.patient_name_initials}
      </CustomFontTextView>
    </Disc>
  );

  return (
    <View style={styles.box}>
      <RippleWrapper isAudioEnable={media.audio}>
        {media.video ? (
          <PreviewCircle isCameraOn isReleased={isReleased} initials={info.patient_name_initials} />
        ) : (
          still
        )}
      </RippleWrapper>
      <CustomFontTextView variant="title">{info.patient_name}</CustomFontTextView>
    </View>
  );
}

/**
 * The inner text acts as the button, so only the words "Click here" respond to a press. The arrow
 * function around `onPress` keeps the press event from reaching the caller's handler.
 */
export function PermissionWarning({ onPress }: { onPress: () => void }) {
  return (
    <View style={styles.box}>
      <Disc size={140} color={Colors.background.accent.secondary}>
        <TriangleAlert size={64} color={Colors.content.accent.default} />
      </Disc>
      <CustomFontTextView variant="body" style={styles.text}>
        Microphone & camera permissions required{" "}
        <CustomFontTextView role="button" variant="link" onPress={() => onPress()}>
          Click here
        </CustomFontTextView>{" "}
        to allow.
      </CustomFontTextView>
    </View>
  );
}

/**
 * The picture's radius of 70 is half its size of 140, which makes it a circle. Change the two
 * together.
 */
const styles = StyleSheet.create({
  box: { alignItems: "center", gap: 12 },
  picture: { borderRadius: 70 },
  initials: { fontSize: 44, lineHeight: 52, color: ClassicColors.white },
  text: { textAlign: "center" },
});
