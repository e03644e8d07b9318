/*
 * Collects the home screen's sections in one object, under the names by which a screen can place
 * them.
 */
import { UpcomingServices } from "../activity/UpcomingServices";
import { ServicesGrid } from "../services/ServicesGrid";
import { FitStats } from "./FitStats";
import { HeroBanner } from "./HeroBanner";
import { HomeHeader } from "./HomeHeader";
import { HomeSearchBar } from "./HomeSearchBar";

export const Sections = {
  Header: HomeHeader,
  Search: HomeSearchBar,
  FitStats,
  UpcomingServices,
  ServicesGrid,
  HeroBanner,
};
