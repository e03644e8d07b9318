import type { App } from "./App";

export async function openFromDrawer(app: App, row: string) {
  await app.button("Menu").click();
  await app.press(row);
}
