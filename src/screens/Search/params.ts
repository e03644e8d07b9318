/*
 * Types the parameters of the three search routes and adds them to the app-wide `RouteParams` by
 * declaration merging.
 */
import type { HospitalSpeciality } from "@/model/hospital";

export interface SearchScreenParams {
  showVideoConsultationDoctors?: boolean;
  refreshLocation?: boolean;
}

export type SelectableSpeciality = HospitalSpeciality & { isSelected?: boolean };

export interface SearchHospitalSpecialityParams {
  hospSpec: readonly HospitalSpeciality[];
  /** The same specialities in the same order, with the current choice marked. */
  filteredSpecialization: readonly SelectableSpeciality[];
  /**
   * `index` is the place in the whole `hospSpec` list, not in the rows left after filtering by
   * text.
   */
  handleSpecClick: (speciality: SelectableSpeciality, index: number) => void;
}

declare module "@/navigation/routeParams" {
  interface RouteParams {
    SearchScreen: SearchScreenParams | undefined;
    SetLocation: undefined;
    SearchHospitalSpeciality: Partial<SearchHospitalSpecialityParams>;
  }
}
