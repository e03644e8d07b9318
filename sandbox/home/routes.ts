/*
 * Builds the single reply behind the home screen, for guests as well as account holders. It joins
 * the home switches, the doctor directory and the caller's fitness data. Without an account or a
 * fitness member the reply keeps its shape, with zeros for the missing figures and no wearable.
 */
import type { HomeScreenData } from "@/model/home";

import type { Api } from "../core/api";
import { specialtiesOnOffer } from "../directory/catalogueRoutes";
import { readingsOf } from "../fitness/dashboard/readings";
import { wearableSummary } from "../fitness/wearables/wearable";
import { searchServerConfig } from "../search/routes";

export function homeRoutes(api: Api) {
  api.get("api/v5/home/fetch-home-screen", (call): HomeScreenData => {
    const { home, directory, fitness } = call.world;
    // Required in each request, although only the message about unavailable surgeries uses it.
    const city = call.required("user_city");
    const account = call.visitor();
    // Fitness members are kept apart from accounts and joined to them by phone number.
    const member = fitness.members.find(({ phone }) => phone === account?.phone);
    // Stays undefined without a member, which turns each metric below into 0.
    const today = member && readingsOf(call.world, member, [0]);

    return {
      status: true,
      typesenseSenseConfigs: searchServerConfig(call.origin),
      wallet_balance: account?.wallet ?? 0,
      wearable: member && wearableSummary(member),
      daily_metrics: {
        show_section: true,
        title: "Today's Activity",
        metrics: [
          { id: "steps", name: "Steps", value: today?.steps ?? 0 },
          { id: "cal_burned", name: "Cal Burned", value: today?.burnt ?? 0 },
          { id: "cal_intake", name: "Cal Intake", value: today?.intake ?? 0 },
        ],
      },
      show_instant_doctor_card: home.offersInstantDoctor,
      surgeries_banner: home.offersSurgeries
        ? { state: true, url: `${call.origin}/surgeries` }
        : { state: false, message: `Surgeries are not available in ${city} right now.` },
      heliva_care: { available_specialties: specialtiesOnOffer(directory.doctors, "care").map(({ id }) => ({ id })) },
    };
  });
}
