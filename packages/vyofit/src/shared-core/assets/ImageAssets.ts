import ic_connected from "./connected.svg";
import dashboard from "./dashboard.svg";
import fitLogo from "./fit-logo.svg";
import { glyphs } from "./glyphs";
import ic_health_connect from "./health-connect.svg";
import intro_scan from "./intro-scan.svg";
import intro_sleep from "./intro-sleep.svg";
import intro_track from "./intro-track.svg";
import nutrition_desi from "./nutrition-desi.svg";
import placeholder from "./placeholder-card.svg";
import circularProgressBar from "./progress-ring.svg";
import ruvi_avatar from "./ruvi-avatar.svg";
import ruvi_watermark from "./ruvi-watermark.svg";
import shareBackground1 from "./share-background-1.svg";
import shareBackground2 from "./share-background-2.svg";
import shareBackground3 from "./share-background-3.svg";
import shareBackground4 from "./share-background-4.svg";
import ic_smart_watch from "./smart-watch.svg";

/** The module's images by key: glyphs, which draw themselves, and pictures, which are a `Picture`'s source. */
export const ImageAssets = {
  ...glyphs,
  circularProgressBar,
  dashboard,
  fitLogo,
  ic_connected,
  ic_health_connect,
  ic_smart_watch,
  intro_scan,
  intro_sleep,
  intro_track,
  nutrition_desi,
  placeholder_bg1: placeholder,
  placeholder_bg2: placeholder,
  placeholder_bg3: placeholder,
  ruvi_avatar,
  ruvi_loading_avatar: ruvi_avatar,
  ruvi_watermark,
  shareBackground1,
  shareBackground2,
  shareBackground3,
  shareBackground4,
};
