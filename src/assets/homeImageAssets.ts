import calorieIntake from "./images/home/calorie-intake.svg";
import fire from "./images/home/fire.svg";
import insuranceNewIcon from "./images/home/insurance.svg";
import clinic from "./images/home/service-clinic.svg";
import instant from "./images/home/service-instant.svg";
import lab from "./images/home/service-lab.svg";
import pill from "./images/home/service-pill.svg";
import procedure from "./images/home/service-procedure.svg";
import video from "./images/home/service-video.svg";
import steps from "./images/home/steps.svg";

export const HomeImageAssets = {
  // Service tiles, 20 by 20
  instant,
  clinic,
  video,
  lab,
  procedure,
  pill,

  // Daily figures
  steps,
  fire,
  calorieIntake,

  // One colour, 12 by 14
  insuranceNewIcon,
};
