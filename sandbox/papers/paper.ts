/** A one-page document (a receipt, a prescription, a lab report) that can be drawn as PDF or PNG. */
export interface Paper {
  title: string;
  rows: [label: string, value: string][];
}
