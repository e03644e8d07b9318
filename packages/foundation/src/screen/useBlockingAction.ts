import { type NavigationProp, type ParamListBase, useNavigation } from "@react-navigation/native";

import { useAction } from "../loading/useAction";
import type { OutcomeHandlers } from "../loading/useRequestGuard";
import { blockBack } from "./useBlockBackWhile";

/** `useAction` for a change whose outcome the user must learn: back is ignored until the handlers run, which may go back. */
export function useBlockingAction<Args extends unknown[], Result>(
  action: (...args: Args) => Promise<Result>,
  handlers?: OutcomeHandlers<Result>,
) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();

  return useAction((...args: Args) => action(...args).finally(blockBack(navigation)), handlers);
}
