import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { renderNavigation } from "@/testing/renderNavigation";
import { useSignedInUser } from "@/testing/useSignedInUser";
import { useCreateProductListSheet } from "./useCreateProductListSheet";

let showCreateProductListSheet: ReturnType<typeof useCreateProductListSheet>["showCreateProductListSheet"];
function User() {
  useSignedInUser("BasicAccount");
  ({ showCreateProductListSheet } = useCreateProductListSheet());
  return null;
}

async function makeList(isPublicByDefault: boolean) {
  await act(async () => showCreateProductListSheet({ isPublicByDefault }));
  await fireEvent.changeText(await screen.findByLabelText("Name"), "Summer");
  await fireEvent.press(screen.getByText("Create"));
  await waitFor(() => expect(screen.queryByText("New collection")).toBeNull());
}

test("who makes a first public list without having a name is asked for one, once", async () => {
  const user = { __typename: "User", id: "1", displayName: null, avatar: null };
  const list = { __typename: "ProductList", id: "l", name: "Summer", publicId: "p" };
  const viewed = { __typename: "EphemeralMessage", handle: "PUBLIC_COLLECTION_DISPLAY_NAME", viewed: true };
  const refused = { __typename: "UserError", code: "NAME_NOT_ACCEPTABLE", message: "No" };
  const { requests } = await renderNavigation(<User />, {
    network: {
      EphemeralMessages: { currentUser: { ...user, ephemeralMessages: [] } },
      EphemeralMessageMarkAsViewed: {
        ephemeralMessageMarkAsViewed: { ephemeralMessage: viewed, userErrors: [] },
      },
      AccountsAvatar: { currentUser: user },
      ProductListAddMutation: {
        productListAdd: { __typename: "ProductListAddPayload", productList: list, userErrors: [] },
      },
      UserProfileUpdateMutation: ({ displayName }: { displayName: string }) => ({
        userProfileInfoSet: { userProfile: null, userErrors: displayName === "Admin" ? [refused] : [] },
      }),
    },
  });
  await waitFor(() => expect(requests.some(({ name }) => name === "EphemeralMessages")).toBe(true));
  await makeList(false);
  expect(screen.queryByLabelText("Public name")).toBeNull();

  await makeList(true);
  await fireEvent.changeText(await screen.findByLabelText("Public name"), "Admin");
  await fireEvent.press(screen.getByText("Save"));
  await screen.findByText("Please choose another name");
  await fireEvent.changeText(screen.getByLabelText("Public name"), " Mira ");
  await fireEvent.press(screen.getByText("Save"));
  await waitFor(() => expect(screen.queryByLabelText("Public name")).toBeNull());
  const sent = requests.filter(({ name }) => name === "UserProfileUpdateMutation").at(-1)?.sent;
  expect(sent).toEqual({ displayName: "Mira" });

  await makeList(true);
  expect(screen.queryByLabelText("Public name")).toBeNull();
});
