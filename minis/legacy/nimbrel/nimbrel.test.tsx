import { act, screen, userEvent, waitFor } from "@testing-library/react-native";
import { layOutPager } from "@/testing/layOutPager";
import { renderLegacyMini } from "@/testing/renderMini";
import { getIsPermanentlyMuted } from "./feed/permanentlyMuted";
import { formatNumberToString } from "./grid/formatNumberToString";
import { Root } from "./Root";
import { mergeVideosWithEntryPoints } from "./videos/records";

jest.mock("expo-video", () => ({
  useVideoPlayer: () => ({ play() {}, pause() {}, addListener: () => ({ remove() {} }) }),
  VideoView: () => null,
}));
jest.spyOn(console, "warn").mockImplementation();

const gid = (id: string) => `gid://corvane/Reze/${id}`;
const item = (externalId: string) => ({ externalId, video: { embeddedUrl: `${externalId}.mp4` } });
const record = (id: string, store: string) => ({ id, rezeGID: gid(store), videoUrl: `${id}.mp4` });
const storeOf = ({ rezeId: id }: Record<string, unknown>) => ({
  reze: { __typename: "Reze", id, name: `Store ${String(id).split("/").at(-1)}`, isFollowing: false },
});

async function open({ network, ...stage }: NonNullable<Parameters<typeof renderLegacyMini>[1]> = {}) {
  const { requests, calls } = await renderLegacyMini(<Root />, {
    entryPoint: {
      location: "HOME_FEED",
      type: "VIDEO_COLLECTION_V2",
      collectionItems: [item("1;7"), item("2;8"), item("3;9")],
    },
    ...stage,
    network: {
      TovoMinisBuyerAttributes: {
        buyerAttributes: { genderAffinity: { gender: "FEMALE", affinityScore: 0.8 }, categoryAffinities: [] },
      },
      TovoMinisReze: storeOf,
      TovoMinisProducts: (sent: Record<string, unknown>) => ({
        reze: { ...storeOf(sent).reze, productsByIds: [] },
      }),
      "/nimbrel/tovo/get-videos/recommended": [],
      "/nimbrel/tovo/analytics": {},
      ...network,
    },
  });
  await waitFor(() => screen.getByTestId("nimbrel-videos-frame"));
  const scrollTo = await layOutPager("nimbrel-videos");
  const sentTo = (path: string) => requests.filter(({ name }) => name.endsWith(path)).map(({ sent }) => sent);
  return { calls, scrollTo, sentTo };
}
const press = async (name: string) => {
  const found = await screen.findAllByRole("button", { name });
  await userEvent.press(found.at(-1) as (typeof found)[number]);
};
const idsShown = () => screen.getByTestId("nimbrel-videos").props.data.map(({ id }: { id: string }) => id);

test("the home feed opens at the pressed film, and the partner's films follow once each", async () => {
  const { sentTo } = await open({
    entryPointParams: { externalID: "3;9" },
    network: { "/nimbrel/tovo/get-videos/recommended": [record("2", "8"), record("4", "7")] },
  });
  await waitFor(() => expect(idsShown()).toEqual(["1", "2", "3", "4"]));
  const buyerAttributes = { categoryAffinities: [], genderAffinity: { gender: "FEMALE", score: 0.8 } };
  expect(sentTo("/recommended")[0]).toEqual({
    buyerAttributes,
    entryPointVideoIds: ["1", "2", "3"],
    requestNumber: 0,
    initialIndex: 2,
  });
  expect(sentTo("/analytics")[0]).toMatchObject({ eventName: "sessionStart", rezeId: "9", videoId: "3" });
});

test.each([
  ["a store", { rezeDomain: "a.example", rezeGID: gid("7"), externalID: "2" }, "home-page"],
  ["the home feed", { externalID: "2;7" }, "recommended"],
])("a friend's link from %s opens at its film", async (_, entryPointParams, path) => {
  await open({
    entryPoint: undefined,
    entryPointParams,
    network: { [`/nimbrel/tovo/get-videos/${path}`]: [record("1", "7"), record("2", "7")] },
  });
  expect(screen.getByTestId("nimbrel-videos").props.initialScrollIndex).toBe(1);
});

test("a store's grid shows its own films, though those of another come late, and asks again for lost ones", async () => {
  let answerLate = (_: unknown) => {};
  const ofStore8 = [new TypeError("offline"), [{ ...record("80", "8"), numOfViews: 1234 }]];
  const { scrollTo, sentTo } = await open({
    network: {
      "/nimbrel/tovo/get-videos/reze/7": () => new Promise((resolve) => (answerLate = resolve)),
      "/nimbrel/tovo/get-videos/reze/8": () => ofStore8.shift(),
    },
  });
  await press("Store 7");
  await screen.findByText("Go to store");
  await press("Back");
  await scrollTo(1);
  await press("Store 8");
  await act(async () => answerLate([{ ...record("70", "7"), numOfViews: 999 }]));
  await press("Try again");
  await screen.findByText("1.2K");
  expect(screen.queryByText("999")).toBeNull();
  expect(sentTo("/reze/8")).toEqual([{ offset: 0 }, { offset: 0 }]);
});

test("a store that the app refuses to follow is shown as before, and the partner isn't told", async () => {
  const answers = [false, true];
  const followReze = async () =>
    answers.shift() ? { ok: true as const, data: true } : { ok: false as const, error: { message: "No" } };
  const { sentTo } = await open({ actions: { followReze } });
  const follows = () => sentTo("/analytics").filter(({ eventName }) => eventName === "followStore");
  await press("Follow");
  await screen.findAllByText("Follow");
  expect(follows()).toEqual([]);
  await press("Follow");
  await screen.findByText("Following");
  await waitFor(() => expect(follows()).toHaveLength(1));
});

test("on a product's page the partner's films bring their products, and new ones come last", () => {
  const [a, b, c] = ["a", "b", "c"].map((id) => record(id, "7"));
  const merged = mergeVideosWithEntryPoints(
    [{ ...a, productIds: ["1"] }, b] as never,
    [{ ...b, productIds: ["2"] }, c] as never,
  );
  expect(merged).toEqual([{ ...a, productIds: [] }, { ...b, productIds: ["2"] }, c]);
});

test.each([
  [999, "999"],
  [1050, "1.1K"],
  [999_950, "1000K"],
  [1_250_000, "1.3M"],
  [0, "0"],
  [undefined, undefined],
])("%s views are shown as %s", (views, text) => expect(formatNumberToString(views)).toBe(text));

test.each([
  ["a.mp4?v=1&muted=true", true],
  ["a.mp4?muted=false", false],
  ["a.mp4?muted=%E0%A4%A", false],
])("%s is always silent: %s", (address, isSilent) => expect(getIsPermanentlyMuted(address)).toBe(isSilent));
