import { act, screen, waitFor } from "@testing-library/react-native";
import { Text } from "react-native";
import { renderApp } from "@/testing/renderApp";
import { useSignedInUser } from "@/testing/useSignedInUser";
import type { Members } from "./CollaboratorAvatars";
import { collaboratorText } from "./collaboratorNames";
import { useProductListInvitation } from "./useProductListInvitation";

const membersOf = (names: string) =>
  [...names].map((name) => ({
    id: name,
    userProfile: { displayName: name === "_" ? null : name },
  })) as unknown as Members;

test.each([
  ["A", true, "Invite others to this collection"],
  ["A", false, "A"],
  ["_", false, undefined],
  ["AB", true, "A and B"],
  ["ABC", false, "A, B and C"],
  ["ABCD", false, "A, B and 2 others"],
  ["A_B", false, "A, B and 1 other"],
  ["__", true, "2 people"],
])("the people %s, of my own list: %p", (names, ownedByMe, text) =>
  expect(collaboratorText({ members: membersOf(names), ownedByMe })).toBe(text),
);

let invitation: ReturnType<typeof useProductListInvitation>;
function Invited() {
  useSignedInUser("BasicAccount");
  invitation = useProductListInvitation({ publicId: "picnic", token: "old" });
  return <Text>{invitation.joinError}</Text>;
}

test.each([
  ["CANNOT_JOIN_OWNED_PRODUCT_LIST", /your own collection/],
  ["INVALID_INVITE_TOKEN_ERROR", /no longer valid/],
  ["SOMETHING_NEW", /try again/],
  [undefined, undefined],
])("who may not join for %p is told why", async (code, reason) => {
  const userErrors = code ? [{ __typename: "UserError", message: "No", code }] : [];
  await renderApp(<Invited />, {
    network: {
      ProductListInvitation: { productListInvitation: null },
      ProductListJoin: { productListJoin: { __typename: "ProductListPayload", userErrors } },
    },
  });
  await waitFor(() => expect(invitation.isLoading).toBe(false));
  const isMember = await act(() => invitation.acceptInvite());
  expect(isMember).toBe(!reason);
  if (reason) await screen.findByText(reason);
});
