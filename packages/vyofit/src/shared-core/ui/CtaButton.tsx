import { ImageAssets } from "../assets/ImageAssets";
import { FitButton } from "./FitButton";

type Props = { buttonText: string; showPlusIcon?: boolean; onPress: () => void };

/** The outlined button under a list, that adds to it or manages it. */
export function CtaButton({ buttonText, showPlusIcon = true, onPress }: Props) {
  return (
    <FitButton look="outline" iconBefore={showPlusIcon ? ImageAssets.plus : undefined} onPress={onPress}>
      {buttonText}
    </FitButton>
  );
}
