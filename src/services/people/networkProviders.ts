import { IC_MOBILINK, IC_TELENOR, IC_UFONE, IC_WARID, IC_ZONG } from "@/assets/imageAssets";

/** In the order of a mobile number's second digit, "30" to "34". */
export const NETWORKPROVIDERLIST = [
  { key: "MOBILINK", value: "Jazz", icon: IC_MOBILINK },
  { key: "ZONG", value: "Zong", icon: IC_ZONG },
  { key: "WARID", value: "Warid", icon: IC_WARID },
  { key: "UFONE", value: "Ufone", icon: IC_UFONE },
  { key: "TELENOR", value: "Telenor", icon: IC_TELENOR },
];

export type NetworkProvider = (typeof NETWORKPROVIDERLIST)[number];

/** The network that issued a number given without its leading zero. */
export const networkOf = (localNumber: string) => NETWORKPROVIDERLIST[Number.parseInt(localNumber.charAt(1), 10)];
