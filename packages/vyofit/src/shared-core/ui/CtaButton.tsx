import Plus from "lucide-react-native/icons/plus";

import { FitButton } from "./FitButton";

type Props = { buttonText: string; showPlusIcon?: boolean; onPress: () => void };

/** The outlined button under a list, that adds to it or manages it. */
export function CtaButton({ buttonText, showPlusIcon = true, onPress }: Props) {
  return (
    <FitButton look="outline" iconBefore={showPlusIcon ? Plus : undefined} onPress={onPress}>
      {buttonText}
    </FitButton>
  );
}
