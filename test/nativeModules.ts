// Stand-ins for the native modules behind src/platform. Tests drive them through `phone` (test/phone.ts).
import "./native/system";
