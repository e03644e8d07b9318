export { GoogleMap as MapView } from "./GoogleMap";
