/*
 * Gives the family screens a title bar whose back action is the caller's.
 */
import { TitleBar } from "@/components/layout/TitleBar";

export function BackToFamilyHeader({ onPress }: { onPress: () => void }) {
  return <TitleBar title="Family Profiles" backLabel="Back to Family Profiles" onBack={onPress} />;
}
