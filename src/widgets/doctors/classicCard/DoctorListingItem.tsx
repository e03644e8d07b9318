/*
 * Puts the doctor card together from its header, figures, review, locations and buttons, and
 * decides which of them appear. The same props feed the parts and useCardActions, whose handlers
 * go down to the locations and buttons and whose sheets are rendered next to the card. Only the
 * state of the info box is kept here; the header opens it, and the box itself asks to be closed.
 */
import { useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { ClassicColors } from "@/components/tokens/ClassicColors";
import { ClassicDimensions } from "@/components/tokens/ClassicDimensions";
import { overlays } from "@/components/tokens/overlays";
import { heightPercentage } from "@/components/tokens/windowMetrics";
import type { PracticeLocationRecord } from "@/model/doctor";
import { PressableCard } from "@foundation/press/PressableCard";

import { CardButtons } from "./CardButtons";
import { CardFigures, type FigureStyles } from "./CardFigures";
import { CardHeader, type HeaderOptions } from "./CardHeader";
import { CardLocations } from "./CardLocations";
import { DoctorInfoBox } from "./DoctorInfoBox";
import { FeaturedReview } from "./FeaturedReview";
import { type CardContext, useCardActions } from "./useCardActions";

type Props = CardContext &
  HeaderOptions &
  FigureStyles & {
    /** Whether a press on the card opens the profile. */
    shouldClick?: boolean;
    shouldRenderBookingButton?: boolean;
    /** Listed in place of the doctor's bookable locations. */
    subscriptions?: PracticeLocationRecord[];
    cardStyle?: StyleProp<ViewStyle>;
  };

/** The classic doctor card: a row of the insured listings and of a hospital's profile, and the insured profile's header. */
export function DoctorListingItem(props: Props) {
  const { doctor, renderingOnListingPage, renderingOnHospitalDetail = false } = props;
  const [infoBox, setInfoBox] = useState(false);
  const actions = useCardActions(props);
  // Later entries win, so cardStyle can override both the base and the listing look. A false or
  // undefined entry is ignored.
  const frame = [styles.card, renderingOnListingPage && styles.listed, props.cardStyle];

  // Built once so that the pressable and the plain frame show the same content. The review and
  // locations need the listing flag without the hospital flag; with both set, they disappear and
  // the buttons are stacked. The key on the locations remounts them when the card is given another
  // doctor, so no state held there passes from one doctor to the next.
  const content = (
    <>
      <CardHeader {...props} onPlatinumPress={() => setInfoBox(true)} />
      <CardFigures {...props} />
      {renderingOnListingPage && !renderingOnHospitalDetail && (
        <>
          <FeaturedReview text={doctor.featured_review?.text} />
          <CardLocations
            key={doctor.worker}
            plan={doctor.has_active_subscription}
            locations={props.subscriptions ?? doctor.bookable_hospitals ?? []}
            actions={actions}
          />
        </>
      )}
      {props.shouldRenderBookingButton && (
        <CardButtons doctor={doctor} stacked={renderingOnHospitalDetail} actions={actions} />
      )}
    </>
  );

  // The info box and the sheets stand outside the frame, so they are mounted whether or not the
  // card is pressable and are not part of its press area.
  return (
    <>
      {props.shouldClick ? (
        <PressableCard label={doctor.doc_name ?? "Doctor"} onPress={actions.pressCard} pressedOpacity={1} style={frame}>
          {content}
        </PressableCard>
      ) : (
        <View style={frame}>{content}</View>
      )}
      <DoctorInfoBox modalVisible={infoBox} onRequestClose={() => setInfoBox(false)} />
      {actions.sheets}
    </>
  );
}

const styles = StyleSheet.create({
  card: {
    paddingTop: heightPercentage(2),
    paddingBottom: ClassicDimensions.small,
    borderWidth: 1,
    borderColor: ClassicColors.separator_color,
    overflow: "hidden",
    backgroundColor: ClassicColors.white,
  },
  listed: {
    marginHorizontal: 7,
    marginBottom: ClassicDimensions.medium,
    borderRadius: 8,
    boxShadow: overlays.cardShadow,
  },
});
