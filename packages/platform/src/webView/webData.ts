import { requireNativeModule } from "expo";

interface WebData {
  /** Forgets what sites keep on the phone, and with it who has signed in to them. */
  clear(): Promise<void>;
}

/** Our own (modules/web-data). All web views share this, and requests send its cookies, too. */
export const webData = requireNativeModule<WebData>("WebData");
