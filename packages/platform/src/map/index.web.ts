export { SteerableMap as MapView } from "./SteerableMap.web";
