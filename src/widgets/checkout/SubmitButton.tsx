import { AnimatedPressable } from "@/components/animations/AnimatedPressable";
import { Button } from "@/components/buttons/Button";
import { Loader } from "@/components/feedback/Loader";

type Props = {
  label: string;
  /** Shown with a spinner in place of `label`, while the button takes no press. */
  busyLabel?: string;
  disabled: boolean;
  commits?: string;
  onPress: () => void;
};

export function SubmitButton({ busyLabel, ...button }: Props) {
  if (!busyLabel) return <AnimatedPressable {...button} />;
  return (
    <Button look="primary" size="medium" disabled before={<Loader />}>
      {busyLabel}
    </Button>
  );
}
