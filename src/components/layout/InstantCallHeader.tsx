import { TitleBar } from "./TitleBar";

type Props = { titleText: string; backLabel?: string; headerBackPress: () => void };

/** A white title and back arrow, for a screen with a dark top. */
export function InstantCallHeader({ titleText, backLabel, headerBackPress }: Props) {
  return <TitleBar look="onDark" title={titleText} backLabel={backLabel} onBack={headerBackPress} />;
}
