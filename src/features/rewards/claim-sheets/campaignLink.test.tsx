import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { produceEventBusEvent } from "@/core/eventBus";
import { urlNavigationFunction } from "@/navigation/links/openUrl";
import { renderNavigation } from "@/testing/renderNavigation";
import { useSignedInUser } from "@/testing/useSignedInUser";
import { useCollectTovoCashRewardVoucherCampaignNavigation } from "./useCollectTovoCashRewardVoucherCampaignNavigation";

type Follow = ReturnType<typeof useCollectTovoCashRewardVoucherCampaignNavigation>;
let follow: Follow;
function Link() {
  follow = useCollectTovoCashRewardVoucherCampaignNavigation();
  return null;
}
function KnownUser() {
  useSignedInUser("BasicAccount");
  return <Link />;
}
function Guest() {
  useSignedInUser("UnverifiedAccount");
  return <Link />;
}

const usd = (amount: string) => ({ __typename: "MoneyV2", amount, currencyCode: "USD" });
const details = (status: string, requirePayVerification = false, eligibility = "ELIGIBLE") => ({
  payUserStatus: { status },
  tovoCashRewardVoucherCampaign: {
    handle: "spring",
    eligibility,
    requirePayVerification,
    knownVoucherAmount: usd("5.00"),
    screenCustomizations: [],
  },
});
const granted = {
  rewardVoucher: { status: "completed", amount: usd("5.00") },
  userAvailableBalance: usd("12.00"),
  userErrors: [],
};
const refused = (eligibility: string | null, code = "REWARD_VOUCHER_CAMPAIGN_ELIGIBILITY_ERROR") => ({
  rewardVoucher: null,
  userAvailableBalance: null,
  userErrors: [{ message: "No", code, eligibility }],
});

async function start(user: typeof KnownUser, campaign: unknown, claim: unknown = granted) {
  const rendered = await renderNavigation(user === KnownUser ? <KnownUser /> : <Guest />, {
    network: {
      TovoCashRewardVoucherCampaignDetails: campaign,
      TovoCashCampaignEligibility: campaign,
      ClaimTovoCashCampaign: () =>
        claim instanceof Error
          ? claim
          : { tovoCashRewardVoucherCampaignClaim: typeof claim === "function" ? claim() : claim },
      UserPhoneNumberConfirmInitiate: {
        userPhoneNumberConfirmInitiate: { completionToken: "t", userPhoneNumber: "+1 5", userErrors: [] },
      },
      CountryNames: { countries: [] },
    },
  });
  const countClaims = () => rendered.requests.filter(({ name }) => name === "ClaimTovoCashCampaign").length;
  return { ...rendered, countClaims };
}

const press = async (name: string) => fireEvent.press(await screen.findByRole("button", { name }));

test.each([
  ["a known user", KnownUser, details("unset"), "$5 is yours"],
  ["a guest with a wallet", Guest, details("confirmed", true), "$5 is yours"],
  [
    "a known user without the wallet it needs",
    KnownUser,
    details("unset", true),
    "What’s your phone number?",
  ],
  [
    "one whose number isn't confirmed",
    KnownUser,
    details("must_confirm_phone_number", true),
    "Enter the code",
  ],
  ["a guest", Guest, details("must_confirm_phone_number"), "Where do we keep it?"],
])("%s presses twice to claim a campaign's cash", async (_, user, campaign, next) => {
  const { countClaims } = await start(user, campaign);
  await act(() => follow({ campaignHandle: "spring" }));
  const button = await screen.findByRole("button", { name: "Claim" });
  await fireEvent.press(button);
  await fireEvent.press(button);
  expect(await screen.findByText(next)).toBeOnTheScreen();
  expect(countClaims()).toBe(next.startsWith("$") ? 1 : 0);
});

test.each([
  [refused("NOT_ELIGIBLE_ALREADY_CLAIMED"), "You’ve claimed this already"],
  [refused(null, "REWARD_VOUCHER_CAMPAIGN_OUT_OF_VOUCHERS"), "All rewards are gone"],
  [refused("NOT_ELIGIBLE_ON_MONDAYS"), "That didn’t work"],
  [{ ...granted, rewardVoucher: { status: "pending", amount: null } }, "That didn’t work"],
  [new Error("The server broke"), "That didn’t work"],
])("a claim that brings no cash says why, case %#", async (claim, title) => {
  await start(KnownUser, details("unset"), claim);
  await act(() => follow({ campaignHandle: "spring" }));
  await press("Claim");
  expect(await screen.findByText(title)).toBeOnTheScreen();
});

test("a refusal that asks to sign in leads there", async () => {
  await start(Guest, details("confirmed"), refused("NOT_ELIGIBLE_NO_ACCOUNT"));
  await act(() => follow({ campaignHandle: "spring" }));
  await press("Claim");
  await screen.findByText("Sign in first");
  await press("Sign in");
  expect(await screen.findByText("Where do we keep it?")).toBeOnTheScreen();
});

test("a claim that seemed to have failed and comes out to have worked ends well", async () => {
  await start(KnownUser, details("unset"), null);
  await act(() => follow({ campaignHandle: "spring" }));
  await press("Claim");
  await screen.findByText("That didn’t work");
  const claim = { handle: "spring", claimedAmount: usd("5.00") };
  await act(async () => produceEventBusEvent("tovo_cash_campaign_claimed", claim));
  expect(screen.getByText("$5 is yours")).toBeOnTheScreen();
});

test.each([false, true])(
  "a claim that never arrived can be made again, at once: %s",
  async (skipInitialScreen) => {
    const answers = [new TypeError("The network is gone"), granted];
    const { countClaims } = await start(KnownUser, details("unset"), () => {
      const answer = answers.shift();
      if (answer instanceof Error) throw answer;
      return answer;
    });
    await act(() => follow({ campaignHandle: "spring", skipInitialScreen }));
    if (!skipInitialScreen) await press("Claim");
    await screen.findByText("The connection was lost");
    await press("Try again");
    expect(await screen.findByText("$5 is yours")).toBeOnTheScreen();
    expect(screen.queryByText("The connection was lost")).toBeNull();
    expect(countClaims()).toBe(2);
  },
);

test("who has opened the mailed link goes on as the user that they are now", async () => {
  const answers = [details("unavailable"), details("confirmed", false, "NOT_ELIGIBLE_ALREADY_CLAIMED")];
  await start(Guest, () => answers.shift());
  await act(() => follow({ campaignHandle: "spring" }));
  await press("Claim");
  await screen.findByText("Where do we keep it?");
  await act(async () => produceEventBusEvent("email_verified"));
  expect(await screen.findByText("You’ve claimed this already")).toBeOnTheScreen();
});

test.each([
  ["tovoapp://offers", 1],
  ["https://elsewhere.test/offers", 0],
])("a link that claims at once leads over %s", async (preClaimDestination, opened) => {
  const navigate = jest.fn(async () => undefined);
  urlNavigationFunction.navigate = navigate;
  const { navigation } = await start(KnownUser, details("unset"));
  const asking = { screen: "PayVerifyCodeAccelerated" };
  await act(async () => navigation.navigate("PayVerificationFullScreen", asking));
  await act(() => follow({ campaignHandle: "spring", skipInitialScreen: true, preClaimDestination }));
  expect(await screen.findByText("$5 is yours")).toBeOnTheScreen();
  expect(navigate).toHaveBeenCalledTimes(opened);
  expect(navigation.getState().routes.map(({ name }) => name)).toEqual(["App"]);
});

test("each step of a claim is reported, to the last, on the claim's own page", async () => {
  const report = jest.spyOn(analyticsReporter, "reportEvent");
  await start(KnownUser, details("unset"));
  await act(() => follow({ campaignHandle: "spring" }));
  await press("Claim");
  await screen.findByText("$5 is yours");
  await press("Start shopping");
  await waitFor(() => expect(screen.queryByText("$5 is yours")).toBeNull());
  const steps = report.mock.calls.flatMap(([event, context]) =>
    event.type === "interaction" && event.interactionType.includes("sheet_loaded")
      ? [[event.interactionType.split("_").at(-1), context?.page.pageValue]]
      : [],
  );
  expect(steps).toEqual(["initial", "success", "exit"].map((step) => [step, "spring"]));
});

test("who can't be led to the cash sees home", async () => {
  const { navigation } = await start(KnownUser, new Error("Down"));
  await act(async () => navigation.navigate("Account"));
  await act(() => follow({ campaignHandle: "spring" }));
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe("Home.Index"));
});
