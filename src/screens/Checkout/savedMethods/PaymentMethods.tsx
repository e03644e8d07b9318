import { StyleSheet, View } from "react-native";
import Animated, { FadeIn } from "react-native-reanimated";

import { failureText } from "@/api/core/failures";
import { getUserPaymentMethods } from "@/api/paymentMethods";
import { NO_PAYMENT_METHODS } from "@/assets/illustrations";
import { LoadFailure } from "@/components/feedback/LoadFailure";
import { Screen } from "@/components/layout/Screen";
import { SkeletonLoader } from "@/components/skeletons/SkeletonLoader";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { isSameId } from "@/model/flags";
import { useToken } from "@/state/hooks";
import { useLoad } from "@foundation/loading/useLoad";
import { Picture } from "@foundation/pictures/Picture";
import { log } from "@platform/log";

import { classic } from "../ClassicCard";
import { SavedMethodRow } from "./SavedMethodRow";

export function PaymentMethods() {
  const token = useToken();
  const {
    data: methods = [],
    loading,
    error,
    reload,
    update,
  } = useLoad(async () => (await getUserPaymentMethods(token)).data ?? [], [], {
    onError: (failure) => log.debug("Error fetching payment methods:", failureText(failure)),
  });
  const remove = (id: number) => update((current) => current.filter((method) => !isSameId(method.id, id)));

  return (
    <Screen scroll edges={["bottom"]} backgroundColor={ClassicColors.background_color} contentStyle={styles.page}>
      {loading && <SkeletonLoader />}
      {methods.length > 0 && (
        <>
          <CustomFontTextView role="heading" variant="strong">
            Saved payment methods
          </CustomFontTextView>
          <View style={classic.card}>
            {methods.map((method) => (
              <SavedMethodRow key={method.id} method={method} onDeleted={() => remove(method.id)} />
            ))}
          </View>
        </>
      )}
      {!loading && error !== undefined && <LoadFailure error={error} onRetry={reload} />}
      {!loading && !error && methods.length === 0 && (
        <Animated.View entering={FadeIn} style={styles.empty}>
          <Picture source={NO_PAYMENT_METHODS} size={160} />
          <CustomFontTextView variant="text" style={styles.notice}>
            There are no payment methods saved
          </CustomFontTextView>
        </Animated.View>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: 12, padding: 16 },
  empty: { flex: 1, alignItems: "center", justifyContent: "center", gap: 12 },
  notice: { textAlign: "center" },
});
