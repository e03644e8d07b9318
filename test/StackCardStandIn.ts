import { type ReactNode, useEffect, useEffectEvent } from "react";

interface Props {
  closing: boolean;
  onOpen: () => void;
  onClose: () => void;
  children: ReactNode;
}

/** A stack's card that opens and closes at once, instead of on timers that outlive a test's steps. */
export function Card({ closing, onOpen, onClose, children }: Props) {
  const finish = useEffectEvent((closed: boolean) => (closed ? onClose() : onOpen()));
  useEffect(() => finish(closing), [closing]);
  return children;
}
