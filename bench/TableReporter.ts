/*
 * Collects the annotations of every finished test as rows keyed by their type, and prints one
 * table when the run ends. A repeated type replaces the earlier row.
 */
import type { Reporter, TestCase, TestResult } from "@playwright/test/reporter";

/** Prints the figures that the measurements attach to themselves. */
export default class TableReporter implements Reporter {
  private readonly rows: Record<string, unknown> = {};

  onTestEnd(_test: TestCase, { annotations, error }: TestResult) {
    for (const { type, description = "{}" } of annotations) this.rows[type] = JSON.parse(description);
    if (error) console.error(error.stack);
  }

  onEnd() {
    console.table(this.rows);
  }
}
