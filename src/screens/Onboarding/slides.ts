/*
 * Holds the carousel's content as data: the slides in the order they are shown, each with its
 * texts, colours and picture. Glows are measured in units of the design frame, which the drawing
 * code uses as its view box, so the same numbers serve any screen size.
 */
import {
  ONBOARDING_DOCTOR,
  ONBOARDING_FOOD,
  ONBOARDING_HEALTH,
  ONBOARDING_PROGRESS,
  ONBOARDING_WEIGHT,
} from "@/assets/illustrations";
import { Colors } from "@/components/tokens/Colors";

/** The frame in which a glow's centre and radii are given. */
export const DESIGN_FRAME = { width: 412, height: 892 };

export interface Glow {
  color: string;
  /** At the centre. */
  opacity: number;
  cx: number;
  cy: number;
  /**
   * The radii may reach beyond the frame. With rx 515 and end 0.58 the colour fades out about 299
   * units from the centre, past a frame edge that is 206 units away.
   */
  rx: number;
  ry: number;
  /** The offset, 0 to 1, at which it has faded out. */
  end: number;
}

export interface Slide {
  /**
   * Must be unique, since it is both the React key and part of the gradient's name.
   */
  id: string;
  title: string;
  subtitle: string;
  bg: string;
  bgGlow?: Glow;
  heroSource: number;
}

const { background, content, onboarding } = Colors;

/**
 * The length of this list also sets the pager's last index and the number of dots. A slide without
 * bgGlow, such as the first, gets a flat background.
 */
export const SLIDES: readonly Slide[] = [
  {
    id: "doctor",
    title: "A doctor, one tap away",
    subtitle: "Video call, in-clinic or instant",
    bg: onboarding.bg.doctor,
    heroSource: ONBOARDING_DOCTOR,
  },
  {
    id: "food",
    title: "Know your plate",
    subtitle: "Scan any dish and see what's really inside.",
    bg: onboarding.bg.food,
    bgGlow: { color: background.accent.default, opacity: 0.3, cx: 206, cy: 267.6, rx: 515, ry: 713.6, end: 0.58 },
    heroSource: ONBOARDING_FOOD,
  },
  {
    id: "progress",
    title: "Track progress",
    subtitle: "Connect wearable or phone, we sync the rest.",
    bg: onboarding.bg.progress,
    bgGlow: { color: background.success.default, opacity: 0.2, cx: 206, cy: 231.92, rx: 494.4, ry: 642.24, end: 0.56 },
    heroSource: ONBOARDING_PROGRESS,
  },
  {
    id: "weight",
    title: "Lose weight",
    subtitle: "A personalized plan backed by real doctors, so the weight comes off and stays off.",
    bg: onboarding.bg.weight,
    bgGlow: { color: content.info.emphasis, opacity: 0.3, cx: 206, cy: 214.08, rx: 494.4, ry: 624.4, end: 0.58 },
    heroSource: ONBOARDING_WEIGHT,
  },
  {
    id: "health",
    title: "Your health, covered",
    subtitle: "Lab tests, medicines, surgeries, and your medical records – all in one place.",
    bg: onboarding.bg.health,
    bgGlow: { color: onboarding.glow.health, opacity: 0.14, cx: 352, cy: 642, rx: 183.85, ry: 183.85, end: 0.7 },
    heroSource: ONBOARDING_HEALTH,
  },
];
