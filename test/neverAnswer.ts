import axios, { type AxiosAdapter, AxiosError } from "axios";

import "./sandbox";

const toSandbox = axios.getAdapter(axios.defaults.adapter);

afterEach(() => {
  axios.defaults.adapter = toSandbox;
});

/** Requests whose address contains `match` get no answer, and fail only if they have a time-out. For clients made from now on. */
export function neverAnswer(match: string) {
  const adapter: AxiosAdapter = (config) => {
    if (!axios.getUri(config).includes(match)) return toSandbox(config);
    const timedOut = new AxiosError(config.timeoutErrorMessage, AxiosError.ECONNABORTED, config);
    return new Promise((_, reject) => config.timeout && setTimeout(reject, config.timeout, timedOut));
  };
  axios.defaults.adapter = adapter;
}
