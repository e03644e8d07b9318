import type { App } from "./App";

/** The gateway's page inside the payment screen. */
export const gateway = (app: App) => app.page.frameLocator('iframe[title="Payment page"]');

export const payAtGateway = (app: App) =>
  gateway(app)
    .getByRole("button", { name: /^Pay Rs/ })
    .click();
