import { Button } from "@/components/buttons/Button";

type Props = { busy?: boolean; disabled?: boolean; onPress: () => void; children: string };

/** The button that ends a step or a sheet of the checkout. */
export function CommitButton({ busy = false, disabled = false, onPress, children }: Props) {
  return (
    <Button commits look="primary" size="large" disabled={disabled || busy} onPress={onPress}>
      {busy ? "Please wait…" : children}
    </Button>
  );
}
