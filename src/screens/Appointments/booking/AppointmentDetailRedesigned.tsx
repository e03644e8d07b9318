/*
 * Shows one booking of any kind as a full screen, under a title chosen by its kind. The route
 * gives the id and kind, useBookingDetail loads the record, and useBookingActions receives that
 * whole load result along with the route's parameters. The same result decides whether the body is
 * the card, a skeleton or a message with a retry. While a cancellation runs, a loader covers the
 * screen and the back key is held.
 */
import { ScrollView, StyleSheet, View } from "react-native";

import { SOMETHING_WRONG } from "@/assets/illustrations";
import { remedyFor } from "@/components/feedback/remedyFor";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { FormHeader } from "@/components/layout/FormHeader";
import { Screen } from "@/components/layout/Screen";
import { PullToRefresh } from "@/components/lists/PullToRefresh";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import type { BookingKind } from "@/model/bookingRecord";
import type { ScreenProps } from "@/navigation/routeParams";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";
import { useBackKey } from "@foundation/screen/useBackKey";

import { BookingCardSkeleton } from "../shared/cardSkeletons";
import { BookingCard } from "./BookingCard";
import { useBookingActions } from "./useBookingActions";
import { useBookingDetail } from "./useBookingDetail";

/**
 * Typed as a full Record, so adding a BookingKind without a title here fails to compile.
 */
const TITLES: Record<BookingKind, string> = {
  APPOINTMENT: "Consultation Details",
  LAB_ORDER: "Lab Test Details",
  MEDICINE_ORDER: "Medicine Order Details",
  SURGERY: "Procedures & Surgeries Details",
};

export function AppointmentDetailRedesigned({ route }: ScreenProps<"AppointmentDetailRedesigned">) {
  const { appointmentId } = route.params;
  // A route without a type, or with an empty one, is treated as an appointment, for the title as
  // well as for loading.
  const type = route.params.type || "APPOINTMENT";
  const detail = useBookingDetail(appointmentId, type);
  const actions = useBookingActions(detail, route.params);
  const { data: booking, loading, refreshing, reload, refresh } = detail;

  // The list beneath would reload too early, and nobody would hear how the cancellation ended.
  useBackKey(() => true, actions.cancelling);

  function body() {
    // A loaded booking wins over the loading flags, so a refresh keeps the card in view with the
    // pull spinner above it. With no booking yet, the skeleton stands in and the spinner stays
    // off.
    if (booking) return <BookingCard detail={booking} actions={actions} />;
    if (loading || refreshing) return <BookingCardSkeleton />;
    return <NoBooking error={detail.error} onRetry={reload} />;
  }

  return (
    <Screen
      header={<FormHeader title={TITLES[type]} />}
      overlay={HVBaseComponent.renderLoaderWithText("Please wait...", actions.cancelling)}
    >
      <ScrollView
        contentContainerStyle={styles.content}
        refreshControl={<PullToRefresh refreshing={refreshing && Boolean(booking)} onRefresh={refresh} />}
      >
        {body()}
      </ScrollView>
    </Screen>
  );
}

function NoBooking({ error, onRetry }: { error: unknown; onRetry: () => void }) {
  // The retry is the fallback handed to remedyFor. The text and the press handler both come from
  // its answer, so the label matches what a tap does.
  const remedy = remedyFor(error, { text: "Tap to retry", onPress: onRetry });

  return (
    <View style={styles.centred}>
      <Picture source={SOMETHING_WRONG} size={140} />
      <AppText role="alert" variant="body1SemiBold">
        {error ? "Something went wrong" : "No booking found"}
      </AppText>
      <Touchable onPress={remedy.onPress}>
        <AppText variant="body3Medium" color={Colors.content.primary.default}>
          {remedy.text}
        </AppText>
      </Touchable>
    </View>
  );
}

/**
 * flexGrow lets short content fill the scroll view. Without it, flex: 1 in the centred style would
 * have no spare height in which to centre the message.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, padding: 16 },
  centred: { flex: 1, alignItems: "center", justifyContent: "center", gap: 12, paddingBottom: 56 },
});
