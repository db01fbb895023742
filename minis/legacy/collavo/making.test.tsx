import AsyncStorage from "@react-native-async-storage/async-storage";
import { act, fireEvent, screen, userEvent, waitFor } from "@testing-library/react-native";
import { StyleSheet } from "react-native";
import type { TestInstance } from "test-renderer";
import { renderLegacyMini } from "@/testing/renderMini";
import { App } from "./App";
import type { CanvasItem, Draft } from "./board";

const logged = jest.spyOn(console, "error").mockImplementation();
beforeEach(async () => {
  logged.mockClear();
  await AsyncStorage.clear();
});

const done = { success: true, message: null, data: null, details: null };
const refused = () => Response.json({ success: false, error: "Asleep" }, { status: 500 });
const picture = (name: string) => `https://cdn.example/${name}.jpg`;
const user = { __typename: "User", id: "1" };
const productOf = (id: string) => ({
  __typename: "MarketplaceProduct",
  id,
  title: id,
  featuredImage: { id, url: picture(id), sensitive: false },
  defaultVariant: null,
  reze: { id: "shop", name: "Lumen" },
});
const mediaOf = (...names: string[]) =>
  names.map((name) => ({ __typename: "MediaImage", id: name, image: { id: name, url: picture(name) } }));
const itemOf = (id: string): CanvasItem => ({
  id,
  rezeId: "shop",
  title: id,
  imageUrl: picture(id),
  mediaId: id,
});
const place = { translateX: 10, translateY: 20, scale: 1, rotation: 0 };
const draft: Draft = {
  id: 7,
  title: "Picnic",
  canvas_color: "#ffffff",
  canvas: { items: [itemOf("Lamp"), itemOf("Mug")], transforms: { Lamp: place, Mug: place } },
  board_products_attributes: [],
  created_at: "2026-01-01T00:00:00.000Z",
};

type Stage = NonNullable<Parameters<typeof renderLegacyMini>[1]>;

const open = (network: Stage["network"] = {}) =>
  renderLegacyMini(<App />, {
    handle: "collavo",
    network: {
      "/minis/vistrel/feed": { ...done, data: { boards: [], page_info: { has_next_page: false } } },
      "/minis/vistrel/user_boards": { ...done, data: { boards: [], page_info: { has_next_page: false } } },
      "/minis/vistrel/drafts": { ...done, data: { drafts: [draft] } },
      "/minis/vistrel/product_media_images": { status: "processing" },
      GetCurrentUserQuery: { currentUser: { ...user, firstName: "Maya" } },
      MinisSavedProducts: {
        currentUser: {
          ...user,
          favoritedProducts: { nodes: ["Lamp", "Mug"].map(productOf), pageInfo: { hasNextPage: false } },
        },
      },
      MinisRecentProducts: {
        currentUser: { ...user, recentlyViewedProducts: { nodes: [], pageInfo: { hasNextPage: false } } },
      },
      CollavoProductMedia: ({ productId }: { productId?: string }) => ({
        reze: {
          __typename: "Reze",
          id: "shop",
          name: "Lumen",
          product: { id: productId, title: productId, media: { nodes: mediaOf(`${productId}`, "other") } },
        },
      }),
      ...network,
    },
  });

const press = async (name: string | RegExp) => {
  const found = await screen.findAllByRole("button", { name });
  await userEvent.press(found.at(-1) as (typeof found)[number]);
};
const add = async (name: string) => {
  await press("Add a product");
  await press(name);
};
const publish = async (title = "Home") => {
  await userEvent.type(await screen.findByLabelText("Title"), title);
  await press("Publish");
};
const openProfile = async () => userEvent.press(await screen.findByRole("tab", { name: "Your boards" }));
const toasts = (calls: { action: string; parameters?: unknown }[]) =>
  calls
    .filter(({ action }) => action === "showErrorToast")
    .map(({ parameters }) => (parameters as { message: string }).message);

test("a board is published with what came last, and after a lost answer it is still the same", async () => {
  const answers = [new Error("lost"), refused(), { ...done, data: { board_id: 5 } }];
  const { requests, calls } = await open({ "/minis/vistrel/board": () => answers.shift() ?? refused() });
  await press("New board");
  await press("Next");
  await add("Lamp");
  await press("Done");
  await add("Mug");
  await press("Done");
  await press("Next");
  await publish(" Home ");
  await waitFor(() =>
    expect(toasts(calls)).toEqual([
      "Add at least one product to your board",
      "Failed to publish your board. Please try again.",
    ]),
  );
  await press("Publish");
  await press("Share");
  const [first, ...others] = requests
    .filter(({ name, sent }) => name === "/minis/vistrel/board" && sent.board)
    .map(({ sent }) => sent);
  expect(first?.key).toBeTruthy();
  expect(others).toEqual([first, first]);
  const board = first?.board as { title: string; canvas: string };
  expect(board.title).toBe("Home");
  expect(JSON.parse(board.canvas).products.map(({ id }: CanvasItem) => id)).toEqual(["Lamp", "Mug"]);
  // The next one begins with nothing.
  await press("New board");
  await screen.findByText(/Your board is empty/);
});

test("a board that was published while the app was being closed isn't begun again", async () => {
  const published = { ...done, data: { board_id: 5 } };
  let answer = (_: unknown) => {};
  const first = await open({ "/minis/vistrel/board": () => new Promise((resolve) => (answer = resolve)) });
  await press("New board");
  await add("Mug");
  await press("Done");
  await press("Next");
  await publish();
  await act(async () => first.unmount());
  const { requests } = await open({ "/minis/vistrel/board": published });
  await waitFor(() => expect(requests.some(({ url }) => url.includes("board?key="))).toBe(true));
  await press("New board");
  await screen.findByText(/Your board is empty/);
  // Without an answer the closed one would send it again, to the tests that follow.
  await act(async () => answer(published));
});

test("whichever answers are lost, the draft and the board are still the same", async () => {
  const keys: unknown[] = [];
  const drafts: Draft[] = [];
  let isLost = true;
  await open({
    "/minis/vistrel/board": ({ key }: { key?: string }) => {
      // Without one it is only looked at.
      if (key) keys.push(key);
      return isLost ? refused() : { ...done, data: { board_id: 5 } };
    },
    "/minis/vistrel/drafts": ({ draft: saved }: { draft?: Draft }) => {
      if (!saved) return { ...done, data: { drafts: drafts.slice(-1) } };
      drafts.push(saved);
      return isLost ? refused() : done;
    },
  });
  await press("New board");
  await add("Mug");
  await press("Done");
  await press("Next");
  await publish();
  await press("Save as draft");
  isLost = false;
  await press("Save as draft");
  await press(/^Home/);
  await press("Next");
  await press("Publish");
  await press("Share");
  expect(drafts.map(({ id }) => id)).toEqual([drafts[0]?.id, drafts[0]?.id]);
  expect(keys).toEqual([expect.any(String), keys[0]]);
});

test("a draft is published though it can't be deleted", async () => {
  const answers = [{ ...done, data: { drafts: [draft] } }];
  const { requests } = await open({
    "/minis/vistrel/board": { ...done, data: { board_id: 5 } },
    "/minis/vistrel/drafts": () => answers.shift() ?? refused(),
  });
  await openProfile();
  await press(/^Picnic/);
  await press("Next");
  await press("Publish");
  await press("Share");
  expect(requests.some(({ url }) => url.includes(`created_at=${encodeURIComponent(draft.created_at)}`))).toBe(
    true,
  );
  // Nor does the board wait for its picture, which the backend hasn't drawn yet.
  await openProfile();
  await screen.findByRole("button", { name: "Picnic" });
});

test("a new board waits on the phone, and an old one is never taken for it", async () => {
  const changeDraft = async () => {
    await press(/^Picnic/);
    await press("Lamp");
    await press("Bring forward");
    await press("Done");
  };
  const first = await open();
  await press("New board");
  await add("Mug");
  await act(async () => first.unmount());
  const second = await open();
  await openProfile();
  await press(/^Picnic/);
  await screen.findByRole("button", { name: "Lamp" });
  // Nothing has changed: nobody asks.
  await press("Close");
  await changeDraft();
  await press("Close");
  await press("Discard changes");
  await press("New board");
  await screen.findByRole("button", { name: "Mug" });
  expect(screen.queryByRole("button", { name: "Lamp" })).toBeNull();
  await press("Close");
  await press("Discard");

  await changeDraft();
  await act(async () => second.unmount());
  await open();
  await press("New board");
  await screen.findByText(/Your board is empty/);
});

test("products that didn't load come with another try", async () => {
  let isAsleep = true;
  await open({
    MinisProductSearch: () =>
      isAsleep
        ? new Error("Asleep")
        : { productSearch: { nodes: [{ product: productOf("Robe") }], pageInfo: { hasNextPage: false } } },
  });
  await press("New board");
  await press("Add a product");
  await userEvent.type(await screen.findByLabelText("Search products"), "robe");
  await screen.findByText("Some products didn’t load.");
  isAsleep = false;
  await press("Try again");
  await screen.findByRole("button", { name: "Robe" });
});

test("whoever only changes the order is asked too, and saves the same draft", async () => {
  const { requests } = await open();
  await openProfile();
  await press(/^Picnic/);
  await press("Lamp");
  await press("Bring forward");
  await press("Done");
  await press("Close");
  await press("Save changes");
  await waitFor(() => expect(requests.some(({ sent }) => "draft" in sent)).toBe(true));
  const saved = requests.find(({ sent }) => "draft" in sent)?.sent.draft as Draft;
  expect(saved).toMatchObject({ id: 7, created_at: draft.created_at, title: "Picnic" });
  expect(saved.canvas.items.map(({ id }) => id)).toEqual(["Mug", "Lamp"]);
});

describe("a background", () => {
  const cutOut = { status: "ready", no_bg_image_cdn_url: picture("cut-out") };
  const isCutOut = () => JSON.stringify(screen.getByTestId("Mug").props.source).includes("cut-out");

  async function remove(answer: () => unknown) {
    const mini = await open({ "/minis/vistrel/product_media_images": answer });
    await openProfile();
    await press(/^Picnic/);
    await press("Mug");
    await press("Remove the background");
    return mini;
  }

  test("that is put back meanwhile stays, and the next time it goes at once", async () => {
    let answer = (_: unknown) => {};
    const { requests } = await remove(() => new Promise((resolve) => (answer = resolve)));
    await press("Put the background back");
    await act(async () => answer(cutOut));
    expect(isCutOut()).toBe(false);
    await press("Remove the background");
    expect(isCutOut()).toBe(true);
    expect(requests.filter(({ name }) => name.endsWith("product_media_images"))).toHaveLength(1);
  });

  test("that can't be removed stays, and the user reads why", async () => {
    const { calls } = await remove(() => new Response(null, { status: 429 }));
    await screen.findByRole("button", { name: "Remove the background" });
    expect(toasts(calls)).toEqual([
      "Too many background removal requests. Please wait a moment and try again.",
    ]);
  });
});

async function resize(...widths: number[]) {
  let room = screen.getByTestId("canvas");
  for (let view: TestInstance | null = room; view; view = view.parent) if (view.props.onLayout) room = view;
  for (const width of widths) {
    await fireEvent(room, "layout", { nativeEvent: { layout: { width, height: 1500 } } });
  }
}

const lamp = () => StyleSheet.flatten(screen.getByTestId("Lamp").parent?.props.style).transform;
const inTheMiddle = [{ translateX: 275 }, { translateY: 462.5 }, { scale: 1 }, {}];

test("products keep their places on the board when a phone is unfolded", async () => {
  await open();
  await press("New board");
  await add("Lamp");
  expect(lamp()).toMatchObject(inTheMiddle);

  // Browsers tell of no width while the mini is hidden.
  await resize(0, 1500);
  expect(lamp()).toMatchObject([{ translateX: 650 }, { translateY: 1025 }, { scale: 2 }, {}]);
});

test("a new board waits with its products in place when a phone is unfolded before their pictures have come", async () => {
  let answer = (_: unknown) => {};
  const first = await open({ CollavoProductMedia: () => new Promise((resolve) => (answer = resolve)) });
  await press("New board");
  await add("Lamp");
  await resize(1500);
  const product = { id: "Lamp", title: "Lamp", media: { nodes: mediaOf("Lamp") } };
  await act(async () => answer({ reze: { __typename: "Reze", id: "shop", name: "Lumen", product } }));
  await act(async () => first.unmount());
  await open();
  await press("New board");
  await screen.findByRole("button", { name: "Lamp" });
  expect(lamp()).toMatchObject(inTheMiddle);
});

test("a draft hasn't changed because a window has", async () => {
  const canvas = { ...draft.canvas, width: 750 };
  await open({ "/minis/vistrel/drafts": { ...done, data: { drafts: [{ ...draft, canvas }] } } });
  await openProfile();
  await press(/^Picnic/);
  await screen.findByRole("button", { name: "Lamp" });
  await resize(1280, 720);
  // Nobody asks what to do with it.
  await press("Close");
  await screen.findByRole("button", { name: /^Picnic/ });
});
