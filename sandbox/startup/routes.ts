/*
 * Serves what the app asks for as it starts: helpline numbers by city, and a fixed configuration
 * in return for registering a device. Registering also writes to the world's push tokens, the one
 * piece of state changed here.
 */
import type { RegistrationReply } from "@/api/startup";
import type { CallCenterNumbers } from "@/model/location";

import type { Api } from "../core/api";
import { CITIES } from "../directory/seed/cities";
import { HOSPITALS } from "../directory/seed/hospitals";

/**
 * Matched by exact name against the seed cities, so a different spelling would turn a city's lab
 * flag to "0".
 */
const LAB_CITIES = ["Lahore", "Karachi", "Islamabad", "Rawalpindi"];

const CONFIGURATION: RegistrationReply = {
  status: true,
  imagesLimit: 10,
  documents_limit: 5,
  compressionFactor: 0.7,
  medical_record_attachment_max_file_size: 10,
  dazizida_lab_ids: [String(HOSPITALS.partnerLab.id)],
  dazizida_test_types: [
    { id: 1, value: "Blood test" },
    { id: 2, value: "Ultrasound" },
    { id: 3, value: "X-ray" },
  ],
};

export function startupRoutes(api: Api) {
  api.get("api/v2/auth/callCenterNumbers", (): CallCenterNumbers => ({
    cities: CITIES.map(({ name, helpline }) => ({
      name,
      call_center_number: helpline,
      is_lab_available: LAB_CITIES.includes(name) ? "1" : "0",
    })),
  }));

  api.post("api/v4/auth/register_for_notifications", (call) => {
    // Keyed by device, so registering again replaces the entry: a guest's null becomes the
    // account's id after signing in.
    call.world.pushTokens[call.required("device_id")] = call.visitor()?.id ?? null;
    return CONFIGURATION;
  });
}
