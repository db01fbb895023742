/*
 * Renders the whole mini against canned network answers and drives it by presses and native
 * events, then checks the card's placing as a plain function. The open helper does the rendering.
 * It takes the settings as a function, so that they can differ by namespace or change between
 * tries, and the feed as a value or a function.
 */
import { fireEvent, screen, userEvent } from "@testing-library/react-native";
import { StyleSheet } from "react-native";
import { renderLegacyMini } from "@/testing/renderMini";
import { getProductLinkPosition } from "./getProductLinkPosition";
import { MarrowbyMini } from "./MarrowbyMini";

const rezeGID = "gid://corvane/Reze/9";
const product = (id: string, title: string) => ({
  __typename: "MarketplaceProduct",
  id: `gid://corvane/Product/${id}`,
  title,
});
/**
 * Marks differ by id and product only, as all stand in the middle of the photo.
 */
const link = (id: number, remote_id?: string) => ({
  id,
  relative_x: 0.5,
  relative_y: 0.5,
  product: { remote_id },
});
/**
 * Link 3 has an empty product id and link 4 names product 9, which the products' answer lacks, so
 * just links 1 and 2 get marks.
 */
const post = {
  id: "1",
  main_image_url: "1.jpg",
  links: [link(1, "7"), link(2, "8"), link(3, ""), link(4, "9")],
};

/**
 * The null among the products is one that wasn't found, and the mini has to get past it.
 */
const open = (settings: (sent: Record<string, unknown>) => unknown, feed: unknown = { posts: [post] }) =>
  renderLegacyMini(<MarrowbyMini />, {
    entryPointParams: { rezeGID, externalID: "1" },
    network: {
      MarrowbySettings: settings,
      "/marrowby/feeds/f/posts": feed,
      TovoMinisProducts: {
        reze: {
          __typename: "Reze",
          id: rezeGID,
          productsByIds: [product("7", "Lamp"), product("8", "Vase"), null],
        },
      },
    },
  });

/**
 * Holds the settings under one namespace and answers null for others, so the feed is reached only
 * if the mini asks for this one too.
 */
const older = ({ namespace }: Record<string, unknown>) => ({
  reze: {
    __typename: "Reze",
    id: rezeGID,
    extension: namespace === "marrowby" ? { value: '{"feed_id":"f"}' } : null,
  },
});

test("settings are found in the older namespace too, and one mark at a time shows its product", async () => {
  await open(older);
  const lamp = await screen.findByRole("button", { name: "Lamp" });
  // Of four marks two are of products that the store sells.
  expect(screen.getAllByRole("button")).toHaveLength(2);
  await userEvent.press(lamp);
  screen.getByText("Lamp");
  await userEvent.press(screen.getByRole("button", { name: "Vase" }));
  screen.getByText("Vase");
  expect(screen.queryByText("Lamp")).toBeNull();
  // The card that it has opened is a button too.
  await userEvent.press(screen.getAllByRole("button", { name: "Vase" })[0] as never);
  // A second press on the open mark sends no link, which closes the card.
  expect(screen.queryByText("Vase")).toBeNull();
});

test("marks stand on a photo that was there before its place was measured", async () => {
  await open(older);
  await screen.findByRole("button", { name: "Lamp" });
  const photo = screen.getByTestId("marrowby-photo");
  // The load comes before the layout here, and the height needs both: 500 * 300 / 1000 = 150.
  await fireEvent(photo, "load", { nativeEvent: { source: { width: 1000, height: 500 } } });
  await fireEvent(screen.getByTestId("marrowby-post"), "layout", {
    nativeEvent: { layout: { width: 300, height: 0 } },
  });
  expect(StyleSheet.flatten(screen.getByTestId("marrowby-photo").props.style)).toMatchObject({ height: 150 });
});

test.each([
  ["lost settings", () => new Error("offline"), "The photos didn’t load."],
  [
    "a store without any",
    () => ({ reze: { __typename: "Reze", id: rezeGID, extension: null } }),
    "There are no photos yet.",
  ],
])("%s can be asked for again", async (_, answer, text) => {
  // Read at each request, so turning it makes the next try succeed without rendering anew.
  let isBack = false;
  await open((sent) => (isBack ? older(sent) : answer()));
  await screen.findByText(text);
  isBack = true;
  await userEvent.press(screen.getByRole("button", { name: "Try again" }));
  await screen.findByRole("button", { name: "Lamp" });
});

test("photos that didn't load wait for a press, however often the list comes to its end", async () => {
  // Each request takes the next answer: a failure, an empty feed, then one post. One request too
  // many would shift the texts that are awaited below.
  const answers: unknown[] = [new TypeError("offline"), { posts: [] }, { posts: [post] }];
  const { requests } = await open(older, () => answers.shift());
  await screen.findByText("The photos didn’t load.");
  const list = screen.getByTestId("marrowby-photos");
  await fireEvent(list, "endReached");
  // Still the first request alone: the end of the list must not repeat one that failed.
  expect(requests.filter(({ name }) => name.startsWith("/marrowby"))).toHaveLength(1);
  await userEvent.press(screen.getByRole("button", { name: "Try again" }));
  await screen.findByText("There are no photos yet.");
  await userEvent.press(screen.getByRole("button", { name: "Try again" }));
  await screen.findByRole("button", { name: "Lamp" });
});

/**
 * With these sizes and a mark of 32, the first case gives left 300 * 0.5 - 100 + 16 = 66 and top
 * 400 * 0.25 + 32 + 4 = 136. In the last, the mark begins at 360 and a card below would end at
 * 446, past 400, so its top is 360 - 50 - 4 = 306.
 */
const card = { width: 200, height: 50 };
const box = { width: 300, height: 400 };
test.each([
  ["under its mark", [0.5, 0.25], { left: 66, top: 136 }],
  ["within the left edge", [0, 0], { left: 4, top: 36 }],
  ["within the right edge", [0.9, 0], { left: 96, top: 36 }],
  ["above a mark at the lower edge", [0.5, 0.9], { left: 66, top: 306 }],
] as const)("a card stands %s", (_, [relative_x, relative_y], position) => {
  expect(getProductLinkPosition(32, { relative_x, relative_y }, card, box)).toEqual(position);
});
