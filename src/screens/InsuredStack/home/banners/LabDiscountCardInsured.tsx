/*
 * Shows an upcoming lab visit as a pressable card with a header and one of three panels beneath
 * it. The booking's discount code and test count decide the panel. A claim made in a panel runs
 * through the voucher hook, which is given the booking's id and the parent's callback. The card
 * itself and the panels' open actions share one function that leads to the visit's details.
 */
import { useNavigation } from "@react-navigation/native";
import { StyleSheet, View } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { homeStyle } from "@/components/tokens/homeStyle";
import type { UpcomingLabItem } from "@/model/homeCards";
import { NavigateTo } from "@/navigation/NavigationHelpers";
import { useClaimLabVoucher } from "@/widgets/labVoucher/useClaimLabVoucher";
import { Picture } from "@foundation/pictures/Picture";
import { PressableCard } from "@foundation/press/PressableCard";
import { besideText } from "@foundation/text/enlarged";

import { cardText } from "../cardText";
import { bannerStyles } from "./bannerStyles";
import { InsuredLabDiscountCodeView, QuestionViewNoDiscountCode, TestsPanel } from "./labPanels";

export function LabDiscountCardInsured({ item, onClaimed }: { item: UpcomingLabItem; onClaimed: () => void }) {
  const screen = { navigation: useNavigation() };
  const claim = useClaimLabVoucher(item.lab_booking_id, onClaimed);
  // A missing remaining_days turns into NaN or 0 under Number, neither of which is above 0, so the
  // validity label is left out.
  const { reference_type, reference_id, lab_booking_id, discount_code, tests_count, remaining_days } = item;
  // The filter drops an absent name or city, so no stray comma is left. With both absent the text
  // is empty and the card's label falls back to "Lab visit".
  const lab = [item.lab_name, item.city_name].filter(Boolean).join(", ");

  const room = besideText();

  function openDetail() {
    // Appointments and lab orders have separate detail screens with differently spelled
    // parameters; an order needs the booking's id as well.
    if (reference_type === "APPOINTMENT") NavigateTo(screen, "AppointmentDetail", { appointmentId: reference_id });
    else NavigateTo(screen, "labOrderDetails", { order_id: reference_id, booking_Id: lab_booking_id });
  }

  // The order of the tests matters: a code wins even when tests are listed, and a test count of
  // zero or none ends at the question.
  function panel() {
    if (discount_code) return <InsuredLabDiscountCodeView item={item} onClaim={claim.run} />;
    if (discount_code === "" && tests_count) return <TestsPanel item={item} onOpen={openDetail} />;
    return <QuestionViewNoDiscountCode item={item} onClaim={claim.run} onOpen={openDetail} />;
  }

  return (
    <PressableCard label={lab || "Lab visit"} onPress={openDetail} style={bannerStyles.card}>
      <View style={[bannerStyles.row, room.row]}>
        <Picture source={item.profile_image_url} size={36} contentFit="cover" style={styles.logo} />
        <CustomFontTextView numberOfLines={1} variant="label" style={[cardText.fill, room.text]}>
          {lab}
        </CustomFontTextView>
        {Number(remaining_days) > 0 && (
          <CustomFontTextView style={homeStyle.blueSemibold}>{`Valid for ${remaining_days} days`}</CustomFontTextView>
        )}
      </View>
      {panel()}
    </PressableCard>
  );
}

const styles = StyleSheet.create({ logo: { borderRadius: 18 } });
