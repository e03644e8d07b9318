/*
 * Turns a visit into the two callbacks that navigate to the Feedback route, with the visit's own
 * params passed along.
 */
import { useNavigation } from "@react-navigation/native";

import { NavigateTo } from "@/navigation/NavigationHelpers";
import type { ParamsOf } from "@/navigation/routeParams";

type Visit = Pick<ParamsOf<"Feedback">, "appointment" | "appointmentId" | "appointmentHash" | "docName">;

/** The handlers of a `FeedbackChip`: both open the feedback form. */
export function useFeedbackActions(visit: Visit) {
  const navigation = useNavigation();
  const open = (visited: boolean, edit: boolean) =>
    NavigateTo({ navigation }, "Feedback", { ...visit, visited, from: true, edit });

  // Editing passes `visited` as true, since the chip offers it only for a visit whose status is
  // "Visited".
  return { onPress: (visited: boolean) => open(visited, false), onEdit: () => open(true, true) };
}
