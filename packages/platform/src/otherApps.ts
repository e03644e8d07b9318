import { requireNativeModule } from "expo";

interface OtherApps {
  /** Hands an address to `app`, or to whichever app the phone chooses. Fails when there is none. */
  open(action: string, address: string, app: string | null): Promise<void>;
  /** Opens the app that an "intent:" address names. Fails when there is none. */
  openIntent(address: string): Promise<void>;
}

/** Our own (modules/call-services), for what React Native's links cannot ask for. */
export const otherApps = requireNativeModule<OtherApps>("OtherApps");
