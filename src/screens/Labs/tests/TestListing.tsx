/*
 * Lists one lab's tests and bundles, searchable, with the cart laid over the list. The query goes
 * from the search box into useLabTests, which returns the lab and the list to show. A press on a
 * card is logged and then passed to the cart toggle, whose state marks the chosen cards. When
 * nothing is found or loading fails, the user is pointed to ordering by prescription instead.
 */
import { useState } from "react";
import { StyleSheet } from "react-native";

import { LoadFailure } from "@/components/feedback/LoadFailure";
import { PanelScreen } from "@/components/layout/PanelScreen";
import { PagedList } from "@/components/lists/PagedList";
import { AppText } from "@/components/text/AppText";
import { type LabCartItem, isBundle, itemKeyOf } from "@/model/lab";
import { GoBack } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";

import { logCardPress } from "../analytics";
import { CartView } from "../cart/CartView";
import { CART_HEIGHT } from "../cart/useCartSheetMotion";
import { useCartToggle } from "../cart/useCartToggle";
import { useOrderByPrescription } from "../cart/useLabCart";
import { LabsEmptyState, Suggestion } from "../parts/LabsEmptyState";
import { labStyles } from "../parts/labStyles";
import { AvaiableLabTestSkeleton } from "../parts/skeletons";
import { SearchSection } from "./SearchSection";
import { BundleItem, TestItem } from "./testCards";
import { useLabTests } from "./useLabTests";

type Props = ScreenProps<"TestListing">;

/** A link leads from one lab's tests to another's on the same screen, which must not keep the search text. */
export const TestListing = (screen: Props) => <LabTests key={screen.route.params.labId} {...screen} />;

function LabTests({ navigation, route: { params } }: Props) {
  const [query, setQuery] = useState("");
  const { lab, list } = useLabTests(params, query);
  // Supplies the check for chosen items, the toggle and a dialog. The dialog has to be rendered
  // below, or a question raised by a toggle would never be seen.
  const cart = useCartToggle();
  const orderByPrescription = useOrderByPrescription();

  // Shared by the empty state and the failure state, so both offer the same way out.
  const prescription = {
    helperText: "Try Upload Prescription method",
    buttonText: "Upload Prescription",
    // The lab can still be unknown here, for instance after a failed load. The user then picks one
    // from the list of labs first.
    onPress: () => (lab ? orderByPrescription(lab) : navigation.navigate("AvaiableLabsList")),
  };

  // The press is logged before the toggle and whatever comes of it, so taking an item out of the
  // cart is logged as well.
  function press(item: LabCartItem) {
    if (isBundle(item)) logCardPress("Lab Test Bundle Card", item, "TestListing");
    else logCardPress("Lab Test Card", { id: item.test_id, name: item.test_name }, "TestListing");
    cart.toggle(item);
  }

  return (
    <PanelScreen
      title={lab?.name ?? "Lab"}
      backLabel="Go back"
      onBack={() => GoBack({ navigation })}
      overlay={<CartView />}
    >
      <SearchSection value={query} onSearch={setQuery} />
      <PagedList<LabCartItem>
        list={list}
        refreshable={false}
        keyOf={itemKeyOf}
        typeOf={(item) => String(isBundle(item))}
        header={
          <AppText role="heading" variant="body2Bold" style={labStyles.spaced}>
            {query ? `Showing Results for ''${query}''` : "Explore lab test"}
          </AppText>
        }
        skeleton={<AvaiableLabTestSkeleton />}
        empty={<LabsEmptyState title="No Search found" {...prescription} />}
        failure={
          <>
            <LoadFailure error={list.error} onRetry={list.reload} />
            <Suggestion {...prescription} />
          </>
        }
        renderItem={(item) => {
          // The same check as in typeOf above, so the rows of one type all use the same card.
          const Card = isBundle(item) ? BundleItem : TestItem;
          return <Card item={item} isSelected={cart.has(item)} onPress={() => press(item)} />;
        }}
        contentContainerStyle={[labStyles.list, styles.aboveCart]}
      />
      {cart.dialog}
    </PanelScreen>
  );
}

/**
 * Leaves room under the last row, so that it can be scrolled clear of the cart.
 */
const styles = StyleSheet.create({ aboveCart: { paddingBottom: CART_HEIGHT } });
