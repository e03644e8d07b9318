/** Thrown by a handler to end its request with this answer. */
export class Rejection extends Error {
  constructor(
    readonly httpStatus: number,
    readonly body: object,
  ) {
    super("The request was rejected");
  }
}

/** The back end's usual "no": HTTP 200 with `status` false. */
export function refuse(message: string, details?: object): never {
  throw new Rejection(200, { status: false, message, ...details });
}

export function fail(httpStatus: number, message: string): never {
  throw new Rejection(httpStatus, { status: false, message });
}
