/*
 * Frames a location's details, passed in as children, with a discount band above and one action
 * button below. Whether the location can be booked in the app decides the button, the spoken label
 * and whose handler the button runs. The card itself reports the location as clicked in either
 * case.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { IC_VIDEO_BLUE } from "@/assets/imageAssets";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import type { PracticeLocationRecord } from "@/model/doctor";
import { canBookInApp, isOnlineLocation } from "@/model/practiceLocation";
import { profileDiscountStrip } from "@/services/doctors/discounts";
import { DiscountBand } from "@/widgets/doctors/DiscountBand";
import { PressableCard } from "@foundation/press/PressableCard";

import { CardButton, type ButtonLook } from "../cards/CardButton";
import type { ProfileActions } from "../useProfileActions";

/**
 * Shared by both kinds of location, which pass these on to the row unchanged.
 */
export type LocationProps = { location: PracticeLocationRecord; actions: ProfileActions };

type Props = LocationProps & {
  /** The button of a location that cannot be booked in the app. */
  call: { look: ButtonLook; onPress: () => void };
  children: ReactNode;
};

/** What both kinds of location row have: the discount band on top, the action button below, and a press anywhere. */
export function LocationRow({ location, actions, call, children }: Props) {
  // The card and both booking buttons run this same press, so they lead to the same place. Only
  // the call button does something different.
  const press = () => actions.hospitalClicked(location);
  const isBookable = canBookInApp(location);

  function actionButton() {
    // An empty button text also falls back to "Call Now". The caller's look and handler are spread
    // in, which lets one kind of row ring the clinic and the other the helpline.
    if (!isBookable) return <CardButton label={location.sticky_button_text || "Call Now"} {...call} />;
    // From here the location is bookable, and being online only chooses between a visit and a
    // video consultation.
    if (!isOnlineLocation(location)) return <CardButton label="Book Appointment" look="orange" onPress={press} />;
    return <CardButton label="Book Video Consultation" look="blue" icon={IC_VIDEO_BLUE} onPress={press} />;
  }

  return (
    <PressableCard
      label={`${isBookable ? "Book" : "Call the helpline about"} ${location.subs_name ?? ""}`}
      onPress={press}
      pressedOpacity={1}
      style={styles.row}
    >
      <DiscountBand strip={profileDiscountStrip(location)} />
      <View style={styles.body}>
        {children}
        {actionButton()}
      </View>
    </PressableCard>
  );
}

const styles = StyleSheet.create({
  row: { borderBottomWidth: 1, borderColor: ClassicColors.separator_color },
  body: { gap: 12, padding: 15 },
});
