import { keyValueStore } from "@/platform/keyValueStore";
import { getInstallDeviceId } from ".";

test("a phone that can keep nothing still has one id for this run", async () => {
  jest.spyOn(keyValueStore, "setItem").mockRejectedValue(new Error("full"));
  const id = await getInstallDeviceId();
  expect(id).toMatch(/^[\w-]{36}$/);
  expect(await getInstallDeviceId()).toBe(id);
});
