/*
 * Shows the status and contents of one medicine order, found by the id in the route params. The
 * shared order hook runs the API call it is given, and its loading, data and error fields choose
 * between a pulsing outline, a failure notice with a retry, and the order card.
 */
import { Fragment } from "react";
import { View } from "react-native";

import { getMedicineOrderDetail } from "@/api/orders";
import { LoadFailure } from "@/components/feedback/LoadFailure";
import { Divider } from "@/components/layout/Divider";
import { PharmacyHeader } from "@/components/layout/PharmacyHeader";
import { Screen } from "@/components/layout/Screen";
import { SkeletonBlock } from "@/components/skeletons/SkeletonBlock";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import type { ScreenProps } from "@/navigation/routeParams";
import { orderStyles } from "@/widgets/orders/orderStyles";
import { useOrderDetails } from "@/widgets/orders/useOrderDetails";
import { Skeleton } from "@foundation/pulse/Skeleton";

import { OrderCardComponent } from "./OrderCardComponent";

export function MedicineOrderDetail({ route: { params } }: ScreenProps<"MedicineOrderDetail">) {
  // The hook supplies the id before the token and the API function wants them the other way round,
  // so the wrapper swaps them.
  const order = useOrderDetails(params.orderId, (id, token) => getMedicineOrderDetail(token, id));

  // The failure notice waits until loading has ended, since missing data is normal before that.
  return (
    <Screen
      scroll
      backgroundColor={ClassicColors.HOME_BACKGROUND_COLOR}
      header={<MedicineOrderHeader />}
      contentStyle={orderStyles.page}
    >
      {order.loading && <MedicineOrderDetailSkeleton />}
      {!order.loading && !order.data && (
        <LoadFailure error={order.error} message="No order data available" onRetry={order.reload} />
      )}
      {order.data && <OrderCardComponent order={order.data} />}
    </Screen>
  );
}

const MedicineOrderHeader = () => <PharmacyHeader title="Order Status" />;

/** The title and the date, two medicines, and five prices. */
const OUTLINE = [
  { rows: 1, height: 22 },
  { rows: 2, height: 16 },
  { rows: 5, height: 12 },
];

/**
 * Expands OUTLINE into groups that each end in a divider: 1 + 2 + 5 gives eight rows of two
 * blocks. Three circles follow, their radius of 14 being half their size of 28. The row count
 * doubles as the React key of a group, so no two entries of OUTLINE may share one.
 */
function MedicineOrderDetailSkeleton() {
  return (
    <Skeleton pulse={{ from: 0.3 }} style={orderStyles.card}>
      {OUTLINE.map(({ rows, height }) => (
        <Fragment key={rows}>
          {Array.from({ length: rows }, (_, row) => (
            <View key={row} style={orderStyles.spread}>
              <SkeletonBlock width="50%" height={height} />
              <SkeletonBlock width="22%" height={height} />
            </View>
          ))}
          <Divider />
        </Fragment>
      ))}
      <View style={orderStyles.spread}>
        {[1, 2, 3].map((step) => (
          <SkeletonBlock key={step} width={28} height={28} radius={14} />
        ))}
      </View>
    </Skeleton>
  );
}
