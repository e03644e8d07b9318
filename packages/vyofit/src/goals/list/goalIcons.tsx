import type { LucideProps } from "lucide-react-native";
import Plus from "lucide-react-native/icons/plus";
import Trash2 from "lucide-react-native/icons/trash-2";

import { content } from "../../shared-core/tokens/FitColors";

export function GoalTrashIcon({ size = 20, color = content.danger.emphasis }: LucideProps) {
  return <Trash2 size={size} color={color} />;
}

export function GoalPlusIcon({ size = 20, color = content.accent.default }: LucideProps) {
  return <Plus size={size} color={color} />;
}
