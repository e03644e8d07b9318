import type { HospitalSpeciality } from "@/model/hospital";
import { route } from "@/Router/routeDefinition";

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
  SearchHospitalSpeciality: Partial<SearchHospitalSpecialityParams>;
};

export const searchRoutes = [
  route("SearchScreen", { screen: () => import("./SearchScreen").then((file) => file.SearchScreen) }),
  route("SetLocation", { screen: () => import("./location/SetLocation").then((file) => file.SetLocation) }),
  route("SearchHospitalSpeciality", {
    screen: () => import("./hospital/SearchHospitalSpeciality").then((file) => file.SearchHospitalSpeciality),
    header: { title: "Search For Specializations" },
  }),
];
