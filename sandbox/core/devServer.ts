import type { Server } from "node:http";
import { connect } from "node:net";
import { pipeline } from "node:stream";

import type { Sandbox } from "./sandbox";

/** Passes pages and scripts through from the development server, so that the app and its API share an origin. */
export function serveDevServer({ app }: Sandbox, devOrigin: string) {
  app.get("*", async ({ req }) => {
    const { pathname, search } = new URL(req.url);
    const { body, status, headers } = await fetch(devOrigin + pathname + search, {
      headers: { accept: req.header("accept") ?? "*/*" },
    });
    return new Response(body, { status, headers: { "content-type": headers.get("content-type") ?? "text/plain" } });
  });
}

/** Passes the hot-reload sockets through as well. */
export function forwardSockets(server: Server, devOrigin: string) {
  const { hostname, port } = new URL(devOrigin);
  server.on("upgrade", (request, browser) => {
    const headers = Object.entries(request.headers).map(([name, value]) => `${name}: ${String(value)}`);
    const devServer = connect(Number(port), hostname);
    devServer.write([`GET ${request.url} HTTP/1.1`, ...headers, "", ""].join("\r\n"));
    pipeline(browser, devServer, browser, () => undefined);
  });
}
