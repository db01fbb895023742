import { screen, userEvent, waitFor } from "@testing-library/react-native";
import { copyPhoto, pickPhoto } from "@/platform/imagePicker";
import { renderMini } from "@/testing/renderMini";
import { App } from "./App";
import { extractSearchQueries } from "./analysis/readAnswer";

jest.mock("@/platform/imagePicker");
jest.mock("@/platform/imageColors", () => ({ mainColorOf: async () => "#335577" }));
jest.mock("@/core/lib/sleep", () => ({ sleep: jest.fn(async () => undefined) }));
jest.spyOn(console, "log").mockImplementation();

const photo = { path: "file:///photo.jpg", mime: "image/jpeg", size: 9, width: 3, height: 3, data: "AAAA" };
const job = { request_id: "7", status_url: "https://fal/7/status", response_url: "https://fal/7" };
const textOf = (...queries: string[]) =>
  `It is [SEG]. {"queries": {${queries.map((query, index) => `"query${index + 1}": "${query}"`).join(", ")}}}`;
const UNIDENTIFIED = "unidentified product";

/** `found` has the ids of the products that each search finds, or its failure. */
async function openMini({
  output = textOf("red shoe", "shoe", "boot", "sneaker", "slipper", "") as string | Response,
  found = {} as Record<string, string[] | Error>,
  stored = {} as Record<string, string>,
} = {}) {
  const items = new Map(Object.entries(stored));
  const succeed = <Data,>(data: Data) => ({ ok: true, data }) as const;
  const mini = await renderMini(<App />, {
    permissions: ["CAMERA", "GALLERY"],
    actions: {
      getInternalPersistedItem: async () => succeed("granted"),
      getPersistedItem: async ({ key }) => succeed(items.get(key) ?? null),
      setPersistedItem: async ({ key, value }) => succeed(items.set(key, value) && null),
      removePersistedItem: async ({ key }) => succeed(items.delete(key) && null),
      getAllPersistedKeys: async () => succeed([...items.keys()]),
      createImageUploadLink: async () =>
        succeed({ targets: [{ url: "https://up.example/put", resourceUrl: "r", parameters: [] }] }) as never,
      completeImageUpload: async () =>
        succeed({
          files: [{ id: "1", fileStatus: "READY", image: { url: "https://up.example/1" } }],
        }) as never,
    },
    network: {
      "/put": {},
      "/minis/proxy": ({ prompt }: Record<string, unknown>) =>
        prompt
          ? output instanceof Response && prompt !== "Dummy"
            ? output
            : job
          : { status: "COMPLETED", output, masks: [{ url: "http://localhost/mask.png" }] },
      MinisProductSearch: ({ query }: Record<string, unknown>) => {
        const ids = found[String(query)] ?? [];
        if (ids instanceof Error) return ids;
        const nodes = ids.map((id) => ({
          product: { __typename: "MarketplaceProduct", id, title: `Product ${id}` },
        }));
        return { productSearch: { nodes, pageInfo: { hasNextPage: false } } };
      },
    },
  });
  const searches = () =>
    mini.requests.filter(({ name }) => name === "MinisProductSearch").map(({ sent }) => sent);
  return { ...mini, items, searches };
}

const press = async (name: string | RegExp) => userEvent.press(await screen.findByRole("button", { name }));
const choosePhoto = async () => {
  await press("Search with a photo");
  await press(/^Choose a photo/);
};
const titles = async () => (await screen.findAllByText(/^Product /)).map(({ props }) => props.children);

beforeEach(() => {
  jest.mocked(pickPhoto).mockResolvedValue(photo);
  jest.mocked(copyPhoto).mockResolvedValue(photo);
});

test.each<[string, string | null, string[] | string]>([
  ["within other text", textOf("a", "b", "c", "d", "e", ""), ["a", "b", "c", "d", "e", UNIDENTIFIED]],
  ["no answer", null, [UNIDENTIFIED]],
  ["five only", textOf("a", "b", "c", "d", "e"), "No match found"],
  ["an escape that there isn't", textOf("\\x", "b", "c", "d", "e", "f"), "JSON"],
])("the model's searches: %s", (_, text, expected) => {
  if (typeof expected === "string") expect(() => extractSearchQueries(text)).toThrow(expected);
  else expect(extractSearchQueries(text)).toEqual(expected);
});

test("a photo's products come once each, in the order of the searches, and the search is kept", async () => {
  const found = { "red shoe": ["1", "2"], shoe: new Error("Down"), boot: ["2", "3"] };
  const { items, searches } = await openMini({ found });
  await choosePhoto();
  expect(await titles()).toEqual(["Product 1", "Product 2", "Product 3"]);
  // Without the text that stands for none.
  expect(searches()).toHaveLength(5);
  await waitFor(() => expect(items.size).toBe(1));
  const record = JSON.parse(items.get("https://up.example/1") ?? "");
  expect(record).toMatchObject({ resultsCount: 3, color: "#335577", maskUrl: "data:image/jpeg;base64,AAAA" });
  expect(JSON.stringify(record)).not.toContain("file://");

  await press("Go back");
  await press("Previous searches");
  await press(/3 Results/);
  await titles();
  expect(items.size).toBe(1);
});

test("equal first searches are one long one", async () => {
  const { searches } = await openMini({
    output: textOf("bag", "bag", "", "", "", ""),
    found: { bag: ["1"] },
  });
  await choosePhoto();
  await titles();
  expect(searches().map(({ first }) => first)).toEqual([40, 20]);
});

test("when no search answers, the user can try again", async () => {
  const found: Record<string, string[] | Error> = { bag: new Error("Down") };
  const { items } = await openMini({ output: textOf("bag", "", "", "", "", ""), found });
  await choosePhoto();
  await screen.findByText("The products didn’t load.");
  expect(items.size).toBe(0);
  found.bag = ["1"];
  await press("Try again");
  expect(await titles()).toEqual(["Product 1"]);
});

test.each([
  ["That was a lot of photos at once", Response.json({}, { status: 429 })],
  ["We couldn’t make out a product", "A shoe."],
  ["Your photo couldn’t be searched with", Response.json({}, { status: 403 })],
])("a photo that can't be read: %s", async (message, output) => {
  await openMini({ output });
  await choosePhoto();
  await screen.findByText(new RegExp(message));
  screen.getByRole("button", { name: "Try again" });
});

test("kept searches come newest first, without what can't be read, and can be deleted", async () => {
  const kept = (resultsCount: number, timestamp: number) =>
    JSON.stringify({ textOutput: "bag", resultsCount, timestamp, maskUrl: "", color: "#000000" });
  const hour = 3_600_000;
  const { items } = await openMini({
    stored: {
      a: kept(1, Date.now() - 48 * hour),
      b: kept(2, Date.now() - 2 * hour),
      c: "{",
      d: JSON.stringify({ textOutput: "" }),
    },
  });
  await press("Previous searches");
  const rows = () => screen.getAllByText(/ Results?$/).map(({ props }) => props.children);
  await screen.findByText("2 hours ago");
  expect(rows()).toEqual(["2 Results", "1 Result"]);
  await press("Delete the search from 2 hours ago");
  expect(rows()).toEqual(["1 Result"]);
  expect([...items.keys()]).toEqual(["a", "c", "d"]);
});
