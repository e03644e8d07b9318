import calorieIntake from "./images/home/calorie-intake.svg";
import cashlessLab from "./images/home/cashless-lab.svg";
import consultation from "./images/home/consultation.svg";
import fire from "./images/home/fire.svg";
import greetingBackground from "./images/home/greeting-background.svg";
import instantBadge from "./images/home/instant-badge.svg";
import instant_consultation from "./images/home/instant-consultation.svg";
import insuranceNewIcon from "./images/home/insurance.svg";
import manageClaim from "./images/home/manage-claim.svg";
import mealScan from "./images/home/meal-scan.svg";
import medicine from "./images/home/medicine.svg";
import onlineConsultation from "./images/home/online-consultation.svg";
import planCardDots from "./images/home/plan-card-dots.svg";
import raisClaim from "./images/home/raise-claim.svg";
import running from "./images/home/running.svg";
import clinic from "./images/home/service-clinic.svg";
import instant from "./images/home/service-instant.svg";
import lab from "./images/home/service-lab.svg";
import pill from "./images/home/service-pill.svg";
import procedure from "./images/home/service-procedure.svg";
import video from "./images/home/service-video.svg";
import sleep from "./images/home/sleep.svg";
import steps from "./images/home/steps.svg";
import surgery_card_icon from "./images/home/surgery.svg";
import swipe from "./images/home/swipe.svg";
import wavingHand from "./images/home/waving-hand.svg";

export const HomeImageAssets = {
  // Drawn, since not every system has an emoji font
  wavingHand,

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

  // Badges of the fitness card, for a light circle
  sleep,
  running,
  mealScan,

  // Tiles of the insured home, 44 by 44
  onlineConsultation,
  consultation,
  cashlessLab,
  medicine,
  surgery_card_icon,
  instant_consultation,
  raisClaim,
  manageClaim,
  instantBadge,

  // The health-plan banner; the two backgrounds are drawn to cover
  greetingBackground,
  planCardDots,
  swipe,
};
