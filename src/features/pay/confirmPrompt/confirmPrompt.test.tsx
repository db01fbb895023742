import { useApolloClient } from "@apollo/client/react";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act, screen } from "@testing-library/react-native";
import { useEffect } from "react";
import { Text } from "react-native";
import { PageType } from "@/core/currentPage/pageType";
import { persistedEntry } from "@/core/storage/persistedState";
import { handledUrls } from "@/navigation/links/launch/useSessionLaunch";
import { beginSession, endSession } from "@/network/session/authentication";
import { CurrentUserDocument } from "@/network/session/currentUser.generated";
import { renderApp } from "@/testing/renderApp";
import { useConfirmPayPrompt } from "./useConfirmPayPrompt";

const HOUR = 60 * 60 * 1000;
const skippedAt = persistedEntry<number>("payVerifySkipped");
const sendCode = jest.fn();

interface CodeParams {
  params: { userPhoneNumber: string; onRemovePhoneNumber: () => Promise<void> };
}
let codeScreen: CodeParams;

const Root = createNativeStackNavigator();
const Tabs = () => {
  useConfirmPayPrompt(PageType.HomeTab);
  return <Text>Tabs</Text>;
};
const Code = ({ route }: { route: { params?: object } }) => {
  codeScreen = route.params as CodeParams;
  return <Text>Code</Text>;
};

function App({ account }: { account: string }) {
  const client = useApolloClient();
  useEffect(() => {
    const currentUser = { id: "1", publicId: null, tovoAccountUuid: null, email: null, displayName: null };
    const accounts = [{ __typename: account, id: "7", primary: true, email: null }];
    client.writeQuery({ query: CurrentUserDocument, data: { currentUser, accounts } as never });
    beginSession(client, "1");
    return endSession;
  }, [client, account]);
  return (
    <Root.Navigator>
      <Root.Screen name="App" component={Tabs} />
      <Root.Screen name="PayVerificationFullScreen" component={Code} />
    </Root.Navigator>
  );
}

const start = async ({ status = "must_confirm_phone_number", account = "BasicAccount" } = {}) => {
  const payUserStatus = { __typename: "PayUserStatus", status, confirm: null };
  const network = {
    PayUserStatus: { payUserStatus },
    UserPhoneNumberConfirmInitiate: () => ({ userPhoneNumberConfirmInitiate: sendCode() }),
    UserPhoneNumberDiscard: { userPhoneNumberDiscard: { userErrors: [] } },
  };
  const app = await renderApp(<App account={account} />, { network });
  await act(async () => {});
  return app;
};

beforeEach(() => {
  jest.spyOn(console, "error").mockImplementation();
  // The library warns of the function that the code's screen takes.
  jest.spyOn(console, "warn").mockImplementation();
  sendCode
    .mockReset()
    .mockReturnValue({ completionToken: "token", userPhoneNumber: "+1 555 0100", userErrors: [] });
  skippedAt.write(null);
  for (const url of Object.keys(handledUrls)) delete handledUrls[url];
});

test("the code is sent once and asked for; without the number the user is back in the tabs", async () => {
  const { rerender, requests } = await start();
  expect(await screen.findByText("Code")).toBeOnTheScreen();
  await rerender(<App account="BasicAccount" />);
  expect(sendCode).toHaveBeenCalledTimes(1);
  expect(codeScreen.params.userPhoneNumber).toBe("+1 555 0100");

  const { onRemovePhoneNumber } = codeScreen.params;
  await act(() => Promise.all([onRemovePhoneNumber(), onRemovePhoneNumber()]));
  expect(requests.filter(({ name }) => name === "UserPhoneNumberDiscard")).toHaveLength(1);
  expect(screen.queryByText("Code")).toBeNull();
  expect(sendCode).toHaveBeenCalledTimes(1);
});

test.each<[who: string, given: { status?: string; account?: string; skipped?: number; link?: string }]>([
  ["a confirmed number", { status: "confirmed" }],
  ["a guest", { account: "OSPAccount" }],
  ["a message refused less than 12 hours ago", { skipped: 12 * HOUR - 1000 }],
  ["a cash link", { link: "tovoapp://tovo-cash/claim" }],
])("%s is not asked", async (_who, { skipped, link, ...user }) => {
  if (skipped) skippedAt.write(Date.now() - skipped);
  if (link) handledUrls[link] = true;
  await start(user);
  expect(sendCode).not.toHaveBeenCalled();
});

test("too many messages bring a pause of 12 hours", async () => {
  skippedAt.write(Date.now() - 12 * HOUR);
  sendCode.mockReturnValue({ userErrors: [{ message: "sms_limit_exceeded" }] });
  await start();
  expect(sendCode).toHaveBeenCalledTimes(1);
  expect(Date.now() - ((await skippedAt.read()) ?? 0)).toBeLessThan(HOUR);
});
