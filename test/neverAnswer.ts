import axios, { type AxiosAdapter, AxiosError, CanceledError } from "axios";

import "./sandbox";

const toSandbox = axios.getAdapter(axios.defaults.adapter);

afterEach(() => {
  axios.defaults.adapter = toSandbox;
});

/** Requests whose address contains `match` get no answer, and fail only once they time out or are given up. For clients made from now on. */
export function neverAnswer(match: string) {
  const adapter: AxiosAdapter = (config) => {
    if (!axios.getUri(config).includes(match)) return toSandbox(config);
    const timedOut = new AxiosError(config.timeoutErrorMessage, AxiosError.ECONNABORTED, config);
    return new Promise((_, reject) => {
      if (config.timeout) setTimeout(reject, config.timeout, timedOut);
      config.signal?.addEventListener?.("abort", () => reject(new CanceledError()));
    });
  };
  axios.defaults.adapter = adapter;
}
