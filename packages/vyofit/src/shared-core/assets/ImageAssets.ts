import ic_connected from "./connected.svg";
import dashboard from "./dashboard.svg";
import ic_health_connect from "./health-connect.svg";
import intro_scan from "./intro-scan.svg";
import intro_sleep from "./intro-sleep.svg";
import intro_track from "./intro-track.svg";
import circularProgressBar from "./progress-ring.svg";
import ruvi_avatar from "./ruvi-avatar.svg";
import ruvi_watermark from "./ruvi-watermark.svg";
import ic_smart_watch from "./smart-watch.svg";

export const ImageAssets = {
  circularProgressBar,
  ic_connected,
  ic_health_connect,
  ic_smart_watch,
  dashboard,
  intro_scan,
  intro_sleep,
  intro_track,
  ruvi_avatar,
  ruvi_watermark,
};
