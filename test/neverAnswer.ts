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

/** The connection goes while the next such request is still being sent. */
export function cutOff(match: string) {
  axios.defaults.adapter = async (config) => {
    if (!axios.getUri(config).includes(match)) return toSandbox(config);
    axios.defaults.adapter = toSandbox;
    throw new AxiosError("Network Error", AxiosError.ERR_NETWORK, config);
  };
}

/** Such a request arrives whole, and the server works on it for a while, whether or not the phone still waits. */
export function answerLate(match: string, delayMs: number) {
  const adapter: AxiosAdapter = (config) => {
    if (!axios.getUri(config).includes(match)) return toSandbox(config);
    config.onUploadProgress?.({ loaded: 1, total: 1, bytes: 1, lengthComputable: true });
    return new Promise((resolve, reject) => {
      setTimeout(() => void toSandbox(config).then(resolve, reject), delayMs);
      config.signal?.addEventListener?.("abort", () => reject(new CanceledError()));
    });
  };
  axios.defaults.adapter = adapter;
}
