/*
 * Chooses the buttons of a doctor card and draws them stacked or side by side. `buttonsFor` turns
 * the doctor's flags into one or two button descriptions, and the component then renders each with
 * the kind of button that suits the layout. The actions come from the caller, so nothing here
 * navigates or dials by itself.
 */
import { StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";

import { IC_CALL_BLUE, IC_RIGHT_ARROW_BLACK, IC_VIDEO_BLUE } from "@/assets/imageAssets";
import { DrawableButton } from "@/components/buttons/DrawableButton";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { ClassicDimensions } from "@/components/tokens/ClassicDimensions";
import { commonStyles } from "@/components/tokens/commonStyles";
import type { DoctorRecord, PracticeLocationRecord } from "@/model/doctor";
import { videoLocationsOf } from "@/model/practiceLocation";
import { feeText } from "@/services/doctors/fees";
import { properCasingOfButtonText } from "@/services/texts/text";

import { SplitDrawableButton } from "./SplitDrawableButton";
import type { CardActions } from "./useCardActions";

interface CardButton {
  label: string;
  onPress: () => void;
  look: { box: ViewStyle; color: string };
  img?: number;
  /** Stacked buttons end in an icon, or in the fee of the location that they book. */
  endIcon?: number;
  books?: PracticeLocationRecord;
}

const { app_blue, app_orange, link_color, white } = ClassicColors;
const outlined = (color: string) => ({ box: { borderWidth: 1, borderColor: color, backgroundColor: white }, color });
const filled = (backgroundColor: string) => ({ box: { backgroundColor }, color: white });

function buttonsFor(doctor: DoctorRecord, actions: CardActions): CardButton[] {
  // Undefined for a doctor without video locations, which decides below between the video and the
  // profile button.
  const [online] = videoLocationsOf(doctor);
  const profile = {
    label: "View Profile",
    onPress: actions.openProfile,
    look: outlined(app_blue),
    endIcon: IC_RIGHT_ARROW_BLACK,
  };
  const video = {
    label: "Video Consultation",
    onPress: actions.bookVideo,
    look: outlined(link_color),
    img: IC_VIDEO_BLUE,
    books: online,
  };
  const book = {
    label: "Book Appointment",
    onPress: actions.bookAppointment,
    look: filled(app_orange),
    books: doctor.bookable_hospitals?.[0],
  };
  // An empty label from the server falls back to "Call Now".
  const call = {
    label: properCasingOfButtonText(doctor.sticky_button_text) || "Call Now",
    onPress: actions.call,
    look: filled(app_blue),
    endIcon: IC_CALL_BLUE,
  };

  // Booking goes before calling: with `book` and `call` both 1, the call button is left out. A
  // bookable doctor gets the video button beside the booking one if there is a video location, and
  // the profile button if not.
  if (doctor.book === 1) return [online ? video : profile, book];
  return doctor.call === 1 ? [profile, call] : [profile];
}

type Props = { doctor: DoctorRecord; stacked: boolean; actions: CardActions };

export function CardButtons({ doctor, stacked, actions }: Props) {
  // `endIcon` and `books` are pulled out of the rest so that they do not spread into the buttons:
  // the stacked layout passes them on under other names, and the side by side one drops them. The
  // label doubles as the key, so a card's labels must differ.
  return (
    <View style={[styles.buttons, !stacked && styles.sideBySide]}>
      {buttonsFor(doctor, actions).map(({ label, look, endIcon, books, ...button }) => {
        const textStyle: TextStyle = { ...commonStyles.semiBoldStyle, color: look.color };
        return stacked ? (
          <SplitDrawableButton
            key={label}
            {...button}
            rightImg={endIcon}
            rightImgTint={look.color}
            secondaryText={books && feeText(books.fee)}
            style={look.box}
            textStyle={textStyle}
          >
            {label}
          </SplitDrawableButton>
        ) : (
          <DrawableButton key={label} {...button} style={[styles.half, look.box]} textStyle={textStyle}>
            {label}
          </DrawableButton>
        );
      })}
    </View>
  );
}

/**
 * `half` lets two buttons share the row equally, and a lone one fill it.
 */
const styles = StyleSheet.create({
  buttons: { gap: 10, paddingHorizontal: 16, paddingTop: 5, paddingBottom: 11 },
  sideBySide: { flexDirection: "row" },
  half: { flex: 1, gap: 4, height: ClassicDimensions.big_button_height, borderRadius: 4 },
});
