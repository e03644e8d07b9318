import axios from "axios";

import { sandboxOrigin } from "../settings/sandboxOrigin";

/** Calls the sandbox's stand-in for an outside service. */
export async function askSandbox<Reply>(path: string, body: object) {
  const { data } = await axios.post<Reply>(`${sandboxOrigin}_sandbox/${path}`, body);
  return data;
}
