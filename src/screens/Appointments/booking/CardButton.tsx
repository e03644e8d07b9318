/*
 * Gives the card's buttons a common look. Passed props are spread last, so a caller can override
 * it, as look="secondary" does.
 */
import { Button, type ButtonProps } from "@/components/buttons/Button";
import { typography } from "@/components/tokens/typography";

export const CardButton = ({ text, ...button }: ButtonProps & { text: string }) => (
  <Button look="primary" size="medium" textStyle={typography.body3Bold} {...button}>
    {text}
  </Button>
);
