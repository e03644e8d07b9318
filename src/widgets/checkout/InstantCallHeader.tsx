import { TitleBar } from "@/components/layout/TitleBar";

type Props = { titleText: string; headerBackPress: () => void };

/** A white title and back arrow, for a screen with a dark top. */
export function InstantCallHeader({ titleText, headerBackPress }: Props) {
  return <TitleBar look="onDark" title={titleText} onBack={headerBackPress} />;
}
