import { sandbox } from "@test/sandbox";

test.each([
  "/media/portraits/female-41.svg",
  "/media/hospitals/0.svg",
  "/media/logos/lab-2.svg",
  "/media/banners/1.svg",
  "/media/icons/jazz-cash.svg",
  "/media/icons/cosmetic-surgeon.svg",
  "/speciality/instant_call_icon.png",
])("serves a drawing at %s", async (path) => {
  const reply = await sandbox.app.request(path);

  expect(reply.headers.get("content-type")).toBe("image/svg+xml");
  expect(await reply.text()).toMatch(/^<svg /);
});

test.each(["/media/portraits/3.svg", "/media/icons/unknown.svg", "/media/icons/..%2Flogo.svg"])(
  "has nothing at %s",
  async (path) => {
    expect((await sandbox.app.request(path)).status).toBe(404);
  },
);
