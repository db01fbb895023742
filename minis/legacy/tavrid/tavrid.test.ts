/*
 * Runs the three feed handlers against a faked network and checks which films arrive, under which
 * ids, and what an order's attribution holds. The films land in one shared list that is emptied
 * before each test. A call of fetchMoreVideos stands for one swipe, and the recorded requests show
 * when a page was asked for again or not at all.
 */
import type { ShoppableVideo } from "@app/minis-legacy-sdk/templates";
import { fakeNetwork } from "@/testing/fakeNetwork";
import { tavridBrandFeedHandler } from "./brandFeed";
import { tavridHomeFeedHandler } from "./homeFeed";
import { tavridProductFeedHandler } from "./productFeed";

/**
 * Failed fetches are warned about by design, so the mock keeps them out of the test output.
 */
const logged = jest.spyOn(console, "warn").mockImplementation();
let videos: ShoppableVideo[];
// mockClear forgets the recorded calls but keeps the silent implementation.
beforeEach(() => {
  videos = [];
  logged.mockClear();
});
/**
 * Reads the variable at the time of the call, so it fills the new list after beforeEach has
 * replaced the old one.
 */
const add = (more: ShoppableVideo[]) => void videos.push(...more);
const ids = () => videos.map(({ externalId }) => externalId);

const product = { id: "gid://corvane/Product/7" };
const rezeGID = "gid://corvane/Reze/9";
/**
 * A missing attribution becomes null here instead of a parse error, so the comparison with the
 * expected members is what fails.
 */
const membersOf = (attribution?: { sourceIdentifier: string }) =>
  JSON.parse(attribution?.sourceIdentifier ?? "null");

test("a store's feed goes on after the page that it was opened with, in spite of a lost answer, to the end", async () => {
  // The second product has no id; relatedProductsIds is expected to leave it out.
  const item = (id: string) => ({
    video: { id, download_url: null, file_url: `${id}.mp4`, products: [{ product_ext_id: "7" }, {}] },
  });
  // Taken one by one: the first answers start=1, the other three answer start=2, which fails twice
  // before it brings film 3 and no further page.
  const answers = [
    { feed_items: [item("2")], next_page: "/more?start=2" },
    new TypeError("offline"),
    Response.json({ error: "Asleep" }, { status: 503 }),
    { feed_items: [item("3")] },
  ];
  const requests = fakeNetwork({
    "/tavrid/embed/v2/playlists/p/feeds": { feed_items: [item("1")], next_page: "/more?start=1" },
    "/tavrid/more": () => answers.shift(),
  });
  const opening = { rezeGID, rezeDomain: "a.example", externalID: "b:c:p:1", location: "store_page" };
  const { fetchMoreVideos, buildTavridAttribution } = tavridBrandFeedHandler(opening, add);
  // The second call comes while the first is under way and is dropped. The first one asks for two
  // pages, as film 1 was there at the opening.
  await Promise.all([fetchMoreVideos(), fetchMoreVideos()]);
  // Two swipes fail, the third brings film 3, and the last two send no request because the end is
  // known.
  for (let swipe = 0; swipe < 5; swipe++) await fetchMoreVideos();

  expect(ids()).toEqual(["b:c:p:2", "b:c:p:3"]);
  expect(videos[0]).toMatchObject({ videoUrl: "2.mp4", relatedProductsIds: [product.id], rezeId: rezeGID });
  // The first address has no "start=" and stays whole. After it, "2" stands three times: the two
  // failures left the cursor where it was.
  expect(requests.map(({ url }) => url.replace(/.*start=/, ""))).toEqual([
    expect.stringMatching(/feeds\?page_size=9$/),
    ...["1", "2", "2", "2"].map((start) => `${start}&page_size=9`),
  ]);
  expect(membersOf(buildTavridAttribution(videos[0] as never, product, rezeGID))).toEqual({
    rezeId: "9",
    rezeDomain: "a.example",
    location: "store_page",
    businessId: "b",
    channelId: "c",
    playlistId: "p",
    videoId: "2",
    productId: "7",
  });
});

test("a product's films end where the partner doesn't know it, and orders name the page's product", async () => {
  // A 404 is an answer and ends the feed, while the 503 in the test above left it open.
  const requests = fakeNetwork({
    "/tavrid/api/tovo_mini/products/t1/videos": Response.json({}, { status: 404 }),
  });
  const { fetchMoreVideos, buildTavridAttribution } = tavridProductFeedHandler(
    { rezeGID, externalID: "b:c:t1:5", location: "product_page" },
    add,
  );
  await fetchMoreVideos();
  await fetchMoreVideos();
  // The second call found the feed ended and sent nothing.
  expect(requests).toHaveLength(1);
  const film = { externalId: "b:c:t1:5", videoUrl: "", relatedProductsIds: [] };
  expect(membersOf(buildTavridAttribution(film, product, rezeGID))).toMatchObject({
    sourceProductId: "t1",
    videoId: "5",
    productId: "7",
  });
  // One field alone names neither product nor film, so there is nothing to attribute.
  expect(buildTavridAttribution({ ...film, externalId: "5" }, product, rezeGID)).toBeUndefined();
});

test("a friend's link hands over no films: those of the first page come too", async () => {
  const film = { encoded_id: "1", id: "1" };
  // Neither list has a further page, so without isByLink both handlers would add nothing.
  fakeNetwork({
    "/tavrid/embed/v2/playlists/p/feeds": { feed_items: [{ video: film }] },
    "/tavrid/api/tovo_mini/products/t1/videos": { videos: [film] },
  });
  const opening = { rezeGID, location: "", isByLink: true };
  await tavridBrandFeedHandler({ ...opening, externalID: "b:c:p:1" }, add).fetchMoreVideos();
  await tavridProductFeedHandler({ ...opening, externalID: "b:c:t1:1" }, add).fetchMoreVideos();
  expect(ids()).toEqual(["b:c:p:1", "b:c:t1:1"]);
});

test("the home feed leaves out the films that it was opened with, and after its end begins again with them", async () => {
  // Film 3 has no store data, which leaves the store's field in its id empty.
  const film = (encoded_id: string) => ({
    encoded_id,
    playlist_id: "p",
    creator: { business_id: "b", encoded_id: "c" },
    products: [{ vendor_id: "v" }],
    ext_corvane: encoded_id === "3" ? null : { reze_id: 9 },
  });
  fakeNetwork({
    "/tavrid/api/tovo_mini/home_feed/videos": { videos: [film("1")], paging: { next: "/last" } },
    "/tavrid/last": { videos: [film("1"), film("2"), film("3")] },
  });
  // Film 1 was there at the opening, and the next place is 4.
  const { fetchMoreVideos, buildTavridAttribution } = tavridHomeFeedHandler("home_feed", ["1"], 4, add);
  await fetchMoreVideos();
  // The first page holds only film 1, so the same call goes on to "/last". Films 2 and 3 take
  // places 4 and 5.
  expect(ids()).toEqual(["b:c:p:2:v:9:4", "b:c:p:3:v::5"]);
  expect(videos.map(({ rezeId }) => rezeId)).toEqual([rezeGID, ""]);
  await fetchMoreVideos();
  // The end of the feed emptied the filter, so film 1 now comes from the first page; the count
  // goes on with 6.
  expect(ids()[2]).toBe("b:c:p:1:v:9:6");
  expect(membersOf(buildTavridAttribution(videos[0] as never, product, rezeGID))).not.toHaveProperty(
    "rezeDomain",
  );
});

test("the home feed begins again where its next page is gone", async () => {
  fakeNetwork({
    "/tavrid/api/tovo_mini/home_feed/videos": { videos: [{ encoded_id: "1" }], paging: { next: "/gone" } },
    "/tavrid/gone": Response.json({}, { status: 404 }),
  });
  const { fetchMoreVideos } = tavridHomeFeedHandler("home_feed", [], 0, add);
  // The first swipe brings the film, the second meets the 404 and only resets the cursor, and the
  // third starts over.
  for (let swipe = 0; swipe < 3; swipe++) await fetchMoreVideos();
  // Missing fields are joined as empty ones; just the film's id and its place are left, and the
  // place keeps the two ids apart.
  expect(ids()).toEqual([":::1:::0", ":::1:::1"]);
});
