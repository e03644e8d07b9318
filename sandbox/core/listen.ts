import { once } from "node:events";
import { createServer } from "node:http";

import { getRequestListener } from "@hono/node-server";
import { RESPONSE_ALREADY_SENT } from "@hono/node-server/utils/response";

import { DROP_HEADER } from "./faults";
import type { Sandbox } from "./sandbox";

/** Serves a sandbox on loopback. Port 0 takes any free one. */
export async function listen(sandbox: Sandbox, port: number) {
  const server = createServer(
    getRequestListener(
      async (request, bindings) => {
        const response = await sandbox.app.fetch(request, bindings);
        if (!response.headers.has(DROP_HEADER)) return response;
        // Cut off mid-answer: a browser silently repeats a request whose connection closes before the first byte.
        bindings.incoming.socket.end("HTTP/1.1 200 OK\r\nContent-Length: 100\r\n\r\n{");
        return RESPONSE_ALREADY_SENT;
      },
      { overrideGlobalObjects: false },
    ),
  );
  await once(server.listen(port, "127.0.0.1"), "listening");
  const address = server.address();

  return {
    server,
    origin: `http://127.0.0.1:${typeof address === "object" ? address?.port : port}`,
    close() {
      server.close();
      server.closeAllConnections();
    },
  };
}
