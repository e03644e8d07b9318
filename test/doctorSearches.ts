import type { Sandbox } from "@sandbox/core/sandbox";

/** The queries of the doctor searches received so far. Of a repeated key the last counts, as on the server. */
export const doctorSearches = (sandbox: Sandbox) =>
  sandbox.requestsTo("search_doctors").map(({ url }) => Object.fromEntries(new URLSearchParams(url.split("?")[1])));

export const lastDoctorSearch = (sandbox: Sandbox) => doctorSearches(sandbox).at(-1);
