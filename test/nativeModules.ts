// Stand-ins for the native modules behind packages/platform/src. Tests drive them through `phone` (test/phone.ts).
import "./native/audio";
import "./native/facilities";
import "./native/map";
import "./native/notifications";
import "./native/outsideServices";
import "./native/pictures";
import "./native/system";
import "./native/video";
import "./native/webView";
