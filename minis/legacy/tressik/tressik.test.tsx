/*
 * Runs the photo viewer against canned answers, from the text it is opened with to the calls it
 * makes on the app. `open` renders the screen and hands back the recorded requests and actions,
 * and `layOutPager` gives the list a layout, after which the tests can scroll it to make further
 * pages load. The tests cover paging with retries, the way from a photo to a product, and startup
 * text that isn't valid JSON.
 */
import { screen, userEvent, waitFor } from "@testing-library/react-native";
import { layOutPager } from "@/testing/layOutPager";
import { renderLegacyMini } from "@/testing/renderMini";
import { HomeScreen } from "./HomeScreen";

const LIST = "tressik-photos";
const rezeGID = "gid://corvane/Reze/9";
/**
 * The ids differ on purpose: photo 3 has the `album_photo_id` 30, so a test can tell which one was
 * used. The null product id stands for an entry without a product.
 */
const photo = (id: number) => ({
  id,
  album_id: 5,
  album_photo_id: 10 * id,
  products: [{ native_product_id: 7 }, { native_product_id: null }],
  tressik_cdn_photos: { square_medium_url: `${id}.jpg` },
});
const lamp = {
  __typename: "MarketplaceProduct",
  id: "gid://corvane/Product/7",
  title: "Lamp",
  defaultVariant: { __typename: "ProductVariant", id: "70" },
};

/**
 * Each request for the album takes the next answer off the test's own `next` array, so what is
 * left in it tells how many requests were made.
 */
const open = (externalID: string, pages: { [page: string]: unknown[] } = {}) =>
  renderLegacyMini(<HomeScreen />, {
    entryPointParams: { rezeGID, externalID },
    network: {
      "/kelvane/api/v2/media/3": { data: photo(3) },
      "/kelvane/api/v2/albums/5/photos": () => pages.next?.shift(),
      TovoMinisReze: { reze: { __typename: "Reze", id: rezeGID, name: "Clay" } },
      TovoMinisProducts: { reze: { __typename: "Reze", id: rezeGID, productsByIds: [lamp] } },
    },
  });

test("the pressed photo comes first, and after a lost answer the same page is asked for again", async () => {
  const offline = Response.json({}, { status: 503 });
  const next = [offline, { data: [1, 3].map(photo) }, offline, { data: [photo(2)] }, { data: [] }];
  const { requests } = await open('{"apiKey":12,"albumPhotoId":3}', { next });
  await userEvent.press(await screen.findByRole("button", { name: "Try again" }));
  await screen.findByTestId(`${LIST}-frame`);
  const scrollTo = await layOutPager(LIST);
  const shown = () => screen.getByTestId(LIST).props.data.map(({ id }: { id: number }) => id);
  // Two answers left means that page 1 has come on its second try and page 2 has failed once. Page
  // 1 holds 1 and 3, and the pressed 3 is moved to the front without appearing twice.
  await waitFor(() => expect(next).toHaveLength(2));
  expect(shown()).toEqual([3, 1]);
  await scrollTo(1);
  await waitFor(() => expect(shown()).toEqual([3, 1, 2]));
  // Page 3 is empty, which ends the album: going back and forth must not ask for a page 4.
  await scrollTo(2);
  await scrollTo(1);
  const asked = requests.filter(({ name }) => name.endsWith("/photos")).map(({ url }) => new URL(url));
  expect(asked.map(({ searchParams }) => searchParams.get("page"))).toEqual(["1", "1", "2", "2", "3"]);
  expect(asked[0]?.searchParams.get("api_key")).toBe("12");
});

test("a photo's products open in a sheet, and from there in the app", async () => {
  const { calls } = await open('{"apiKey":"k","albumPhotoId":"3"}', { next: [{ data: [] }, { data: [] }] });
  await screen.findByTestId(`${LIST}-frame`);
  await layOutPager(LIST);
  await userEvent.press(await screen.findByRole("button", { name: "Reze now" }));
  await userEvent.press(await screen.findByText("Lamp"));
  expect(calls).toContainEqual({
    action: "navigateToProduct",
    parameters: expect.objectContaining({
      productId: lamp.id,
      attribution: { sourceName: "tressik-ugc-mini", sourceIdentifier: "30" },
    }),
  });
});

test("a text that can't be read is told once, and its key never", async () => {
  const logged = jest.spyOn(console, "error").mockImplementation();
  // The trailing comma makes `JSON.parse` throw, and the exact match on the log below would fail
  // if the key were logged along.
  const { calls } = await open('{"apiKey":"secret",}');
  expect(calls.map(({ action }) => action).sort()).toEqual(["showErrorScreen", "showErrorToast"]);
  expect(logged.mock.calls).toEqual([["Error parsing startup params"]]);
  logged.mockRestore();
});
