import axios, { AxiosError, type AxiosAdapter } from "axios";

import { seededAccount, type AccountName } from "@sandbox/accounts/seed";
import { openSession } from "@sandbox/auth/routes";
import { DROP_HEADER } from "@sandbox/core/faults";
import { Sandbox } from "@sandbox/core/sandbox";

/** Importing this connects the app's HTTP client to a back end that is seeded afresh for each test. */
export const sandbox = new Sandbox();

/** The user record of a new session, with its token. */
export const sessionOf = (name: AccountName) => openSession(seededAccount(sandbox.world.accounts, name));

let unanswered = 0;
const answer = sandbox.app.request;

sandbox.app.request = async (address, ...rest) => {
  const isSlow = sandbox.faults.some(
    ({ mode, match }) => mode === "delay" && typeof address === "string" && address.includes(match),
  );
  if (isSlow) return answer(address, ...rest);
  unanswered += 1;
  try {
    return await answer(address, ...rest);
  } finally {
    unanswered -= 1;
  }
};

/** Whether a reply is being worked out. One that a test delays or holds back does not count. */
export const isAnswering = () => unanswered > 0;

const toSandbox: AxiosAdapter = async (config) => {
  const { method, data: body } = config;
  if (body instanceof FormData) config.headers.delete("content-type");
  const headers = Object.entries(config.headers.toJSON(true));
  config.onUploadProgress?.({ loaded: 1, total: 1, bytes: 1, lengthComputable: true });
  const reply = await sandbox.app.request(axios.getUri(config), { method: method?.toUpperCase(), headers, body });
  if (reply.headers.has(DROP_HEADER)) throw new AxiosError("Network Error", AxiosError.ERR_NETWORK, config);

  const response = {
    config,
    data: await reply.text(),
    status: reply.status,
    statusText: "",
    headers: Object.fromEntries(reply.headers),
  };
  if (reply.ok) return response;
  throw new AxiosError(`Request failed with status code ${reply.status}`, undefined, config, undefined, response);
};

axios.defaults.adapter = toSandbox;
// The stand-ins for outside services ask with `fetch`.
globalThis.fetch = async (address, options) => sandbox.app.request(address, options);

beforeEach(() => sandbox.reset());
afterEach(() => expect(sandbox.problems.splice(0)).toEqual([]));
