import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

import type { MedicalRecordUploadSummary } from "@/model/medicalRecord";

export type MedicalRecordState = {
  /** The record whose pages are on their way while `syncingLoader` is set. */
  medicalRecordObj: MedicalRecordUploadSummary | null | "";
  syncingLoader: boolean;
  /** Set once the details prefilled from a booking have been offered, so that no later record starts with them. */
  removeDataFromBooking: boolean;
  isMedicalRecordsUploading: boolean;
};

const initialState: MedicalRecordState = {
  medicalRecordObj: {},
  syncingLoader: false,
  removeDataFromBooking: false,
  isMedicalRecordsUploading: false,
};

export const medicalRecordSlice = createSlice({
  name: "medicalRecord",
  initialState,
  reducers: {
    updateSyncingLoader(state, { payload }: PayloadAction<MedicalRecordUploadSummary>) {
      state.medicalRecordObj = payload;
      state.syncingLoader = true;
    },
    removeRecordIdAfterUpload(state, { payload }: PayloadAction<null | "">) {
      state.medicalRecordObj = payload;
      state.syncingLoader = false;
    },
    removePrefilledData(state, { payload }: PayloadAction<boolean>) {
      state.removeDataFromBooking = payload;
    },
    /** The records tab may still hold details that a booking has handed over. This marks them as used. */
    forgetRecords: () => ({ ...initialState, removeDataFromBooking: true }),
    setMedicalRecordsUploading(state, { payload }: PayloadAction<boolean>) {
      state.isMedicalRecordsUploading = payload;
    },
  },
});

export const {
  updateSyncingLoader,
  removeRecordIdAfterUpload,
  removePrefilledData,
  forgetRecords,
  setMedicalRecordsUploading,
} = medicalRecordSlice.actions;
