import { AnimatedSwitch } from "@/components/animations/AnimatedSwitch";
import { ClassicColors } from "@/components/tokens/ClassicColors";

type Props = { label: string; switchOn: boolean; disabled?: boolean; onToggleSwitch: () => void };

/** The switch in the colours of the classic screens. */
export function Toggle({ label, switchOn, disabled, onToggleSwitch }: Props) {
  return (
    <AnimatedSwitch
      label={label}
      value={switchOn}
      disabled={disabled}
      onChange={() => onToggleSwitch()}
      activeColor={ClassicColors.app_orange}
      inactiveColor={ClassicColors.toggle_off_color}
    />
  );
}
