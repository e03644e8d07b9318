/*
 * Lists the patient's medicine orders page by page and opens an order's details on a press.
 * fetchPage gets one page from the API, usePagedList gathers the pages and holds the error and
 * refreshing state, and PagedList draws from that the skeleton, the failure, the empty notice or
 * the rows. Returning to the screen asks for the list again, and the back key resets the
 * navigation stack.
 */
import ShoppingBag from "lucide-react-native/icons/shopping-bag";
import { StyleSheet } from "react-native";

import { getMedicineBookingList } from "@/api/orders";
import { EmptyNotice } from "@/components/feedback/EmptyNotice";
import { LoadFailure } from "@/components/feedback/LoadFailure";
import { FormHeader } from "@/components/layout/FormHeader";
import { Screen } from "@/components/layout/Screen";
import { MoreLoader } from "@/components/lists/MoreLoader";
import { PagedList } from "@/components/lists/PagedList";
import { SkeletonLoader } from "@/components/skeletons/SkeletonLoader";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { HOUSE_PHARMACY_ID } from "@/model/medicine";
import { resetNavigationStack } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { useToken } from "@/state/hooks";
import { usePagedList } from "@foundation/loading/usePagedList";
import { useBackKey } from "@foundation/screen/useBackKey";
import { useOnReturn } from "@foundation/screen/useOnReturn";

import { MedicinePlacedOrderListItem } from "./MedicinePlacedOrderListItem";

/**
 * A page with fewer orders than this is taken as the last one.
 */
const FULL_PAGE = 10;

export function MedicineOrderListing(screen: ScreenProps<"MedicineOrderListing">) {
  const { navigation } = screen;
  const token = useToken();
  useBackKey(() => resetNavigationStack(screen));

  async function fetchPage(page: number) {
    // A missing reply or missing data counts as an empty page, which also ends the paging. Ten
    // items mean that more may follow, nine or none mean the end. With exactly 20 orders, a third
    // request comes back empty and stops the list.
    const items = (await getMedicineBookingList(token, page))?.data ?? [];
    return { items, hasMore: items.length >= FULL_PAGE };
  }

  // Keyed by id here and again in the PagedList below, so both agree on which records are the same
  // order.
  const orders = usePagedList(fetchPage, [], { keyOf: ({ id }) => id });
  // Back from an order, too, the list keeps its length, and so the user's place.
  useOnReturn(() => orders.revalidate(true));
  // The medicine listing sits inside a nested navigator, so it is reached through its stack's
  // name, with the house pharmacy's id as its parameter.
  const explore = () =>
    navigation.navigate("MedicineStack", { screen: "MedicineListing", params: { pharmacyId: HOUSE_PHARMACY_ID } });

  // A retry goes through refresh, so the failure stays up meanwhile, with its button disabled and
  // its text changed.
  return (
    <Screen
      backgroundColor={ClassicColors.HOME_BACKGROUND_COLOR}
      header={<FormHeader title="Medicine Orders" headerContainer={styles.header} />}
    >
      <PagedList
        list={orders}
        keyOf={({ id }) => id}
        renderItem={(order) => (
          <MedicinePlacedOrderListItem
            order={order}
            onPress={() => navigation.navigate("MedicineOrderDetail", { orderId: order.id })}
          />
        )}
        skeleton={<SkeletonLoader count={9} />}
        failure={
          <LoadFailure
            error={orders.error}
            title="Something went wrong"
            message="Failed to load orders. Please try again."
            retryText={orders.refreshing ? "Refreshing..." : "Try Again"}
            retrying={orders.refreshing}
            onRetry={orders.refresh}
          />
        }
        empty={
          <EmptyNotice
            picture={<ShoppingBag size={64} strokeWidth={1.25} color={ClassicColors.app_light_gray} />}
            title="No Orders Yet"
            message="You haven't placed any medicine orders yet."
            action={{ text: "Explore Medicines", onPress: explore }}
          />
        }
        moreLoader={<MoreLoader text="Loading more orders..." />}
        contentContainerStyle={styles.list}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  header: { backgroundColor: ClassicColors.white },
  list: { padding: 16 },
});
