import { useSyncExternalStore } from "react";

import { createEmitter } from "@platform/emitter";

let count = 0;
const changes = createEmitter<void>();

function changeBy(difference: number) {
  count += difference;
  changes.emit();
}

/** For uploads that go on after their screen has been left, and that a sign-out would end. */
export async function countAsUnderWay<Result>(upload: Promise<Result>) {
  changeBy(1);
  try {
    return await upload;
  } finally {
    changeBy(-1);
  }
}

export const useIsUploading = () => useSyncExternalStore(changes.subscribe, () => count > 0);
