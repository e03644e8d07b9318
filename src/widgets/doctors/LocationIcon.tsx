/*
 * Shows the video picture for an online location and the clinic picture for one that is not.
 */
import { clinic, video } from "@/assets/imageAssets";
import type { PracticeLocationRecord } from "@/model/doctor";
import { isOnlineLocation } from "@/model/practiceLocation";
import { Picture } from "@foundation/pictures/Picture";

export function LocationIcon({ hospital }: { hospital: PracticeLocationRecord }) {
  return <Picture source={isOnlineLocation(hospital) ? video : clinic} size={20} />;
}
