/*
 * Shows the pharmacies as a two-column grid of logo tiles and moves on from the one that is
 * pressed. The records are loaded with the user's token and handed to the paged list together with
 * a skeleton and an empty notice. A press goes through choose, which either opens the pharmacy's
 * own web address or stores its delivery details and passes its options on to the category screen.
 */
import Store from "lucide-react-native/icons/store";
import { StyleSheet, View } from "react-native";

import { getPharamacyList } from "@/api/pharmacy";
import { EmptyNotice } from "@/components/feedback/EmptyNotice";
import { Screen } from "@/components/layout/Screen";
import { PagedList } from "@/components/lists/PagedList";
import { SkeletonBlock } from "@/components/skeletons/SkeletonBlock";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import type { PharmacyRecord } from "@/model/pharmacy";
import type { ScreenProps } from "@/navigation/routeParams";
import { AppStorageKeys } from "@/state/AppStorageKeys";
import { useToken } from "@/state/hooks";
import { setData } from "@/state/KeyValueStorage";
import { useLoad } from "@foundation/loading/useLoad";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";
import { Skeleton } from "@foundation/pulse/Skeleton";
import { log } from "@platform/log";

import { MedicineHeader } from "../MedicineHeader";

export function PharmacyList({ navigation }: ScreenProps<"PharmacyList">) {
  const token = useToken();
  const pharmacies = useLoad(() => getPharamacyList(token), []);

  // An end_point wins even when options are present too; without one, a non-empty options array
  // leads to OrderCategory. A record with neither stays on this screen.
  async function choose({ id, end_point, options, delivery_notes, delivery_time, delivery_charges }: PharmacyRecord) {
    if (end_point) navigation.navigate("AppWebView", { url: end_point });
    else if (options?.length) {
      const notes = { id, delivery_notes, delivery_time, delivery_charges };
      // Awaited so that the notes are in storage before OrderCategory opens. A failed write is
      // logged and the navigation still goes ahead.
      await setData(AppStorageKeys.DELIVERY_NOTES, notes).catch(log.warn);
      navigation.navigate("OrderCategory", { pharmacyId: id, options });
    }
  }

  // The loader's state is spread into the list as it is, with items added; an empty array stands
  // in while data is null or undefined.
  return (
    <Screen header={<MedicineHeader title="Choose Pharmacy" showCart={false} />}>
      <PagedList
        list={{ ...pharmacies, items: pharmacies.data ?? [] }}
        numColumns={2}
        keyOf={({ id }) => id}
        renderItem={(pharmacy, index) => (
          <Touchable
            label={pharmacy.name ?? `Pharmacy ${index + 1}`}
            onPress={() => void choose(pharmacy)}
            style={styles.tile}
          >
            <Picture source={pharmacy.image_url} style={styles.logo} />
          </Touchable>
        )}
        skeleton={<PharmacyListSkeleton />}
        empty={
          <EmptyNotice
            picture={<Store size={80} strokeWidth={1.25} color={ClassicColors.app_light_gray} />}
            title="No Pharmacies Available"
            message="We couldn't find any pharmacies at the moment. Please try again later."
          />
        }
        contentContainerStyle={styles.list}
      />
    </Screen>
  );
}

/**
 * One row of two cards mirrors the two columns of the grid. The cards borrow the tile style, and
 * flex 1 splits the row evenly between them.
 */
function PharmacyListSkeleton() {
  return (
    <Skeleton pulse={{ from: 0.75 }}>
      <SkeletonBlock width={200} height={24} style={styles.outlineTitle} />
      <View style={styles.outlineGrid}>
        {[0, 1].map((card) => (
          <View key={card} style={[styles.tile, styles.outlineCard]}>
            <SkeletonBlock height={120} radius={8} />
            <SkeletonBlock width="70%" height={12} />
            <SkeletonBlock width="50%" height={12} />
          </View>
        ))}
      </View>
    </Skeleton>
  );
}

/**
 * The list padding of 8 and the tile margin of 8 add up to 16 at the edges, the same as the 8 + 8
 * between two tiles.
 */
const styles = StyleSheet.create({
  list: { padding: 8 },
  tile: { margin: 8, padding: 12, borderWidth: 1, borderRadius: 8, borderColor: ClassicColors.border_color },
  logo: { height: 141, borderRadius: 8 },
  outlineTitle: { margin: 8 },
  outlineGrid: { flexDirection: "row" },
  outlineCard: { flex: 1, gap: 8 },
});
