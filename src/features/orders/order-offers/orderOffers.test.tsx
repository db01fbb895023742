import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { sharedSlot } from "@/core/state/sharedState";
import { RezeOffersDocument } from "@/features/store/offers/offers.generated";
import { urlNavigationFunction } from "@/navigation/links/openUrl";
import { cache } from "@/network/cache/cache";
import * as browser from "@/platform/inAppBrowser";
import { renderScreen } from "@/testing/renderScreen";
import {
  type OrderCashGiveawayFragment,
  type OrderCashOfferFragment,
  OrderOffersFragmentDoc,
} from "./orderOffers.generated";
import { TovoCashGiveawayCardSection } from "./TovoCashGiveawayCardSection";
import { TovoCashOfferCardSection } from "./TovoCashOfferCardSection";

const inApp = jest.fn(async () => undefined);
const onTheWeb = jest.spyOn(browser, "openInAppBrowser").mockResolvedValue(true);
beforeEach(() => {
  urlNavigationFunction.navigate = inApp;
  inApp.mockClear();
  onTheWeb.mockClear();
});

test.each([
  ["tovoapp://offers", 1, 0],
  ["https://shop.test/rules", 0, 1],
  ["http://shop.test/rules", 0, 0],
])("a giveaway's button for %s", async (url, app, web) => {
  const card = { title: "Win", backgroundColorTop: "no colour", buttons: [{ text: "Go", action: { url } }] };
  await renderScreen(
    <TovoCashGiveawayCardSection section={{ card } as unknown as OrderCashGiveawayFragment} />,
  );
  await fireEvent.press(screen.getByText("Go"));
  await act(async () => {});
  expect([inApp.mock.calls.length, onTheWeb.mock.calls.length]).toEqual([app, web]);
});

const toast = sharedSlot("toastDescription", null);
const offer = {
  title: "Thank you",
  variant: "campaign",
  campaignHandle: "thanks",
  action: { label: "Claim $5", url: "tovoapp://offers" },
} as OrderCashOfferFragment;

const eligible = { tovoCashRewardVoucherCampaign: { handle: "thanks", eligibility: "ELIGIBLE" } };

test("cash can be claimed again after a refusal, and its card goes with the claim", async () => {
  const refusals = [{ __typename: "UserError", field: null, message: "Not yet" }];
  const { requests } = await renderScreen(<TovoCashOfferCardSection section={offer} />, {
    network: {
      TovoCashCampaignEligibility: eligible,
      async ClaimTovoCashCampaign() {
        // Long enough for an impatient finger.
        await new Promise((resolve) => setTimeout(resolve, 50));
        const claim = { rewardVoucher: { status: "completed" }, userErrors: refusals.splice(0) };
        return { tovoCashRewardVoucherCampaignClaim: claim };
      },
    },
  });
  const claim = async () => {
    const button = await screen.findByRole("button", { name: "Claim $5" });
    await fireEvent.press(button);
    await fireEvent.press(button);
  };
  await claim();
  await waitFor(() => expect(toast.peek()).toMatchObject({ type: "error", text: "Not yet" }));
  await claim();
  await waitFor(() => expect(toast.peek()).toMatchObject({ type: "info" }));
  expect(screen.queryByText("Thank you")).toBeNull();
  expect(requests.filter(({ name }) => name === "ClaimTovoCashCampaign")).toHaveLength(2);
});

test("what the order page learns of a store's offers leaves what the store's page knows of them", () => {
  const discount = { __typename: "OfferedDiscount", code: "THANKYOU", description: "$10 off" };
  const earned = { __typename: "DiscountOffer", id: "1", discount };
  const code = { __typename: "CorvaneDiscount", id: "2" };
  const texts = { code: "SPRING", shortDescription: "20% off", detailsTitle: null, detailsSubtitle: null };
  const ofStore = { query: RezeOffersDocument, variables: { rezeId: "7" } };
  const reze = { __typename: "Reze", id: "7" };
  const offers = [
    { ...earned, discount: { ...discount, conditions: [] } },
    { ...code, ...texts, constraints: [] },
  ];
  cache.writeQuery({ ...ofStore, data: { reze: { ...reze, offers } } as never });
  cache.writeFragment({
    id: "OffersSection:1",
    fragment: OrderOffersFragmentDoc,
    fragmentName: "OrderOffers",
    data: {
      __typename: "OffersSection",
      reze: { ...reze, offers: [earned, code], visualTheme: null },
    } as never,
  });
  expect(cache.readQuery(ofStore)).toMatchObject({ reze: { offers } });
});
