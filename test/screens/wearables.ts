/*
 * Lists cases that all enter by the DurAdez route and pick a nested screen through their params.
 * The variant tells them apart, since route and account are the same throughout.
 */
import type { FitParams } from "@vyofit/shared-core/navigation/fitParams";

import type { ScreenCase } from "./screenCase";

/**
 * The outer call fixes the nested params and the returned function hands them over when a case is
 * opened. The const assertion keeps the screen name a literal type instead of a plain string.
 */
const brandSelection = (params: FitParams["BrandSelection"]) => () =>
  ({ screen: "BrandSelection", params, initial: false }) as const;

export const wearableScreens: ScreenCase[] = [
  {
    route: "DurAdez",
    as: "regular",
    variant: "BrandSelection",
    params: brandSelection(undefined),
    shows: "Nimbus Ring",
    loads: ["v1/providers"],
  },
  {
    route: "DurAdez",
    as: "regular",
    variant: "BrandSelection, cards",
    params: brandSelection({ title: "Manage Health Cards", isHealthCardMode: true }),
    shows: "Remove",
    loads: ["v1/health-cards"],
  },
  {
    route: "DurAdez",
    as: "regular",
    variant: "BrandSelection, metrics",
    params: brandSelection({ title: "Activity Metrics", isMetricMode: true }),
    shows: "Remove",
    loads: ["v1/activity-metrics"],
  },
  {
    route: "DurAdez",
    as: "regular",
    variant: "ConnectDevice",
    params: () => ({ screen: "ConnectDevice", initial: false }),
    shows: "Pair Now",
  },
  {
    route: "DurAdez",
    as: "regular",
    variant: "BrandIntegrationWebView",
    // The origin is known only to the caller, so the address is built when the function runs.
    params: (_, origin) => ({
      screen: "BrandIntegrationWebView",
      params: { url: `${origin}/brand-link/declined`, brandName: "Kestrel" },
      initial: false,
    }),
    shows: "Brand Integration",
  },
  {
    route: "DurAdez",
    as: "regular",
    variant: "ManageWearables",
    params: () => ({ screen: "ManageWearables", initial: false }),
    shows: "Stridewell",
    loads: ["v1/wearables"],
  },
  {
    route: "DurAdez",
    as: "regular",
    variant: "DeepLink",
    // The connect-device path is expected to show the same text as the ManageWearables case.
    params: () => ({ screen: "DeepLink", params: { path: "connect-device" }, initial: false }),
    shows: "Stridewell",
    loads: ["v1/auth/user"],
  },
];
