import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { produceEventBusEvent } from "@/core/eventBus";
import type { Answers } from "@/testing/fakeNetwork";
import { renderNavigation } from "@/testing/renderNavigation";

const pageInfo = { __typename: "PageInfo", hasNextPage: false, endCursor: "1" };
const list = (name: string | null, publicId: string | null = `public-${name}`) => ({
  __typename: "ProductList",
  id: `list-${name}`,
  publicId,
  name,
  members: { __typename: "ProductListMemberConnection", nodes: [], pageInfo },
  listItems: { __typename: "ProductListItemConnection", nodes: [], pageInfo },
});
const profileOf = (
  lists: object[],
  { hasNextPage = false, ...profile }: { hasNextPage?: boolean; bio?: string } = {},
) => ({
  userProfile: {
    userProfile: { __typename: "UserProfile", id: "ada", displayName: null, bio: "Mugs", ...profile },
    productLists: { nodes: lists, pageInfo: { ...pageInfo, hasNextPage } },
  },
});

async function open(screenName: "Account.Profile" | "Account.EditProfile", network: Answers) {
  const { navigation, requests } = await renderNavigation(null, { network });
  await act(async () => navigation.navigate(screenName, { handle: "ada" }));
  return {
    navigation,
    sent: (name: string) => requests.filter((it) => it.name === name).map((it) => it.sent),
  };
}

test("a profile shows its lists page by page, and anew when a favourite changes", async () => {
  let lists = [list(null), list("Closed", null), list("Mugs"), list("Lamps")];
  const { navigation, sent } = await open("Account.Profile", {
    BuyerProfileQuery: ({ after, first }: Record<string, unknown>) => {
      const page = after ? lists.slice(2) : lists.slice(0, Number(first) > 10 ? undefined : 2);
      return profileOf(page, { hasNextPage: !after && page.length < lists.length });
    },
    ProductListQuery: () => new Promise(() => undefined),
  });
  await fireEvent(await screen.findByRole("button", { name: "Favorites" }), "endReached");
  await screen.findByRole("button", { name: "Lamps" });
  expect(sent("BuyerProfileQuery").map(({ after }) => after)).toEqual([undefined, "1"]);

  await fireEvent.press(screen.getByRole("button", { name: "Closed" }));
  expect(navigation.getCurrentRoute()?.name).toBe("Account.Profile");

  lists = [list("Birthday")];
  await act(async () => produceEventBusEvent("favorite_added", { variantId: "1" }));
  await screen.findByRole("button", { name: "Birthday" });
});

test("what the server refuses is told at its field, and only what was changed is sent", async () => {
  const answers = [
    { userProfile: null, userErrors: [{ code: "BIO_NOT_ACCEPTABLE", field: ["bio"], message: "No" }] },
    { userProfile: { __typename: "UserProfile", id: "ada", displayName: null, bio: "Cups" }, userErrors: [] },
  ];
  const { navigation, sent } = await open("Account.EditProfile", {
    BuyerProfileQuery: profileOf([]),
    UserProfileUpdateMutation: () => ({ userProfileInfoSet: answers.shift() }),
  });
  const bio = await screen.findByLabelText("About you");
  const save = screen.getByRole("button", { name: "Save" });
  expect(save).toBeDisabled();

  await fireEvent.changeText(bio, "Admin");
  await fireEvent.press(save);
  await screen.findByText("Please say it in another way");
  expect(navigation.getCurrentRoute()?.name).toBe("Account.EditProfile");

  await fireEvent.changeText(bio, "Cups ");
  await fireEvent.press(save);
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).not.toBe("Account.EditProfile"));
  expect(sent("UserProfileUpdateMutation")).toEqual([{ bio: "Admin" }, { bio: "Cups" }]);
});

test("a profile that the server has saved counts also when only its answer is lost", async () => {
  let saved = "Mugs";
  const { navigation } = await open("Account.EditProfile", {
    BuyerProfileQuery: () => profileOf([], { bio: saved }),
    UserProfileUpdateMutation({ bio }: { bio: string }) {
      saved = bio;
      throw new TypeError("offline");
    },
  });
  await fireEvent.changeText(await screen.findByLabelText("About you"), "Cups");
  await fireEvent.press(screen.getByRole("button", { name: "Save" }));
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).not.toBe("Account.EditProfile"));
});

test("who leaves before a change is saved isn't led back a second time", async () => {
  let answer: (data: object) => void = () => undefined;
  const { navigation } = await open("Account.EditProfile", {
    BuyerProfileQuery: profileOf([]),
    UserProfileUpdateMutation: () => new Promise((resolve) => (answer = resolve)),
  });
  await act(async () => navigation.navigate("Account.Settings"));
  await act(async () => navigation.navigate("Account.EditProfile", { handle: "ada" }));
  await fireEvent.changeText((await screen.findAllByLabelText("About you")).at(-1) as never, "Cups");
  await fireEvent.press(screen.getAllByRole("button", { name: "Save" }).at(-1) as never);
  await act(async () => navigation.goBack());
  expect(navigation.getCurrentRoute()?.name).toBe("Account.Settings");

  const userProfile = { __typename: "UserProfile", id: "ada", displayName: null, bio: "Cups" };
  await act(async () => answer({ userProfileInfoSet: { userProfile, userErrors: [] } }));
  expect(navigation.getCurrentRoute()?.name).toBe("Account.Settings");
});
