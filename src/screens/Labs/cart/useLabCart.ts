import { useNavigation } from "@react-navigation/native";

import { isSameId } from "@/model/flags";
import { type LabCartItem, type LabRecord, isBundle, itemKeyOf } from "@/model/lab";
import { calculateCartTotals } from "@/model/labPrices";
import { useAppDispatch, useAppSelector } from "@/state/hooks";
import {
  addSelectedLab,
  addSelectedLabBundleTest,
  addSelectedLabTest,
  removeSelectedLabBundleTest,
  removeSelectedLabTest,
} from "@/state/slices/labTest";

export function useLabCart() {
  const dispatch = useAppDispatch();
  const state = useAppSelector((root) => root.labTestReducer);
  const { selectedLabTest: tests, selectedLabBundlesTest: bundles, selectedLab: lab } = state;
  const items = [...bundles, ...tests];
  const isOfThisLab = (item: LabCartItem) => isSameId(lab?.id, item.lab?.id);

  return {
    lab,
    tests,
    bundles,
    items,
    /** At cash prices. */
    totals: calculateCartTotals(tests, bundles),
    has: (item: LabCartItem) => isOfThisLab(item) && items.some((held) => itemKeyOf(held) === itemKeyOf(item)),
    /** Adding such an item empties the cart first. */
    clashesWith: (item: LabCartItem) => lab !== null && !isOfThisLab(item),
    add: (item: LabCartItem) => dispatch(isBundle(item) ? addSelectedLabBundleTest(item) : addSelectedLabTest(item)),
    remove: (item: LabCartItem) =>
      dispatch(isBundle(item) ? removeSelectedLabBundleTest(item) : removeSelectedLabTest(item)),
  };
}

export type LabCart = ReturnType<typeof useLabCart>;

/** Starts an order that has a prescription in place of chosen tests. */
export function useOrderByPrescription() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  return (lab: LabRecord) => {
    dispatch(addSelectedLab(lab));
    navigation.navigate("ConfirmLabTestRedesigned", { isUploadPrescription: true });
  };
}
