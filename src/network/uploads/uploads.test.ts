/*
 * Takes a photo upload through its three requests: asking the server for a place, posting a form
 * to storage, and telling the server that the photo is there. The answers in `done` let all three
 * succeed, and each failing case replaces one of them. `uploadPhoto` resolves either way, with
 * `files` or with `error`, so the failures are read from the result and not caught.
 */
import { buildApolloClient } from "@/network/client/buildApolloClient";
import { appBootPriorityLink } from "@/network/links/appBootPriorityLink";
import { upgradeRequiredLink } from "@/network/links/upgradeRequiredLink";
import { fakeNetwork } from "@/testing/fakeNetwork";
import { uploadPhoto } from "./stagedUploads";

jest.mock("@/platform/imagePicker", () => ({ filePart: async () => new Blob(["picture"]) }));

appBootPriorityLink.ungateImmediately();
const client = buildApolloClient({ upgradeRequiredLink });
const photo = { path: "file:///a.jpg", mime: "image/jpeg", size: 7, width: 700, height: 700 };
const target = {
  url: "https://storage.example/place",
  resourceUrl: "https://storage.example/place/1",
  parameters: [
    { name: "policy", value: "p" },
    { name: "signature", value: "s" },
  ],
};
const file = { __typename: "UserImage", id: "9", fileStatus: "PROCESSING", image: null };
/**
 * GraphQL answers are keyed by operation name, the storage answer by its path. A 204 has to be
 * built with a null body, because `Response` throws when that status is given even an empty
 * string.
 */
const done = {
  StagedUploadsCreate: { stagedUploadsCreate: { stagedTargets: [target], userErrors: [] } },
  "/place": new Response(null, { status: 204 }),
  StagedUploadsComplete: { stagedUploadsComplete: { files: [file], userErrors: [] } },
};

test("a photo goes to its place as the last part of a form, and then the server hears of it", async () => {
  const requests = fakeNetwork(done);
  const send = jest.spyOn(globalThis, "fetch");
  expect(await uploadPhoto(client, photo)).toMatchObject({ files: [{ id: "9" }] });

  expect(requests.map(({ name }) => name)).toEqual([
    "StagedUploadsCreate",
    "/place",
    "StagedUploadsComplete",
  ]);
  expect(requests[0]?.sent).toEqual({
    input: [{ fileSize: 7, mimeType: "image/jpeg", resource: "IMAGE" }],
  });
  expect(requests[2]?.sent).toEqual({ input: [{ resource: "IMAGE", resourceUrl: target.resourceUrl }] });
  // With `body` taken out, the options must be exactly the method. A content type set by hand
  // would fail here, and would also lack the boundary that `fetch` adds for a form. The two
  // defaults let a missing call fail at the expectation instead of while destructuring.
  const [, { body, ...options } = {}] = send.mock.calls.find(([url]) => url === target.url) ?? [];
  expect(options).toEqual({ method: "POST" });
  expect([...(body as FormData).keys()]).toEqual(["policy", "signature", "file"]);
});

/**
 * With an empty list of errors, the missing targets alone must lead to an error.
 */
const refused = (userErrors: object[]) => ({ stagedTargets: null, files: null, userErrors });

test.each([
  [
    "the server has no place",
    { StagedUploadsCreate: { stagedUploadsCreate: refused([]) } },
    /staged targets/,
  ],
  [
    "it refuses",
    { StagedUploadsCreate: { stagedUploadsCreate: refused([{ message: "Too large" }]) } },
    /Too large/,
  ],
  ["the storage answers otherwise", { "/place": new Response("", { status: 201 }) }, /Status: 201$/],
  ["the storage can't be reached", { "/place": new TypeError("offline") }, /^Error uploading file$/],
  ["the photo hasn't come", { StagedUploadsComplete: new Error("Not there") }, /Not there/],
])("when %s, an error says so", async (_, answers, message) => {
  // The later spread wins, so steps before the replaced answer still succeed.
  fakeNetwork({ ...done, ...answers });
  expect(await uploadPhoto(client, photo)).toEqual({
    error: expect.objectContaining({ message: expect.stringMatching(message) }),
  });
});
