import { useApolloClient } from "@apollo/client/react";
import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { useEffect } from "react";
import { sharedSlot } from "@/core/state/sharedState";
import { beginSession } from "@/network/session/authentication";
import { useIdentityData } from "@/network/session/useIdentityData";
import { onSignOutSignal } from "@/network/tokens/signOutSignal";
import { recentReports } from "@/platform/crashReporter/index.web";
import { DismissSheetContext } from "@/shared/components/sheets/sheetContext";
import { renderApp } from "@/testing/renderApp";
import { AccountLoginScreen } from "./AccountLoginScreen";
import { EditNameForm } from "./EditNameForm";

function Screen() {
  const client = useApolloClient();
  useEffect(() => beginSession(client, "12"), [client]);
  useIdentityData();
  return <AccountLoginScreen />;
}

const ada = {
  __typename: "User",
  id: "12",
  firstName: null as string | null,
  lastName: "Lovelace",
  email: "ada@mail.example",
  phoneOwnershipVerified: true,
};
const account = (user: object) => ({
  CurrentUserAccount: { currentUser: { ...ada, ...user }, userPhoneNumber: "+46 70 123" },
});

test("a phone number shows once it is confirmed, between address and name", async () => {
  const rows = () =>
    screen.getAllByText(/^(ada@mail\.example|\+46 70 123|Lovelace)$/).map((row) => row.children[0]);
  await renderApp(<Screen />, { network: account({}) });
  await screen.findByText("Lovelace");
  expect(rows()).toEqual(["ada@mail.example", "+46 70 123", "Lovelace"]);

  await screen.unmount();
  await renderApp(<Screen />, { network: account({ phoneOwnershipVerified: false }) });
  await screen.findByText("Lovelace");
  expect(rows()).toEqual(["ada@mail.example", "Lovelace"]);
});

test("who has a name isn't asked for it when the answer fails, and can ask again", async () => {
  let isDown = true;
  await renderApp(<Screen />, {
    network: { CurrentUserAccount: () => (isDown ? new Error("Down") : account({}).CurrentUserAccount) },
  });
  const retry = await screen.findByText("Try again");
  expect(screen.queryByText("Add name")).toBeNull();
  isDown = false;
  await fireEvent.press(retry);
  await screen.findByText("Lovelace");
});

test("a name is saved when it has only letters, and shows at once", async () => {
  const { requests } = await renderApp(<Screen />, {
    network: {
      ...account({ lastName: null }),
      UserNameUpdate: (name: object) => ({
        userNameUpdate: {
          user: { __typename: "User", id: "12", displayName: "Ada", ...name },
          userErrors: [],
        },
      }),
    },
  });
  await fireEvent.press(await screen.findByText("Add name"));
  await fireEvent.press(await screen.findByText("Save"));
  expect(screen.getByText("Enter your name.")).toBeOnTheScreen();

  await fireEvent.changeText(screen.getByLabelText("First name"), "Ada 🚀");
  await fireEvent.press(screen.getByText("Save"));
  expect(screen.getByText(/Leave out digits, emoji/)).toBeOnTheScreen();
  expect(requests.some(({ name }) => name === "UserNameUpdate")).toBe(false);

  await fireEvent.changeText(screen.getByLabelText("First name"), " Ada ");
  await fireEvent.press(screen.getByText("Save"));
  expect(await screen.findByText("Ada")).toBeOnTheScreen();
});

test("a name that the server refuses stays in its form", async () => {
  const dismiss = jest.fn();
  const userErrors = [{ __typename: "UserError", message: "That name is too long" }];
  await renderApp(
    <DismissSheetContext value={dismiss}>
      <EditNameForm firstName="Ada" lastName="" />
    </DismissSheetContext>,
    { network: { UserNameUpdate: { userNameUpdate: { user: null, userErrors } } } },
  );
  await fireEvent.press(screen.getByText("Save"));
  await waitFor(() =>
    expect(sharedSlot("toastDescription", null).value).toMatchObject({ text: "That name is too long" }),
  );
  expect(dismiss).not.toHaveBeenCalled();
});

test("logging out everywhere ends this session too, once the server has done it", async () => {
  const signOut = jest.fn();
  const stop = onSignOutSignal(signOut);
  let answer: unknown = new Error("no");
  const accounts = [{ __typename: "BasicAccount", id: "1", primary: true, email: ada.email }];
  const currentUser = {
    __typename: "User",
    id: "12",
    publicId: null,
    tovoAccountUuid: null,
    email: ada.email,
  };
  await renderApp(<Screen />, {
    network: {
      ...account({}),
      CurrentUser: { currentUser: { ...currentUser, displayName: null }, accounts },
      UserLogoutAllSessions: () => answer,
    },
  });
  const logOut = async () => {
    await fireEvent.press(await screen.findByText("Log out everywhere"));
    await fireEvent.press(await screen.findByText("Log out"));
  };
  await logOut();
  await waitFor(() => expect(recentReports.at(-1)?.error.message).toMatch(/^Error logging out all/));
  expect(signOut).not.toHaveBeenCalled();

  answer = { userLogoutAllSessions: { success: true, userErrors: [] } };
  await logOut();
  await waitFor(() => expect(signOut).toHaveBeenCalled());
  stop();
});
