import { App } from "@/App";
import { laterRootComponents } from "@/Router/laterRoutes";
import { NotAvailableWindow } from "@/Router/NotAvailableYet";
import { initSDKAndApp, startUp } from "@/startUp";
import { registerMainRoot, registerRoot } from "@platform/roots";

startUp();
registerMainRoot("HelivaReact", App);
for (const name of laterRootComponents) registerRoot(name, () => NotAvailableWindow);
initSDKAndApp();
