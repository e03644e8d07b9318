import dashboard from "./dashboard.svg";
import intro_scan from "./intro-scan.svg";
import intro_sleep from "./intro-sleep.svg";
import intro_track from "./intro-track.svg";
import ruvi_avatar from "./ruvi-avatar.svg";
import ruvi_watermark from "./ruvi-watermark.svg";

export const ImageAssets = { dashboard, intro_scan, intro_sleep, intro_track, ruvi_avatar, ruvi_watermark };
