import type { PersistConfig } from "redux-persist";
import autoMergeLevel2 from "redux-persist/lib/stateReconciler/autoMergeLevel2";

import { rootReducer } from "./rootReducer";

const INITIAL_STATE = rootReducer(undefined, { type: "none" });

/** Whether a value can be read where the initial one is expected. In place of a text or a number, readers take any. */
function fits(value: unknown, initial: unknown): boolean {
  if (!initial || typeof initial !== "object") return true;
  if (!value || typeof value !== "object" || Array.isArray(value) !== Array.isArray(initial)) return false;
  return Object.entries(initial).every(([name, expected]) => fits(Reflect.get(value, name), expected));
}

/** A field that the stored tree lacks, or holds as another kind of value, keeps its initial value. */
export function restoreTree<Tree extends object>(
  stored: Tree,
  original: Tree,
  reduced: Tree,
  config: PersistConfig<Tree>,
) {
  const tree = autoMergeLevel2(stored, original, reduced, config);
  for (const [name, slice] of Object.entries(tree))
    for (const [field, value] of Object.entries(Reflect.get(INITIAL_STATE, name) ?? {}))
      if (!fits(Reflect.get(slice, field), value)) Object.assign(slice, { [field]: value });
  return tree;
}
