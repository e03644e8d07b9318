import { parseArgs } from "node:util";

import { ACCOUNTS } from "./accounts/seed";
import { listen } from "./core/listen";
import { Sandbox } from "./core/sandbox";
import { serveDevServer, serveWebBuild } from "./core/webBuild";
import { loadWorld, saveWorld } from "./savedWorld";

const { values: options } = parseArgs({ options: { keep: { type: "boolean" }, "dev-server": { type: "string" } } });

async function main() {
  const sandbox = new Sandbox(options.keep ? loadWorld() : undefined);
  if (options["dev-server"]) serveDevServer(sandbox, options["dev-server"]);
  else serveWebBuild(sandbox);

  if (options.keep) {
    process.on("exit", () => saveWorld(sandbox.world));
    for (const signal of ["SIGINT", "SIGTERM", "SIGHUP"]) process.on(signal, () => process.exit());
  }

  const { origin } = await listen(sandbox, Number(process.env.PORT ?? 4600));
  console.log(
    `\nHeliva is running.\n\n  With the sandbox's controls  ${origin}/_sandbox/\n  The app alone                ${origin}/`,
  );
  console.log("\nDemo accounts (+92); any other number signs up:\n");
  for (const { phone, about } of Object.values(ACCOUNTS)) console.log(`  ${phone}  ${about}`);
}

void main();
