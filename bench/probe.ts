import type { Page } from "@playwright/test";

import type { App } from "../e2e/support/App";
import { test } from "../e2e/support/fixtures";

/** Adds a row to the table. A missed figure is reported, not failed. */
export function record(measure: string, figure: { value: number; limit?: number; unit: string; detail?: string }) {
  const { value, limit, unit, detail = "" } = figure;
  const row = {
    measured: `${Number(value.toFixed(2))} ${unit}`,
    ...(limit !== undefined && { reach: `${limit} ${unit}`, met: value <= limit }),
    detail,
  };
  test.info().annotations.push({ type: measure, description: JSON.stringify(row) });
}

export const percentile = (values: number[], share: number) =>
  values.toSorted((a, b) => a - b)[Math.ceil(values.length * share) - 1] ?? NaN;

export const median = (values: number[]) => percentile(values, 0.5);

/** The browser's own instruments. */
export async function probe(page: Page) {
  const session = await page.context().newCDPSession(page);
  await session.send("Performance.enable");

  async function metric(wanted: string) {
    const { metrics } = await session.send("Performance.getMetrics");
    return metrics.find(({ name }) => name === wanted)?.value ?? NaN;
  }

  return {
    slowCpu: (rate = 4) => session.send("Emulation.setCPUThrottlingRate", { rate }),
    scriptMs: async () => 1000 * (await metric("ScriptDuration")),
    async heapMb() {
      await session.send("HeapProfiler.collectGarbage");
      return (await metric("JSHeapUsedSize")) / 1e6;
    },
  };
}

/** Lets a screen finish loading and moving, as a person would before the next press. */
export async function rest(app: App, ms = 600) {
  await app.settled();
  await app.page.waitForTimeout(ms);
}
