/*
 * Runs the simulated back end as one object: a Hono app, the world its handlers change, and the
 * requests, faults and problems of the run. A request passes the redirect middleware and the
 * matching route, then `answer` records it, lets a fault take its place, and otherwise calls the
 * handler. Handlers return plain data or a Response, or throw a Rejection. The routes read the
 * state from the instance at each request, so `reset` can replace it without building them again.
 */
import { Hono } from "hono";

import { revealRedirects } from "../device/revealRedirects";
import { FEATURES } from "../features";
import { createWorld, type World } from "../world";
import type { Api, Handler } from "./api";
import { Call } from "./call";
import { applyFault, readFault, type Fault } from "./faults";
import { receive, type ReceivedRequest } from "./receivedRequest";
import { Rejection } from "./refusals";

const LOG_LIMIT = 2000;
/**
 * These paths skip both the log and the faults. A fault that matched any address would otherwise
 * also catch the call that removes it.
 */
const isControlOrPicture = (url: string) => /^\/(_sandbox|media)\b/.test(url);

/** The app sends doubled and trailing slashes, which the real back end ignores. */
const routePath = (request: Request) => new URL(request.url).pathname.replace(/\/{2,}/g, "/").replace(/(.)\/$/, "$1");

/** The stand-in back end. It knows nothing of sockets, so tests can also call it directly. */
export class Sandbox {
  requests: ReceivedRequest[] = [];
  faults: Fault[] = [];
  /** Unknown endpoints and crashed handlers. A test that causes one fails. */
  problems: string[] = [];
  readonly app = new Hono({ getPath: routePath });

  constructor(public world: World = createWorld()) {
    const on = (method: string) => (path: string, handler: Handler) => {
      this.app.on(method, `/${path}`, ({ req }) => this.answer(req.raw, req.param(), handler));
    };
    const api: Api = { get: on("GET"), post: on("POST"), put: on("PUT"), delete: on("DELETE") };

    this.app.use(revealRedirects);
    this.addControls(api);
    for (const addRoutes of FEATURES) addRoutes(api);
    // Hono tries routes in the order they were added, so this one must stay last: it gets the
    // `/api/` paths that no feature has answered.
    this.app.all("/api/*", ({ req }) => this.report(404, `Unknown endpoint: ${req.method} ${req.path}`));
  }

  /**
   * Leaves `problems` as it is, so an earlier problem still counts after a reset.
   */
  reset() {
    this.world = createWorld();
    this.requests = [];
    this.faults = [];
  }

  /** The requests received whose address contains this text. */
  requestsTo(match: string) {
    return this.requests.filter(({ url }) => url.includes(match));
  }

  private addControls(api: Api) {
    const done =
      (change: (call: Call) => unknown): Handler =>
      (call) => {
        change(call);
        return { status: true };
      };
    api.get("_sandbox/requests", () => this.requests);
    api.get("_sandbox/outbox", () => this.world.outbox);
    api.get("_sandbox/faults", () => this.faults);
    api.post(
      "_sandbox/faults",
      done((call) => this.faults.push(readFault(call))),
    );
    api.delete(
      "_sandbox/faults",
      done(() => (this.faults = [])),
    );
    api.post(
      "_sandbox/reset",
      done(() => this.reset()),
    );
  }

  private async answer(request: Request, pathParams: Record<string, string>, handler: Handler) {
    const received = await receive(request);
    if (!isControlOrPicture(received.url)) {
      // With the limit at 2000, slice(-1999) keeps the newest 1999 entries and the new one makes
      // 2000.
      this.requests = [...this.requests.slice(1 - LOG_LIMIT), received];
      const faulty = await applyFault(this.faults, received);
      if (faulty) return faulty;
    }
    try {
      const reply = await handler(new Call(this.world, request.url, received, pathParams));
      return reply instanceof Response ? reply : Response.json(reply);
    } catch (error) {
      // A refusal is an expected answer and stays out of `problems`; any other error is reported
      // as a crash.
      if (error instanceof Rejection) return Response.json(error.body, { status: error.httpStatus });
      return this.report(500, `${received.url} crashed: ${error instanceof Error ? error.stack : String(error)}`);
    }
  }

  private report(status: number, message: string) {
    this.problems.push(message);
    return Response.json({ status: false, message }, { status });
  }
}
