/*
 * Opens the search screens, plain and from a link, the choice of city, and a hospital's
 * specialities.
 */
import type { ScreenCase } from "./screenCase";

const specialities = [
  { speciality_id: "15", name: "Dermatologist", icon: "skin-specialist", isSelected: true },
  { speciality_id: "14", name: "Dentist", icon: "dentist" },
];

export const searchScreens: ScreenCase[] = [
  { route: "SearchScreen", shows: "Skin Specialist" },
  {
    route: "SearchScreen",
    variant: "from a link",
    // The link reaches the screen through the store, not through params.
    state: () => ({ linkReducer: { searchLink: "heliva://search/vc" } }),
    shows: "Skin Specialist",
    loads: ["specializations_list"],
  },
  { route: "SetLocation", shows: "Karachi", loads: ["v6/cities"] },
  {
    route: "SearchHospitalSpeciality",
    // The full and the filtered list are the same array here, so nothing is filtered out and the
    // unselected "Dentist" shows.
    params: () => ({ hospSpec: specialities, filteredSpecialization: specialities }),
    shows: "Dentist",
  },
];
