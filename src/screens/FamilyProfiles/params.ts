import type { PatientRecord } from "@/model/patient";

export interface AddProfileParams {
  /** The profile to edit; none adds one. */
  patient?: PatientRecord | null;
  refresh?: (edited?: PatientRecord) => void;
  title?: string;
}

declare module "@/navigation/routeParams" {
  interface RouteParams {
    Users: undefined;
    AddProfile: AddProfileParams | undefined;
  }
}
