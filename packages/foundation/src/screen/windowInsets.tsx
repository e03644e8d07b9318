import { type ComponentType, createContext, use } from "react";
import { type EdgeInsets, SafeAreaInsetsContext } from "react-native-safe-area-context";

/** A screen hands its content only the insets that it has not used up, and keeps the whole ones here. */
export const WindowInsetsContext = createContext<EdgeInsets | null>(null);

/** The system bars, for a layer that covers the whole window from inside a screen. */
export function useWindowInsets() {
  const nearest = use(SafeAreaInsetsContext);
  return use(WindowInsetsContext) ?? nearest;
}

/** Keeps a full-screen modal clear of the system bars, wherever it is mounted. */
export function withInsets<Props extends object>(Modal: ComponentType<Props>) {
  return function ModalWithInsets(props: Props) {
    return (
      <SafeAreaInsetsContext value={useWindowInsets()}>
        <Modal {...props} />
      </SafeAreaInsetsContext>
    );
  };
}
