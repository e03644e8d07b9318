/*
 * Starts the app: `startUp` runs first, then the main root and one root per call window are
 * registered, and `initSDKAndApp` comes last.
 */
import { App } from "@/App";
import { ownWindow } from "@/Router/ownWindow";
import { callWindows } from "@/screens/VideoConsultation/routes";
import { initSDKAndApp, startUp } from "@/startUp";
import { registerMainRoot, registerRoot } from "@platform/roots";

const appManifest = { name: "HelivaReact" };

startUp();
registerMainRoot(appManifest.name, App);
for (const [name, load] of Object.entries(callWindows)) registerRoot(name, () => ownWindow(load));
initSDKAndApp();
