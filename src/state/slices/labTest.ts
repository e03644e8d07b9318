import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

import { type ServerId, isSameId } from "@/model/flags";
import { type LabCartItem, type LabRecord, type OrderedFromLab, itemKeyOf } from "@/model/lab";
import { calculateCartTotals, isPriced } from "@/model/labPrices";
import type { PatientRecord } from "@/model/patient";

/** The lab cart: tests and bundles of one lab at a time, and the patient they are for. */
export type LabTestState = {
  selectedLabTest: LabCartItem[];
  selectedLabBundlesTest: LabCartItem[];
  selectedLab: LabRecord | null;
  selectedPatient: PatientRecord | null;
  patientList: PatientRecord[];
  /** Whom the cart was last ordered for. Its payment may have been left, and a checkout then opens on them. */
  orderedFor: ServerId | undefined;
  prices: { total: number; discounted: number };
};

const initialState: LabTestState = {
  selectedLabTest: [],
  selectedLabBundlesTest: [],
  selectedLab: null,
  selectedPatient: null,
  patientList: [],
  orderedFor: undefined,
  prices: { total: 0, discounted: 0 },
};

function dropItems(state: LabTestState) {
  state.selectedLabTest = [];
  state.selectedLabBundlesTest = [];
  state.orderedFor = undefined;
  state.prices = initialState.prices;
}

function dropItemsOfAnotherLab(state: LabTestState, lab: LabRecord | undefined) {
  if (!isSameId(state.selectedLab?.id, lab?.id)) dropItems(state);
}

/** A busy phone hands over both halves of a double tap before the screen shows the first. */
function addOnce(items: LabCartItem[], item: LabCartItem) {
  if (!items.some((held) => itemKeyOf(held) === itemKeyOf(item))) items.push(item);
}

function recount(state: LabTestState) {
  const { selectedLabTest: tests, selectedLabBundlesTest: bundles } = state;
  const { original, discounted } = calculateCartTotals(tests, bundles);
  state.prices = { total: original, discounted };
  if (tests.length + bundles.length > 0) return;
  state.selectedLab = null;
  state.orderedFor = undefined;
}

export const labTestSlice = createSlice({
  name: "labTest",
  initialState,
  reducers: {
    addSelectedLabTest(state, { payload }: PayloadAction<LabCartItem>) {
      dropItemsOfAnotherLab(state, payload.lab);
      state.selectedLab = payload.lab ?? state.selectedLab;
      addOnce(state.selectedLabTest, payload);
      recount(state);
    },
    addSelectedLabBundleTest(state, { payload }: PayloadAction<LabCartItem>) {
      dropItemsOfAnotherLab(state, payload.lab);
      state.selectedLab = payload.lab ?? null;
      addOnce(state.selectedLabBundlesTest, payload);
      recount(state);
    },
    removeSelectedLabTest(state, { payload }: PayloadAction<LabCartItem>) {
      state.selectedLabTest = state.selectedLabTest.filter((test) => !isSameId(test.test_id, payload.test_id));
      recount(state);
    },
    removeSelectedLabBundleTest(state, { payload }: PayloadAction<LabCartItem>) {
      state.selectedLabBundlesTest = state.selectedLabBundlesTest.filter(({ id }) => !isSameId(id, payload.id));
      recount(state);
    },
    /** Left in the cart, it would be ordered again. By now the cart may hold more, or another lab's items. */
    removeOrdered(state, { payload: { lab, items } }: PayloadAction<OrderedFromLab>) {
      if (!isSameId(state.selectedLab?.id, lab?.id)) return;
      const ordered = new Set(items.map(itemKeyOf));
      const isLeft = (item: LabCartItem) => !ordered.has(itemKeyOf(item));
      state.selectedLabTest = state.selectedLabTest.filter(isLeft);
      state.selectedLabBundlesTest = state.selectedLabBundlesTest.filter(isLeft);
      recount(state);
    },
    /** Brings the cart's lab up to date, where it is among those of a reply: a health plan may cover it by now. */
    renewSelectedLab(state, { payload }: PayloadAction<readonly LabRecord[]>) {
      const renewed = payload.find(({ id }) => isSameId(id, state.selectedLab?.id));
      if (renewed) state.selectedLab = { ...state.selectedLab, ...renewed };
    },
    /** An order costs what its items cost by now, not what they did when the cart was filled. */
    renewItems(state, { payload }: PayloadAction<readonly LabCartItem[]>) {
      if (state.selectedLabTest.length + state.selectedLabBundlesTest.length === 0) return;
      const listed = payload.filter((item) => isSameId(item.lab?.id, state.selectedLab?.id) && isPriced(item));
      const renew = (item: LabCartItem) => listed.find((one) => itemKeyOf(one) === itemKeyOf(item)) ?? item;
      state.selectedLabTest = state.selectedLabTest.map(renew);
      state.selectedLabBundlesTest = state.selectedLabBundlesTest.map(renew);
      recount(state);
    },
    /** Chooses a lab without items, for an order by prescription. */
    addSelectedLab(state, { payload }: PayloadAction<LabRecord>) {
      dropItems(state);
      state.selectedLab = payload;
    },
    resetSelectedTests: () => initialState,
    setSelectedPatient(state, { payload }: PayloadAction<PatientRecord | null>) {
      state.selectedPatient = payload;
    },
    setPatientList(state, { payload }: PayloadAction<PatientRecord[]>) {
      state.patientList = payload;
    },
    orderLabsFor(state, { payload }: PayloadAction<ServerId | undefined>) {
      state.orderedFor = payload;
    },
  },
});

export const {
  addSelectedLabTest,
  addSelectedLabBundleTest,
  removeSelectedLabTest,
  removeSelectedLabBundleTest,
  removeOrdered,
  renewSelectedLab,
  renewItems,
  addSelectedLab,
  resetSelectedTests,
  resetSelectedTests: clearLabCart,
  setSelectedPatient,
  setPatientList,
  orderLabsFor,
} = labTestSlice.actions;
