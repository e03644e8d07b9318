/*
 * Draws the top of a doctor's profile: a bar with back and share, then the photo, name,
 * specialities and contact buttons centred below it. A single scroll offset, scrollY, drives all
 * the motion. Each animated part pairs it with its own table of stops, so the parts fade at
 * different rates while the bar brings in a small copy of the photo and name. The doctor may still
 * be undefined, and the layout holds without one.
 */
import { StyleSheet, View } from "react-native";
import Animated from "react-native-reanimated";

import { IC_VERIFIED } from "@/assets/imageAssets";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import type { StickyButton } from "@/model/doctorProfile";
import { DoctorPicture } from "@/widgets/doctors/DoctorPicture";
import { Picture } from "@foundation/pictures/Picture";

import { ContactButtons } from "../ContactButtons";
import { specialitiesLine } from "../profileTexts";
import { useScrollMotion } from "../scrollMotion";
import { TopBar, type TopBarProps } from "./TopBar";

/** A long name or enlarged text needs more. */
export const HEADER_HEIGHT = 271;

/**
 * Keys are scroll offsets and values are the style at that offset. At 120 the photo is at 0.6 of
 * its size and 0.4 opacity; it is invisible by 180, though translateY runs on to 200.
 */
const PHOTO = {
  translateY: { 0: 0, 80: -10, 140: -25, 200: -45 },
  scale: { 0: 1, 60: 0.85, 120: 0.6, 180: 0.35 },
  opacity: { 0: 1, 60: 0.8, 120: 0.4, 180: 0 },
};
/**
 * The name is gone at 160, where the title in TopBar has reached 0.7 opacity, so the two overlap
 * on the way. Moving these stops alone can leave a stretch with no readable name.
 */
const NAME = { translateY: { 0: 0, 60: -8, 120: -18, 180: -35 }, opacity: { 0: 1, 40: 0.8, 100: 0.3, 160: 0 } };
const SPECIALITIES = { translateY: { 0: 0, 50: -6, 110: -15, 170: -30 }, opacity: { 0: 1, 30: 0.8, 80: 0.4, 140: 0 } };
/**
 * The contact buttons go first: still opaque at 20, gone at 40, before the name has dropped below
 * 0.8.
 */
const FADE_OUT = { opacity: { 20: 1, 40: 0 }, scale: { 0: 1, 20: 0.9, 40: 0.8 } };

type Props = TopBarProps & {
  /** Shown instead of the record's own. */
  doctorSpecializations?: string;
  stickyButtons: StickyButton[];
};

/**
 * What is left in bar is exactly what TopBar takes, so a new TopBar prop passes through without a
 * change here.
 */
export function DoctorDetailHeader({ doctorSpecializations, stickyButtons, ...bar }: Props) {
  // Read from bar and not in the parameter list, since naming them there would take them out of
  // what TopBar receives.
  const { doctor, scrollY } = bar;
  const photo = useScrollMotion(scrollY, PHOTO);
  const name = useScrollMotion(scrollY, NAME);
  const specialities = useScrollMotion(scrollY, SPECIALITIES);

  // An empty doctorSpecializations falls back to the record's text, as || skips "" too.
  return (
    <View style={styles.header}>
      <TopBar {...bar} />
      <View style={styles.hero}>
        <Animated.View style={photo}>
          <DoctorPicture uri={doctor?.pic} size={120} />
        </Animated.View>
        {doctor?.doc_name ? (
          <Animated.View style={[styles.name, name]}>
            <AppText
              role="heading"
              variant="h2Medium"
              color={Colors.content.additional.white}
              align="center"
              style={styles.shrink}
            >
              {doctor.doc_name}
            </AppText>
            <Picture source={IC_VERIFIED} size={18} label="Verified" />
          </Animated.View>
        ) : null}
        <Animated.View style={specialities}>
          <AppText color={Colors.background.primary.quaternary} align="center" numberOfLines={2}>
            {specialitiesLine(doctorSpecializations || doctor?.specializations || "")}
          </AppText>
        </Animated.View>
        <ContactButtons stickyButtons={stickyButtons} scrollY={scrollY} motion={FADE_OUT} style={styles.contacts} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { minHeight: HEADER_HEIGHT },
  hero: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: 4, paddingHorizontal: 24 },
  name: { flexDirection: "row", alignItems: "center", gap: 6, maxWidth: "100%", marginTop: 6 },
  shrink: { flexShrink: 1 },
  contacts: { top: 24 },
});
