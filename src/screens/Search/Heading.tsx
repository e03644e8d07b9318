/*
 * Gives section titles on the search screens one look and the heading role.
 */
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";

export function Heading({ children }: { children: string }) {
  return (
    <AppText role="heading" variant="body2Bold" color={Colors.content.gray.emphasis}>
      {children}
    </AppText>
  );
}
