import { startBareApp } from "./startBareApp";

startBareApp();
