/*
 * Draws the row of call, booking and WhatsApp buttons fixed under the profile. The server's list
 * is first reduced to the buttons that can be shown; a press is logged and then sent on by the
 * button's id. Calling goes through the clinic call hook, whose prompts are drawn here too, and
 * booking either starts at once or opens a sheet to pick a clinic. The only state is whether that
 * sheet is open.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { Button } from "@/components/buttons/Button";
import { CallNowAnimatedButton } from "@/components/buttons/CallNowAnimatedButton";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { ClassicDimensions } from "@/components/tokens/ClassicDimensions";
import { commonStyles } from "@/components/tokens/commonStyles";
import { responsiveFontSize } from "@/services/device/layout";
import { NO_ONLINE_BOOKING } from "@/services/texts/labels";
import { useClinicCall } from "@/widgets/calls/useClinicCall";
import { BookableHospitalsSheets } from "@/widgets/doctors/locationPicker/BookableHospitalsSheets";

import { logClick } from "../events";
import type { InsuredProfile } from "../insuredProfile";
import type { ProfileActions } from "../useProfileActions";
import { getVisibleStickyButtons, type FooterButton } from "./footerButtons";
import { WhatsAppButton } from "./WhatsAppButton";

type Props = { profile: InsuredProfile; actions: ProfileActions };

/** The contact and booking buttons that the server has chosen for this doctor. */
export function StickyFooter({ profile: { doctor, bookableHospitals }, actions }: Props) {
  const [picking, setPicking] = useState(false);
  // A doctor without numbers is handed to the helpline. The hook has to stay above the early
  // return below, as hooks must run in the same order on every render.
  const call = useClinicCall({
    ...actions.clinicCall,
    numbers: doctor.numbers_to_dial,
    onNoNumber: actions.callHelpline,
  });
  const buttons = getVisibleStickyButtons(doctor.sticky_buttons);
  if (buttons.length === 0) return null;

  function handleBookAppointmentClick() {
    // Looking at the second clinic first separates the cases: two or more open the sheet, exactly
    // one is booked directly, and none gives a message.
    const [first, second] = bookableHospitals;
    if (second) setPicking(true);
    else if (first) actions.book(first);
    else HVBaseComponent.renderErrorToast(NO_ONLINE_BOOKING);
  }

  function press({ id, eventName, uri }: FooterButton) {
    // Logged before the action, so the click counts even when booking ends in the message that
    // there is none online.
    logClick(eventName);
    if (id === "CALL_NOW") call.start();
    else if (id === "BOOK") handleBookAppointmentClick();
    else actions.openWhatsApp(uri);
  }

  // Picking a clinic in the sheet only books it; picking turns false through onCloseSheet alone.
  return (
    <View style={styles.footer}>
      {buttons.map((button, index) => (
        <StickyButtonView key={index} button={button} onPress={() => press(button)} />
      ))}
      {call.prompts}
      <BookableHospitalsSheets
        visible={picking}
        bookableHospitals={bookableHospitals}
        onItemClick={actions.book}
        onCloseSheet={() => setPicking(false)}
      />
    </View>
  );
}

function StickyButtonView({ button: { id, label }, onPress }: { button: FooterButton; onPress: () => void }) {
  const look = { style: styles.button, textStyle: styles.label };

  if (id === "WHATSAPP") return <WhatsAppButton {...look} label={label} onPress={onPress} />;
  // This button names its style props differently, so look cannot be spread into it. The call
  // colour comes last in the list and wins.
  if (id === "CALL_NOW") {
    return (
      <CallNowAnimatedButton
        buttonText={label}
        callButtonPressed={onPress}
        buttonStyle={[styles.button, styles.call]}
        textStyle={styles.label}
      />
    );
  }
  // Ids other than the two above, BOOK among them, get the plain button, whose text shrinks to fit
  // the fixed height and shared width.
  return (
    <Button {...look} adjustsFontSizeToFit onPress={onPress}>
      {label}
    </Button>
  );
}

/**
 * Two buttons at a 40% basis and the gap between them fit in one row, while three would need 120%.
 * flexGrow then stretches each row to the full width, so a lone button fills it.
 */
const styles = StyleSheet.create({
  footer: {
    flexDirection: "row",
    flexWrap: "wrap",
    gap: 10,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: ClassicColors.sticky_header_border,
    backgroundColor: ClassicColors.white,
  },
  // Two share a row; a third takes the next.
  button: { flexGrow: 1, flexBasis: "40%", height: ClassicDimensions.big_button_height_on_doc_detail_screen },
  call: { backgroundColor: ClassicColors.app_blue },
  label: { ...commonStyles.semiBoldStyle, fontSize: responsiveFontSize(14), color: ClassicColors.white },
});
