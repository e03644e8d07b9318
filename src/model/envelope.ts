export interface Reply {
  status?: boolean;
  /** Text for the user, mostly on failure. */
  message?: string;
}

export interface ApiResponseEnvelope<Data> extends Reply {
  data?: Data;
}

/** The older sign-in and profile endpoints put their payload under `response`. */
export interface LegacyEnvelope<Payload> extends Reply {
  response: Payload;
}
