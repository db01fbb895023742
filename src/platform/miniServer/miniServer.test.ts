import { Platform } from "react-native";
import { forgetUser } from "@/network/session/forgetUser";
import { forgetMiniPages, serveMini } from ".";

jest.mock("expo", () => ({
  ...jest.requireActual("expo"),
  requireOptionalNativeModule: () => ({
    start: async () => undefined,
    stop: async () => undefined,
    forgetPages: async () => undefined,
  }),
}));

const open = async (name: string) =>
  (await serveMini({ name, policy: "", devices: "", content: { devServerUrl: "http://localhost:5173/" } }))
    .url;

test("what a mini's page stores is found by that mini alone, until somebody else uses the phone", async () => {
  jest.replaceProperty(Platform, "OS", "android");
  const quiz = await open("quiz");
  const place = await open("place");
  expect(await open("quiz")).toBe(quiz);
  await forgetMiniPages();
  const addresses = [quiz, place, await open("place"), await open("quiz")];
  // Cookies don't tell ports apart.
  expect(new Set(addresses.map((url) => new URL(url).hostname)).size).toBe(4);
});

test("nor is it found after its user's account was deleted", async () => {
  jest.replaceProperty(Platform, "OS", "android");
  const former = [await open("quiz"), await open("place")];
  await forgetUser();
  await forgetMiniPages();
  expect(former).not.toContain(await open("diary"));
});
