import axios, { AxiosError, type AxiosAdapter } from "axios";

import { seededAccount, type AccountName } from "@sandbox/accounts/seed";
import { openSession } from "@sandbox/auth/routes";
import { DROP_HEADER } from "@sandbox/core/faults";
import { Sandbox } from "@sandbox/core/sandbox";

/** Importing this connects the app's HTTP client to a back end that is seeded afresh for each test. */
export const sandbox = new Sandbox();

/** The user record of a new session, with its token. */
export const sessionOf = (name: AccountName) => openSession(seededAccount(sandbox.world.accounts, name));

const toSandbox: AxiosAdapter = async (config) => {
  const { method, data: body } = config;
  if (body instanceof FormData) config.headers.delete("content-type");
  const headers = Object.entries(config.headers.toJSON(true));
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

beforeEach(() => sandbox.reset());
afterEach(() => expect(sandbox.problems.splice(0)).toEqual([]));
