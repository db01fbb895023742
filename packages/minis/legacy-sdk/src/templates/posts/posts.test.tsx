import { screen, userEvent, waitFor } from "@testing-library/react-native";
import { renderLegacyMini } from "@/testing/renderMini";
import { ExpandableText, ShoppablePosts, sortInitialItems } from "./index";

jest.mock("@/platform/imageColors", () => ({ mainColorOf: async () => "#336699" }));

const store = {
  __typename: "Reze",
  id: "gid://corvane/Reze/1",
  name: "Olive",
  description: "Shoes",
  isFollowing: false,
  reviewsCount: 1234,
  reviewsAverageRating: 4.46,
};
const network = {
  TovoMinisReze: { reze: store },
  TovoMinisProducts: { reze: { ...store, productsByIds: [] } },
  TovoMinisRecommendedProductIds: { recommendedProductIds: ["p1"] },
};
const post = (externalId: string) => ({
  externalId,
  image: { url: `${externalId}.jpg` },
  description: `Caption ${externalId}`,
  relatedProductsIds: [],
  rezeId: store.id,
});
/** As partners give the posts of a store that they were asked for. */
const ownPost = (externalId: string) => ({ ...post(externalId), rezeId: undefined });
const shownPosts = () => screen.getAllByTestId(/^post-/).map(({ props }) => props.testID);

test("the pressed item comes first, the others keep their order", () => {
  const items = ["1", "2", "3", "4"].map((externalId) => ({ externalId }));
  const sorted = (id?: string) =>
    sortInitialItems(items, id)
      .map(({ externalId }) => externalId)
      .join("");
  expect([sorted("3"), sorted("9"), sorted("")]).toEqual(["3124", "1234", "1234"]);
});

test("from the home feed to a store's pictures, to one of them, to the store", async () => {
  const fetchMoreByRezeId = jest
    .fn()
    .mockResolvedValue([])
    .mockResolvedValueOnce(["1", "2", "3", "4", "5", "6"].map(ownPost))
    .mockResolvedValueOnce(["6", "7"].map(ownPost));
  const { calls } = await renderLegacyMini(
    <ShoppablePosts
      initialItems={["a", "b", "c"].map(post)}
      fetchMoreByRezeId={fetchMoreByRezeId}
      rezeId=""
    />,
    {
      network,
      entryPoint: { location: "HOME_FEED", type: "IMAGE_COLLECTION_V2" },
      entryPointParams: { externalID: "b" },
    },
  );
  await waitFor(() => expect(shownPosts().slice(0, 2)).toEqual(["post-b", "post-a"]));
  await userEvent.press(screen.getAllByRole("button", { name: "Olive" })[0] as never);

  // It asks until the screen is full or nothing comes, and holds no post twice.
  await screen.findByLabelText("Post 7");
  expect(screen.queryByLabelText("Post 8")).toBeNull();
  await userEvent.press(screen.getByLabelText("Post 3"));
  await waitFor(() => expect(shownPosts()[0]).toBe("post-3"));

  await userEvent.press(screen.getAllByRole("button", { name: "Olive" })[0] as never);
  await screen.findByText("4.5 (1,234)");
  await userEvent.press(screen.getByRole("button", { name: "Follow" }));
  expect(calls.at(-1)).toEqual({ action: "followReze", parameters: { rezeId: store.id } });
});

test("above a store's pictures, the sheet knows whether the store is followed by now", async () => {
  await renderLegacyMini(<ShoppablePosts initialItems={[post("a")]} rezeId="" />, {
    network: { ...network, TovoMinisReze: { reze: { ...store, isFollowing: true } } },
    entryPoint: { location: "HOME_FEED", type: "IMAGE_COLLECTION_V2" },
  });
  await userEvent.press(await screen.findByRole("button", { name: "Olive" }));
  await screen.findByRole("button", { name: "Back" });
  await userEvent.press(screen.getByRole("button", { name: "Olive" }));
  await screen.findByRole("button", { name: "Following" });
});

test("from any other place it opens with the posts of one store", async () => {
  const onRezeLoaded = jest.fn();
  const posts = ["a", "b"].map(ownPost);
  await renderLegacyMini(
    <ShoppablePosts initialItems={posts} rezeId={store.id} onRezeLoaded={onRezeLoaded} />,
    { network },
  );
  await waitFor(() => expect(shownPosts()).toEqual(["post-a", "post-b"]));
  expect(screen.queryByRole("button", { name: "Back" })).toBeNull();
  expect(onRezeLoaded.mock.calls).toEqual([[expect.objectContaining({ id: store.id })]]);
});

test.each([
  ["a".repeat(200), "a".repeat(200)],
  ["a".repeat(201), `${"a".repeat(98)}... more`],
  [`${"a".repeat(96)}  ${"b".repeat(103)}`, `${"a".repeat(96)}... more`],
  [`${"a".repeat(97)}🛶${"b".repeat(103)}`, `${"a".repeat(97)}... more`],
])("a caption is cut when it is long: %#", async (text, shown) => {
  await renderLegacyMini(<ExpandableText text={text} />);
  const caption = screen.getByTestId("expandable-text");
  expect(caption).toHaveTextContent(shown);
  if (shown === text) return;
  await userEvent.press(screen.getByRole("button"));
  expect(screen.getByTestId("expandable-text")).toHaveTextContent(text);
});
