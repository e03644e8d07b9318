/*
 * Starts the sandbox server from the command line, in front of either a running dev server or the
 * web build. With --keep it loads the saved world first and writes it back when the process ends.
 */
import { parseArgs } from "node:util";

import { ACCOUNTS } from "./accounts/seed";
import { forwardSockets, serveDevServer } from "./core/devServer";
import { listen } from "./core/listen";
import { Sandbox } from "./core/sandbox";
import { serveWebBuild } from "./core/webBuild";
import { loadWorld, saveWorld } from "./savedWorld";

const { values: options } = parseArgs({ options: { keep: { type: "boolean" }, "dev-server": { type: "string" } } });

async function main() {
  const sandbox = new Sandbox(options.keep ? loadWorld() : undefined);
  const devOrigin = options["dev-server"];
  if (devOrigin) serveDevServer(sandbox, devOrigin);
  else serveWebBuild(sandbox);

  // A signal's default action would end the process without an "exit" event, so each handler calls
  // process.exit, which fires it and thereby saves the world.
  if (options.keep) {
    process.on("exit", () => saveWorld(sandbox.world));
    for (const signal of ["SIGINT", "SIGTERM", "SIGHUP"]) process.on(signal, () => process.exit());
  }

  const { origin, server } = await listen(sandbox, Number(process.env.PORT ?? 4600));
  if (devOrigin) forwardSockets(server, devOrigin);

  console.log(
    `\nHeliva is running.\n\n  With the sandbox's controls  ${origin}/_sandbox/\n  The app alone                ${origin}/`,
  );
  console.log("\nDemo accounts (+92); any other number signs up:\n");
  for (const { phone, about } of Object.values(ACCOUNTS)) console.log(`  ${phone}  ${about}`);
}

void main();
