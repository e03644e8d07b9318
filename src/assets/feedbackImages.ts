export { default as IC_SAD } from "./images/illustrations/face-sad.svg";
export { default as IC_NORMAL } from "./images/illustrations/face-neutral.svg";
export { default as IC_HAPPY } from "./images/illustrations/face-happy.svg";
export { default as FEEDBACK_SAD_FEEDBACK } from "./images/illustrations/face-sad.svg";
export { default as IC_FEEDBACK_SUCCESS } from "./images/illustrations/success-check.svg";
export { default as IC_FEEDBACK_RATING } from "./images/illustrations/five-stars.svg"; // 160 by 32
