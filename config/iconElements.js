// All that icons are drawn with. Home shows some, and the whole drawing library would run before it.
export { default as Circle } from "react-native-svg/src/elements/Circle";
export { default as Ellipse } from "react-native-svg/src/elements/Ellipse";
export { default as G } from "react-native-svg/src/elements/G";
export { default as Line } from "react-native-svg/src/elements/Line";
export { default as Path } from "react-native-svg/src/elements/Path";
export { default as Polygon } from "react-native-svg/src/elements/Polygon";
export { default as Polyline } from "react-native-svg/src/elements/Polyline";
export { default as Rect } from "react-native-svg/src/elements/Rect";
export { default as Svg } from "react-native-svg/src/elements/Svg";
