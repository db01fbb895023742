import { GoogleSignin } from "@react-native-google-signin/google-signin";
import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { subDays } from "date-fns/subDays";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { Text } from "@/shared/components/text/Text";
import { renderScreen } from "@/testing/renderScreen";
import { useLinkGmailOnDelivery } from "./useLinkGmailOnDelivery";

const address = { __typename: "BasicAccount", id: "1", primary: true, email: "ada@mail.example" };
const mailbox = { ...address, __typename: "OutlookAccount", id: "2", primary: false };
const automatable = { ...address, automatable: true };
Object.assign(GoogleSignin, {
  configure: jest.fn(),
  hasPlayServices: jest.fn(),
  signOut: jest.fn(),
  signIn: async () => ({
    type: "success",
    data: { serverAuthCode: "code", idToken: "id", user: { email: "ada@gmail.example" } },
  }),
});
const reported = jest.spyOn(analyticsReporter, "reportEvent").mockImplementation(() => undefined);
const events = () =>
  reported.mock.calls.flatMap(([event]) => ("interactionType" in event ? [event.interactionType] : []));

const daysAgo = (days: number) => subDays(new Date(), days).toISOString();
function Package({ deliveredAt }: { deliveredAt: string | null }) {
  const { didShow } = useLinkGmailOnDelivery({ deliveredAt, isCelebrating: false });
  return <Text>{`shown: ${didShow}`}</Text>;
}
const open = (deliveredAt: string | null, accounts: unknown) =>
  renderScreen(<Package deliveredAt={deliveredAt} />, {
    network: {
      AutomatableAccounts: accounts,
      LinkGmailAccount: { linkGmailAccount: { account: null, postLinkPath: null, userErrors: [] } },
    },
  });
const offer = () => screen.queryByText("Connect Gmail");

test.each<[string, string | null, unknown]>([
  ["is still on its way", null, { accounts: [automatable] }],
  ["came three days ago", daysAgo(3), { accounts: [automatable] }],
  ["has come to who has a mailbox connected", daysAgo(0), { accounts: [automatable, mailbox] }],
  [
    "has come to an address that can't be read",
    daysAgo(0),
    { accounts: [{ ...address, automatable: false }] },
  ],
  ["has come while the accounts are out of reach", daysAgo(0), new Error("down")],
])("nothing is offered for a package that %s", async (_case, deliveredAt, accounts) => {
  await open(deliveredAt, accounts);
  await screen.findByText("shown: false");
  expect(offer()).toBeNull();
});

test("who has just got a package is asked for their mailbox, once", async () => {
  let answer = (_: unknown) => {};
  const accounts = new Promise((resolve) => {
    answer = resolve;
  });
  const { unmount } = await open(daysAgo(1), () => accounts);
  // Until it is known, nothing else may ask for a favour.
  await screen.findByText("shown: undefined");
  answer({ accounts: [automatable] });
  await waitFor(() => expect(offer()).toBeOnTheScreen());
  screen.getByText("shown: true", { includeHiddenElements: true });
  await fireEvent.press(screen.getByRole("link", { name: "Connect Gmail" }));
  await waitFor(() => expect(offer()).toBeNull());
  expect(events()).toEqual([
    "delivery_link_gmail_upsell_shown",
    "delivery_link_gmail_started",
    "delivery_link_gmail_succeed",
  ]);
  await unmount();

  await open(daysAgo(0), { accounts: [automatable] });
  await screen.findByText("shown: false");
  expect(offer()).toBeNull();
});
