/*
 * Shows one kind of order as a paged list and decides what a press on a row leads to. The list
 * object from `useOrderListing` feeds `PagedList`, and `isLabOrder` picks the card for a row. A
 * lab card can reload the list through `orders.refresh`, while a pharmacy card reports which
 * attachment was pressed. That report is kept in `viewed`, which mounts the file viewer beside the
 * list until it is closed.
 */
import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { NO_MEDICAL_RECORDS } from "@/assets/illustrations";
import { NoResultFoundComponent } from "@/components/feedback/NoResultFoundComponent";
import { PagedList } from "@/components/lists/PagedList";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { orderColors } from "@/components/tokens/orderColors";
import { type OrderRecord, isLabOrder } from "@/model/order";
import { isInsured } from "@/model/user";
import { NavigateTo } from "@/navigation/NavigationHelpers";
import { useUser } from "@/state/hooks";
import { useBackKey } from "@foundation/screen/useBackKey";

import { PDFViewser } from "../attachments";
import { OrderListingSkeletorn } from "../orderSkeletons";
import { LabOrderCard } from "./LabOrderCard";
import { PharmacyOrderCard } from "./PharmacyOrderCard";
import { type OrderType, useOrderListing } from "./useOrderListing";

/**
 * It calls hooks, so it has to run during render. Only the function that it gives back navigates,
 * and it leads to the home screen that suited the user at that render.
 */
export function useGoHome() {
  const navigation = useNavigation();
  const home = isInsured(useUser()) ? "InsuredHomeScreen" : "HomeScreen";
  return () => NavigateTo({ navigation }, home);
}

/** The user's lab or medicine orders. While it shows, the back key leads Home. */
export function OrderHistory({ orderType }: { orderType: OrderType }) {
  const orders = useOrderListing(orderType);
  // Undefined means that no viewer is open. The order and the start index are set together, so an
  // index is never paired with another order's files.
  const [viewed, setViewed] = useState<{ order: OrderRecord; startAt: number }>();
  useBackKey(useGoHome());

  return (
    <View style={styles.page}>
      <PagedList
        list={orders}
        keyOf={({ id }) => id}
        renderItem={(order) => (
          <View style={styles.row}>
            {isLabOrder(order) ? (
              <LabOrderCard key={order.id} order={order} onAnswered={orders.refresh} />
            ) : (
              <PharmacyOrderCard order={order} onViewFile={(startAt) => setViewed({ order, startAt })} />
            )}
          </View>
        )}
        skeleton={<OrderListingSkeletorn />}
        empty={<NoResultFoundComponent img={NO_MEDICAL_RECORDS} text="No Lab order available" />}
        footer={
          orders.items.length > 0 && !orders.hasMore ? (
            <CustomFontTextView variant="note" style={styles.end}>
              No more orders to show
            </CustomFontTextView>
          ) : null
        }
        onEndReachedThreshold={0.3}
        contentContainerStyle={styles.list}
      />
      {viewed && <PDFViewser {...viewed} onClose={() => setViewed(undefined)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: orderColors.page },
  list: { padding: 16 },
  row: { paddingBottom: 16 },
  end: { textAlign: "center" },
});
