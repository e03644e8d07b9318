import type { HospitalSpeciality } from "@/model/hospital";
import { notAvailableYet, route } from "@/Router/routeDefinition";

export interface SearchScreenParams {
  showVideoConsultationDoctors?: boolean;
  refreshLocation?: boolean;
}

export type SelectableSpeciality = HospitalSpeciality & { isSelected?: boolean };

export interface SearchHospitalSpecialityParams {
  hospSpec: readonly HospitalSpeciality[];
  /** The same specialities in the same order, with the current choice marked. */
  filteredSpecialization: readonly SelectableSpeciality[];
  handleSpecClick: (speciality: SelectableSpeciality, index: number) => void;
}

export type SearchRoutes = {
  SearchScreen: SearchScreenParams | undefined;
  SetLocation: undefined;
  SearchHospitalSpeciality: SearchHospitalSpecialityParams;
};

export const searchRoutes = [
  route("SearchScreen", { screen: notAvailableYet }),
  route("SetLocation", { screen: notAvailableYet }),
  route("SearchHospitalSpeciality", { screen: notAvailableYet, header: { title: "Search For Specializations" } }),
];
