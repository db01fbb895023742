/*
 * Renders the mini against faked network answers and checks which posts are shown, which actions
 * the app is asked for and what the partner is sent. `open` does the shared work: it builds an
 * entry point with its parameters, renders, waits for the pager, lays it out and adds `shown`,
 * which reads the list's items at that moment. The last tests do without it and try
 * `videoDisplay`, the lookup hooks and `useThrottle` by themselves.
 */
import { renderHook, screen, userEvent, waitFor } from "@testing-library/react-native";
import { Text } from "react-native";
import { layOutPager } from "@/testing/layOutPager";
import { renderLegacyMini } from "@/testing/renderMini";
import { videoDisplay } from "./items/item";
import { useGetEligibleProducts, useGetRezeHost } from "./items/lookups";
import { App } from "./viewer/App";
import { useThrottle } from "./viewer/useThrottle";

// The player is replaced by one that does nothing, so that films can mount without native code.
jest.mock("expo-video", () => ({
  useVideoPlayer: () => ({ play() {}, pause() {}, addListener: () => ({ remove() {} }) }),
  VideoView: () => null,
}));

const LIST = "bretlow-posts";
const rezeGID = "gid://corvane/Reze/9";
const variant = { __typename: "ProductVariant", id: "gid://corvane/ProductVariant/70", isFavorited: false };
const sock = {
  __typename: "MarketplaceProduct",
  id: "gid://corvane/Product/7",
  title: "Sock",
  defaultVariant: variant,
};
/**
 * Ids are strings here and numbers in `post` below, so the two meet only through `idOf`.
 */
const film = (externalId: string) => ({
  externalId,
  rezeId: rezeGID,
  video: { embeddedUrl: `${externalId}.mp4` },
  relatedProducts: [{ productId: sock.id }],
});
/**
 * The `oe` is 1,600,000,000 seconds in hexadecimal, long past, so `videoDisplay` passes this
 * address over. Two hotspots share a product, which is asked for once, and the third has none and
 * is dropped.
 */
const post = (id: number) => ({
  id,
  video: true,
  ig_video: "run-out.mp4?oe=5F5E1000",
  reze_id: rezeGID,
  hotspots: [{ id: 3, product_id: "7" }, { id: 4, product_id: "7" }, { id: 5 }],
});

async function open(location: "HOME_FEED" | "PRODUCT_PAGE" | "STORE_PAGE" | undefined, answer: unknown) {
  // The home feed gets no store or product: spreading `false` adds nothing, and `externalID` alone
  // is left.
  const page = { rezeGID, rezeDomain: "lumen-goods.mycorvane.example", productGID: sock.id };
  const mini = await renderLegacyMini(<App />, {
    entryPoint: location && {
      location,
      type: "VIDEO_COLLECTION_V2",
      collectionItems: [film("1"), film("2")],
    },
    entryPointParams: { ...(location !== "HOME_FEED" && page), externalID: "2" },
    network: {
      "/bretlow/items": answer,
      "/bretlow/widgets/beacon/corvane--lumen-goods": {},
      TovoMinisProducts: {
        reze: { __typename: "Reze", id: rezeGID, name: "Lumen Goods", productsByIds: [sock] },
      },
    },
  });
  await screen.findByTestId(`${LIST}-frame`);
  await layOutPager(LIST);
  const shown = () => screen.getByTestId(LIST).props.data as { id: unknown; corvane_video?: string }[];
  return { ...mini, shown };
}

test("the pressed post comes first though its id is a number, and its film plays from the app's address", async () => {
  const { requests, calls, shown } = await open("PRODUCT_PAGE", { items: [post(1), post(2), post(3)] });
  // "2" was pressed, so post 2 leads and isn't repeated in its old place. Post 3 isn't in the
  // app's page and so has no `corvane_video`.
  expect(shown().map(({ id, corvane_video }) => [id, corvane_video])).toEqual([
    [2, "2.mp4"],
    [1, "1.mp4"],
    [3, undefined],
  ]);
  expect(requests[0]?.url).toMatch(/items\?profile=corvane--lumen-goods&tovo_minis=1&product_id=7$/);

  await userEvent.press((await screen.findAllByText("Sock"))[0] as never);
  expect(calls).toContainEqual(
    expect.objectContaining({
      action: "navigateToProduct",
      parameters: expect.objectContaining({
        attribution: { sourceName: "item_clicked:tovo_minis_ppg", sourceIdentifier: "2" },
      }),
    }),
  );
  expect(requests.at(-1)?.sent).toEqual({
    event: "item_clicked",
    message: { item: 2, hotspot: 3, product: "7", source: "tovo_minis_ppg" },
  });
});

test("on the home feed a post's product is saved with its own store, and the partner hears of no press", async () => {
  const { requests, calls, shown } = await open("HOME_FEED", { status: "not_found", message: "Who?" });
  // The refusal makes `useItems` fall back to the app's own posts, whose ids stay strings.
  expect(shown().map(({ id }) => id)).toEqual(["2", "1"]);
  await userEvent.press((await screen.findAllByRole("button", { name: "Favorite Sock" }))[0] as never);
  expect(calls).toContainEqual(
    expect.objectContaining({
      action: "favorite",
      parameters: expect.objectContaining({ rezeId: rezeGID, productId: sock.id }),
    }),
  );
  await userEvent.press(screen.getAllByText("Sock")[0] as never);
  expect(requests.filter(({ name }) => name.includes("beacon"))).toEqual([]);
});

test("a friend's link opens at its post, which the partner sends", async () => {
  const { shown } = await open(undefined, { items: [post(1), post(2)] });
  // With no entry point there is nothing to sort or merge, so the order rests on `externalID`
  // alone.
  expect(shown().map(({ id }) => id)).toEqual([2, 1]);
});

const inAnHour = Math.floor(Date.now() / 1000 + 3600).toString(16);
// In the last case `oe` is empty: parsing it gives NaN, no comparison with NaN holds, and the copy
// is chosen.
test.each([
  ["the app's own", { corvane_video: "own", ig_video: `ig?oe=${inAnHour}` }, "own"],
  ["Instagram's, for as long as it is good", { ig_video: `ig?a=1&oe=${inAnHour}` }, `ig?a=1&oe=${inAnHour}`],
  ["else the copy", { ig_video: "ig?oe=5F5E1000", cf_video: "copy" }, "copy"],
  ["also where nothing tells how long", { ig_video: "ig?oe=", cf_video: "copy" }, "copy"],
])("a film's address: %s", (_, item, address) => {
  expect(videoDisplay({ id: 1, video: true, ...item })).toBe(address);
});

test("a store is looked up by its id, and so are those of its products that there still are", async () => {
  const found: unknown[] = [];
  function Caller() {
    const [getHost, getEligible] = [useGetRezeHost(), useGetEligibleProducts()];
    const look = async () => void found.push(await getHost("9"), await getEligible("9", ["7", "8"]));
    return <Text onPress={look}>Look</Text>;
  }
  await renderLegacyMini(<Caller />, {
    network: {
      RezeQuery: { reze: { __typename: "Reze", id: "9", permanentDomain: { host: "a.example" } } },
      ProductQuery: {
        reze: {
          __typename: "Reze",
          id: "9",
          productsByIds: [{ __typename: "MarketplaceProduct", id: "7" }, null],
        },
      },
    },
  });
  await userEvent.press(screen.getByText("Look"));
  // The answer for "8" is null, and `flatMap` drops it.
  await waitFor(() => expect(found).toEqual(["a.example", ["7"]]));
});

test("of quick calls one passes in each interval", async () => {
  const now = jest.spyOn(Date, "now").mockReturnValue(0);
  const callback = jest.fn();
  const { result } = await renderHook(() => useThrottle(callback, 1000));
  // With an interval of 1000, 400 is too early, 1000 passes, and 1500 comes only 500 after that.
  for (const time of [400, 1000, 1500]) {
    now.mockReturnValue(time);
    result.current(time);
  }
  // The clock is given back before the check, so a failing check leaves no mocked time behind.
  now.mockRestore();
  expect(callback.mock.calls).toEqual([[1000]]);
});
