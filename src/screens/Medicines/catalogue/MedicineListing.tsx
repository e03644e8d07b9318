/*
 * Lists a pharmacy's medicines, with a search box above and the cart's bar below. Typed text goes
 * from SearchBar into state and on to `useMedicines`, which answers with catalogue pages or search
 * hits for the list. The cards write to the cart slice, and the bar reads its count and total back
 * from there.
 */
import SearchX from "lucide-react-native/icons/search-x";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useAnimatedScrollHandler, useSharedValue } from "react-native-reanimated";

import { EmptyNotice } from "@/components/feedback/EmptyNotice";
import { LoadFailure } from "@/components/feedback/LoadFailure";
import { Screen } from "@/components/layout/Screen";
import { MoreLoader } from "@/components/lists/MoreLoader";
import { PagedList } from "@/components/lists/PagedList";
import { SkeletonBlock } from "@/components/skeletons/SkeletonBlock";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import type { ScreenProps } from "@/navigation/routeParams";
import { useAppSelector } from "@/state/hooks";
import { Skeleton } from "@foundation/pulse/Skeleton";

import { MedicineCardItem, medicineCard } from "../MedicineCardItem";
import { MedicineHeader } from "../MedicineHeader";
import { BottomBar } from "./BottomBar";
import { EmptyCartModal } from "./EmptyCartModal";
import { SearchBar } from "./SearchBar";
import { useMedicines } from "./useMedicines";

export function MedicineListing({ navigation, route: { params } }: ScreenProps<"MedicineListing">) {
  // The text as typed, held here because the box shows it at once while `useMedicines` waits for a
  // pause before it searches.
  const [typed, setTyped] = useState("");
  const { list, searchLoading, failure } = useMedicines(params.pharmacyId, typed);
  // This is the whole cart, so lines that are not in the list on screen count as well.
  const { items, total } = useAppSelector(({ cart }) => cart);
  const [saysEmpty, setSaysEmpty] = useState(false);
  const scrollY = useSharedValue(0);
  // Runs as a worklet and writes a shared value, so SearchBar follows the scrolling without a
  // render of this screen.
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y));
  // The cart opens only with at least one line in it; otherwise the dialog explains why nothing
  // opened.
  const viewCart = () => (items.length > 0 ? navigation.navigate("MedicineCart") : setSaysEmpty(true));

  // `searchLoading` goes to the search box and not to the list, which can therefore keep its rows
  // while the box shows a spinner. The failure text comes from `useMedicines` because it differs
  // between search and catalogue, and a retry goes through `list.reload`. The threshold of 0.3 is
  // a share of the visible height: in a list 600 high, more is asked for 180 before the end.
  return (
    <Screen
      backgroundColor={ClassicColors.HOME_BACKGROUND_COLOR}
      header={<MedicineHeader title="Choose Medicine" />}
      footer={<BottomBar cartCount={items.length} totalPrice={total} onPress={viewCart} />}
    >
      <SearchBar value={typed} onSearch={setTyped} loading={searchLoading} scrollY={scrollY} />
      <PagedList
        list={list}
        refreshable={false}
        keyOf={({ id }) => id}
        renderItem={(medicine) => <MedicineCardItem product={medicine} />}
        skeleton={<MedicineListSkeletonLoader />}
        failure={<LoadFailure error={list.error} message={failure} retryText="Try Again" onRetry={list.reload} />}
        empty={
          <EmptyNotice
            picture={<SearchX size={48} color={ClassicColors.app_light_gray} />}
            title="No medicines found"
          />
        }
        moreLoader={<MoreLoader text="Loading more medicines..." />}
        onEndReachedThreshold={0.3}
        onScroll={onScroll}
      />
      <EmptyCartModal visible={saysEmpty} onClose={() => setSaysEmpty(false)} />
    </Screen>
  );
}

/**
 * Borrows the card's box and text column and repeats the sizes of its picture, 82 by 82, and of
 * its button, 108 by 34. Change them together, or the rows jump when the medicines arrive.
 */
function MedicineListSkeletonLoader() {
  return (
    <Skeleton repeat={4} pulse={{ from: 0.3 }}>
      <View style={medicineCard.box}>
        <SkeletonBlock width={82} height={82} radius={8} />
        <View style={medicineCard.texts}>
          <SkeletonBlock width="80%" height={14} />
          <SkeletonBlock width="40%" height={14} />
          <SkeletonBlock width={108} height={34} radius={17} style={styles.counter} />
        </View>
      </View>
    </Skeleton>
  );
}

/**
 * Places the block at the right, where the card has its button.
 */
const styles = StyleSheet.create({ counter: { alignSelf: "flex-end" } });
