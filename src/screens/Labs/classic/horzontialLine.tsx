import { Divider } from "@/components/layout/Divider";
import { ClassicColors } from "@/components/tokens/ClassicColors";

/** The rule between the blocks of the classic booking screen. */
export const horzontialLine = () => <Divider color={ClassicColors.BORDER_COLOR200} thickness={0.5} />;
