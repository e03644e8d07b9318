import type { ApiResponseEnvelope } from "@/model/envelope";
import type { HealthZonePost } from "@/model/healthZone";

import { HV_BASE_URL_VERSION_FIVE } from "./core/bases";
import { performGetRequestWithHeaders } from "./core/requestHelpers";

export const getHealthzoneVideosForHome = () =>
  performGetRequestWithHeaders<ApiResponseEnvelope<{ videos?: HealthZonePost[] }>>(
    `${HV_BASE_URL_VERSION_FIVE}health_zone/home_videos`,
    null,
  );
