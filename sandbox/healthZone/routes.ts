import type { HealthZonePost } from "@/model/healthZone";

import type { Api } from "../core/api";

const VIDEO_TITLES = [
  "Five habits for a healthy heart",
  "Looking after your skin in winter",
  "When does a fever need a doctor?",
  "Eating well with diabetes",
];

export function healthZoneRoutes(api: Api) {
  api.get("api/v5/hv/health_zone/home_videos", ({ origin }) => {
    const videos = VIDEO_TITLES.map((title, n): HealthZonePost => ({
      ID: 9001 + n,
      type: "video",
      post_title: title,
      post_image: `${origin}/media/videos/${n}.svg`,
    }));
    return { status: true, message: "ok", data: { videos } };
  });
}
