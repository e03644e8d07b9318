/*
 * Draws the full-screen view of an incoming call and lets the user decline with a tap or accept
 * with a swipe. The details come from `useRingingCall`, which also closes the window when the
 * ringing ends. Both answers pass through `answer`, which first leaves the route, if there is one,
 * and then hands the call to `acceptCall` or `declineCall`.
 */
import { NavigationContext } from "@react-navigation/native";
import PhoneOff from "lucide-react-native/icons/phone-off";
import { use } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import { IC_MAIN_LOGO_WHITE } from "@/assets/imageAssets";
import { Disc } from "@/components/layout/Disc";
import { Screen } from "@/components/layout/Screen";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { GoBack } from "@/navigation/NavigationHelpers";
import { DoctorPicture } from "@/widgets/doctors/DoctorPicture";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

import { acceptCall, declineCall } from "./answerCall";
import { SwipeArrows } from "./SwipeArrows";
import { ANSWER_SIZE, SwipeToAccept } from "./SwipeToAccept";
import { useRingingCall } from "./useRingingCall";

/**
 * These colours are read once at module level, so the components and the stylesheet below share
 * them.
 */
const { background, content } = Colors;
const BRAND = background.primary.default;
const WHITE = content.additional.white;

/**
 * Picks the first value that is a non-empty string, or undefined when there is none. For example,
 * `firstText("", 7, "Dr A")` gives "Dr A": the empty string and the number are skipped. The type
 * check matters because notification data may lack a field or hold something other than text.
 */
const firstText = (...values: unknown[]) =>
  values.find((value): value is string => typeof value === "string" && value !== "");

/** Rings over everything else. All it knows comes from the incoming-call notification. */
export function CallScreen() {
  // This is an empty object until the notification has been read, so every field below needs a
  // fallback. Until then the title reads "Doctor" and no appointment line is shown.
  const call = useRingingCall();
  // There is one only when a link opened this as a route.
  const navigation = use(NavigationContext);
  // The time is preferred, and `info` stands in when it is missing or empty. With neither, the
  // card keeps only its heading.
  const appointment = firstText(call.appointment_time, call.info);

  // The route is left before the answer starts, because answering may itself open another screen
  // through a link, and going back afterwards could undo that. The promise is not awaited, which
  // relies on both answers catching their own errors.
  function answer(respond: () => Promise<void>) {
    if (navigation) GoBack({ navigation });
    void respond();
  }

  // The second argument only labels the log message that is written when the call has no
  // appointment id.
  const handleAcceptCall = () => answer(() => acceptCall(call, "ACCEPT_CALL"));
  const handleDeclineCall = () => answer(() => declineCall(call));

  return (
    <Screen backgroundColor={BRAND} statusBarColor={BRAND} barStyle="light-content" contentStyle={styles.page}>
      <Picture source={IC_MAIN_LOGO_WHITE} label="Heliva" style={styles.logo} />
      <ScrollView style={styles.stretched} contentContainerStyle={styles.caller}>
        <DoctorPicture uri={firstText(call.image, call.doctor_image)} size={140} style={styles.picture} />
        <AppText role="heading" variant="h1Bold" color={WHITE} align="center" numberOfLines={2}>
          {firstText(call.name, call.doctor_name) ?? "Doctor"}
        </AppText>
        <AppText variant="body2Regular" color={background.primary.quaternary}>
          Incoming online call...
        </AppText>
        <View style={styles.card}>
          <AppText variant="body2Bold" color={WHITE}>
            Appointment Details
          </AppText>
          {appointment && (
            <AppText color={WHITE} align="center">
              {appointment}
            </AppText>
          )}
        </View>
      </ScrollView>
      <View style={styles.answers}>
        <Touchable onPress={handleDeclineCall} style={styles.answer}>
          <Disc size={ANSWER_SIZE} color={background.danger.emphasis}>
            <PhoneOff size={26} color={WHITE} />
          </Disc>
          <AppText color={WHITE}>Decline</AppText>
        </Touchable>
        <View style={styles.answer}>
          <SwipeArrows />
          <SwipeToAccept onAccept={handleAcceptCall} />
          <AppText color={WHITE} align="center">
            Swipe to accept
          </AppText>
        </View>
      </View>
    </Screen>
  );
}

/**
 * Both answers are 132 wide, so their discs sit evenly at the two sides. The accept column is
 * taller because of its arrows, and `flex-end` lines the two up at the bottom.
 */
const styles = StyleSheet.create({
  page: { alignItems: "center", paddingHorizontal: 24, paddingVertical: 28 },
  logo: { width: 128, height: 28 },
  stretched: { alignSelf: "stretch" },
  caller: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: 8 },
  picture: { marginBottom: 8, backgroundColor: background.primary.quaternary },
  card: {
    alignSelf: "stretch",
    alignItems: "center",
    gap: 6,
    marginTop: 16,
    padding: 16,
    borderRadius: 12,
    backgroundColor: background.primary.secondary,
  },
  answers: { alignSelf: "stretch", flexDirection: "row", alignItems: "flex-end", justifyContent: "space-between" },
  answer: { width: 132, alignItems: "center", gap: 10 },
});
