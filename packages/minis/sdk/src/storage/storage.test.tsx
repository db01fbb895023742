import type { TovoActions } from "@app/minis-platform";
import { filePart } from "@/platform/imagePicker";
import { renderMini } from "@/testing/renderMini";
import { useAsyncStorage, useGenerateUserToken, useImageUpload, useUserMetafields } from "./index";

jest.mock("@/platform/imagePicker");
jest.mock("@/core/lib/sleep", () => ({ sleep: jest.fn(async () => undefined) }));
jest.mocked(filePart).mockResolvedValue(new Blob(["photo"]));

/** Draws a component that calls the hook, and gives what the hook gave. */
async function renderInMini<Result>(useIt: () => Result, options?: Parameters<typeof renderMini>[1]) {
  let result: Result | undefined;
  function Caller() {
    result = useIt();
    return null;
  }
  return { ...(await renderMini(<Caller />, options)), hook: result as Result };
}

test("an app that can't store says so", async () => {
  const error = { message: "Key cannot be an empty string" };
  const { hook } = await renderInMini(useAsyncStorage, {
    actions: { setPersistedItem: async () => ({ ok: false, error }) },
  });
  await expect(hook.setItem({ key: "", value: "x" })).rejects.toBe(error);
});

test("values kept with the account are asked for each time", async () => {
  const userMetafields = [{ key: "size", value: "M" }];
  const { hook, requests } = await renderInMini(useUserMetafields, {
    network: { UserMetafields: { userMetafields } },
  });
  expect(await hook.getUserMetafield("size")).toEqual({ key: "size", value: "M" });
  expect(await hook.getUserMetafield("colour")).toBeNull();
  expect(requests).toHaveLength(2);
});

const refusal = (code: string) => ({ userErrors: [{ code, message: "No such value" }] });

test.each([
  ["refused", refusal("DEFINITION_NOT_FOUND"), "setUserMetafield(): DEFINITION_NOT_FOUND: No such value"],
  ["unanswered", null, "setUserMetafield(): Unknown Error"],
])("a value that was %s isn't saved", async (_case, userMetafieldsSet, message) => {
  const network = {
    SetUserMetafield: { userMetafieldsSet },
    DeleteUserMetafield: { userMetafieldsDelete: { userErrors: [] } },
  };
  const { hook } = await renderInMini(useUserMetafields, { network });
  await expect(hook.setUserMetafield("size", "M")).rejects.toThrow(`useUserMetafields ${message}`);
  await hook.deleteUserMetafield("size");
});

test("a token counts only with its end and its user's state", async () => {
  const token = { token: "t", expiresAt: "2030-01-01", userState: "GUEST", userErrors: [] };
  const network = { generateToken: { userTokenGenerate: token } };
  const { hook } = await renderInMini(useGenerateUserToken, { network });
  expect(await hook.generateToken()).toEqual({ token: "t", expiresAt: "2030-01-01", userState: "GUEST" });
  network.generateToken = { userTokenGenerate: { ...token, expiresAt: "" } };
  await expect(hook.generateToken()).rejects.toThrow("Failed to generate token");
});

const image = { uri: "file:///photo.jpg", mimeType: "image/jpeg", fileSize: 9 };
const target = {
  url: "http://localhost/upload",
  resourceUrl: "r",
  parameters: [{ name: "key", value: "k" }],
};
const done = { id: "1", fileStatus: "READY", image: { url: "https://cdn.example/1" } };

/** The app's part in an upload that is ready when it is asked for the third time. */
function uploading(changes: Partial<TovoActions> = {}): Partial<TovoActions> {
  let asked = 0;
  return {
    createImageUploadLink: async () => ({ ok: true, data: { targets: [target] } }),
    completeImageUpload: async () => {
      asked += 1;
      return { ok: true, data: { files: [asked < 3 ? { id: "1", fileStatus: "UPLOADED" } : done] } };
    },
    ...changes,
  };
}

test("an uploaded picture has its address once the server is done with it", async () => {
  const { hook, requests, calls } = await renderInMini(useImageUpload, {
    actions: uploading(),
    network: { "/upload": {} },
  });
  expect(await hook.uploadImage([image])).toEqual([
    { id: "1", imageUrl: "https://cdn.example/1", resourceUrl: "r" },
  ]);
  expect(requests.map(({ url }) => url)).toEqual([target.url]);
  expect(calls.filter(({ action }) => action === "completeImageUpload")).toHaveLength(3);
});

const refused = (text: string) => async () => ({ ok: true, data: { error: text } }) as never;

test.each<[string, Partial<TovoActions>, Record<string, unknown>]>([
  ["Too large", { createImageUploadLink: refused("Too large") }, {}],
  [
    "There is no place to upload the image to",
    { createImageUploadLink: async () => ({ ok: true, data: { targets: [] } }) },
    {},
  ],
  ["Failed to upload image", {}, { "/upload": new Response("Expired", { status: 403 }) }],
  [
    "No such file",
    { completeImageUpload: async () => ({ ok: false, error: { message: "No such file" } }) },
    { "/upload": {} },
  ],
  [
    "Image upload completion timed out",
    { completeImageUpload: async () => ({ ok: true, data: { files: [] } }) },
    { "/upload": {} },
  ],
])("an upload fails with: %s", async (message, changes, network) => {
  jest.spyOn(console, "log").mockImplementation();
  const { hook } = await renderInMini(useImageUpload, { actions: uploading(changes), network });
  await expect(hook.uploadImage([image])).rejects.toThrow(message);
});
