import { type ApolloClient, gql, type TypedDocumentNode } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import CookieManager from "@preeternal/react-native-cookie-manager";
import { act, screen, waitFor } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { Text } from "react-native";
import { observeEventBus } from "@/core/eventBus";
import { serverFlags } from "@/core/flags/flagState";
import { cache } from "@/network/cache/cache";
import { FeatureFlagHeaderSetter } from "@/network/flags/FeatureFlagHeaderSetter";
import { useQuery } from "@/network/hooks/useQuery";
import { authStorage } from "@/network/tokens/authStorage";
import { keyValueStore } from "@/platform/keyValueStore";
import { renderApp } from "@/testing/renderApp";
import { endSession, useAuthentication } from "./authentication";
import { CurrentUserDocument } from "./currentUser.generated";
import { extractIdentity } from "./useIdentityData";
import { useRegisterUser } from "./useRegisterUser";
import { observeUser } from "./userObservers";
import { useUnregisterUser } from "./useUnregisterUser";

const enabledFlags = { features: ["f_1"], experiments: [], sessionConsistentFeatures: "f_1" };

/** The user as the server knows them, with an account of that kind. */
const identity = (id: string, kind?: string) => ({
  currentUser: {
    __typename: "User",
    id,
    publicId: `public-${id}`,
    tovoAccountUuid: null,
    email: null,
    displayName: null,
  },
  accounts: kind ? [{ __typename: kind, id: "7", primary: true, email: "ada@mail.example" }] : [],
});

const session = {} as {
  register: ReturnType<typeof useRegisterUser>;
  unregister: ReturnType<typeof useUnregisterUser>;
  user: ReturnType<typeof useAuthentication>;
};
function Screen() {
  const register = useRegisterUser();
  const unregister = useUnregisterUser();
  session.register = async (user) => await act(() => register(user));
  session.unregister = async () => await act(unregister);
  session.user = useAuthentication();
  return <FeatureFlagHeaderSetter />;
}
const start = (network: Record<string, unknown>, beside?: ReactNode) =>
  renderApp(
    <>
      <Screen />
      {beside}
    </>,
    { network: { EnabledFlags: { enabledFlags }, ...network } },
  );

const registered = jest.fn();
observeEventBus(["user_registered"], registered);
const clearCookies = jest.fn();
Object.assign(CookieManager, { clearAllStores: clearCookies });
const lastUser = () => keyValueStore.getItem("lastSignedInUserId");

beforeEach(async () => {
  jest.clearAllMocks();
  serverFlags.value = undefined;
  await keyValueStore.removeItem("lastSignedInUserId");
});

test("only another user costs the web cookies", async () => {
  await start({ CurrentUser: identity("12") });
  await session.register({ userId: 12 });
  await session.register({ userId: "12", skipRegisterUserEvent: true });
  expect(clearCookies).not.toHaveBeenCalled();
  expect(registered).toHaveBeenCalledTimes(1);

  await session.register({ userId: "13" });
  expect(clearCookies).toHaveBeenCalledTimes(1);
  expect(await lastUser()).toBe("13");
});

const greeting: TypedDocumentNode<{ greeting: string }> = gql`query Greeting { greeting }`;
let client: ApolloClient;
function Greeting() {
  client = useApolloClient();
  return <Text>{useQuery(greeting).data?.greeting}</Text>;
}
/** Another page, which leaves the asking to the first. */
const Echo = () => <Text>{useQuery(greeting, { fetchPolicy: "cache-only" }).data?.greeting}</Text>;

test.each(["sign-in", "start"])("after another user's %s nothing of the former one is left", async (kind) => {
  let name = "Ada";
  let sendLate = () => {};
  await start(
    {
      CurrentUser: () => identity(name === "Ada" ? "12" : "13"),
      Greeting: () => ({ greeting: name }),
      Orders: () =>
        new Promise((answer) => {
          sendLate = () => answer({ orders: "Ada's" });
        }),
    },
    <>
      <Greeting />
      <Echo />
    </>,
  );
  await session.register({ userId: "12" });
  await screen.findAllByText("Ada");
  await cache.save();
  if (kind === "start") await act(endSession);
  else client.query({ query: gql`query Orders { orders }` }).catch(() => undefined);

  name = "Ben";
  await session.register({ userId: "13" });
  sendLate();
  await waitFor(() => expect(screen.getAllByText("Ben")).toHaveLength(2));
  expect(JSON.stringify(cache.extract())).not.toContain("Ada");
  expect(await keyValueStore.getItem("graphqlCache")).toBeNull();
});

test("what follows right behind the flags carries them already", async () => {
  observeUser({
    onFlags: (client) => void client.query({ query: CurrentUserDocument, fetchPolicy: "network-only" }),
  });
  const { requests } = await start({ CurrentUser: identity("12") });
  await session.register({ userId: "12" });
  const asked = requests.filter(({ name }) => name === "CurrentUser");
  expect(asked.map(({ headers }) => headers.get("X-Features"))).toEqual([null, "f_1"]);
});

test("a registration without flags fails, and is made up for at the next start", async () => {
  await start({ CurrentUser: identity("12"), EnabledFlags: new Error("down") });
  await expect(session.register({ userId: "12" })).rejects.toThrow("down");
  expect(await lastUser()).toBeNull();
  expect(registered).not.toHaveBeenCalled();
  // The app goes on with what it has.
  expect(session.user.isLoggedIn.value).toBe(true);
  expect(serverFlags.value?.features).toEqual([]);
});

test("a guest who signs in keeps their id and is a guest no more", async () => {
  let kind: string | undefined;
  await start({ CurrentUser: () => identity("12", kind) });
  await session.register({ userId: "12" });
  await waitFor(() => expect(session.user.isGuestUser.value).toBe(true));
  expect(session.user.isVerifiedUser.value).toBe(false);

  kind = "GmailAccount";
  await session.register({ userId: "12" });
  expect([session.user.isGuestUser.value, session.user.isVerifiedUser.value]).toEqual([false, true]);
});

test("signing out leaves nothing of the user, whatever fails on the way", async () => {
  await start({ CurrentUser: identity("12", "BasicAccount") });
  await authStorage.storeAuthTokens("access", "refresh");
  await session.register({ userId: "12" });
  expect(session.user.userPublicId.value).toBe("public-12");
  observeUser({
    onSignOut() {
      throw new Error("somebody's mistake");
    },
  });

  await session.unregister();
  expect(await authStorage.get("refreshToken")).toBeNull();
  expect(cache.extract()).toEqual({});
  expect([session.user.isLoggedIn.value, session.user.userId.value, session.user.userPublicId.value]).toEqual(
    [false, undefined, undefined],
  );
  expect(await lastUser()).toBe("12");
});

test.each([
  ["ada", "a@mail.example", { name: "ada", email: "a@mail.example", initial: "A" }],
  ["", "b@mail.example", { name: null, email: "b@mail.example", initial: "B" }],
  ["ada", null, null],
])("%p with the address %p is shown as %p", (displayName, email, shown) => {
  expect(extractIdentity({ data: { currentUser: { displayName, email } } })).toEqual(shown);
});
