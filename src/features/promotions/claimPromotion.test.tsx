import { act, screen } from "@testing-library/react-native";
import { observeEventBus } from "@/core/eventBus";
import { sharedSlot } from "@/core/state/sharedState";
import { urlNavigationFunction } from "@/navigation/links/openUrl";
import { renderApp } from "@/testing/renderApp";
import { useClaimPromotion } from "./useClaimPromotion";

let claim: ReturnType<typeof useClaimPromotion>;
function Claimer() {
  claim = useClaimPromotion();
  return null;
}

const usd = (amount: string) => ({ __typename: "MoneyV2", amount, currencyCode: "USD" });
const paid = {
  rewardVoucher: { status: "completed", amount: usd("3.00") },
  userAvailableBalance: usd("12.00"),
  userErrors: [],
};
const refused = (code: string, eligibility: string | null) => ({
  ...paid,
  rewardVoucher: null,
  userErrors: [{ message: "No", code, eligibility }],
});

const toast = sharedSlot("toastDescription", null);
const ended: unknown[] = [];
let stop: () => void;
beforeEach(() => {
  ended.length = 0;
  stop = observeEventBus(["promotions_claim_end"], (end) => ended.push(end));
});
afterEach(() => stop());

async function start(answer: unknown) {
  const opened: string[] = [];
  urlNavigationFunction.navigate = async ({ url }) => opened.push(url);
  const { requests } = await renderApp(<Claimer />, {
    network: {
      TovoCashCampaignEligibility: {
        tovoCashRewardVoucherCampaign: { handle: "perk", eligibility: "ELIGIBLE" },
      },
      ClaimTovoCashCampaign:
        answer instanceof Error ? answer : { tovoCashRewardVoucherCampaignClaim: answer },
    },
  });
  return {
    opened,
    countClaims: () => requests.filter(({ name }) => name === "ClaimTovoCashCampaign").length,
  };
}

test("a promotion pressed twice is claimed once, over the page that its link names", async () => {
  const { opened, countClaims } = await start(paid);
  const request = { promotionId: "perk", destination: "offers" };
  await act(() => Promise.all([claim(request), claim(request)]));
  expect(toast.value?.text).toBe("You’ve claimed $3.00 in Tovo Cash");
  expect(countClaims()).toBe(1);
  expect(opened).toEqual(["brisko://offers"]);
  expect(ended).toEqual([{ success: true, promotionId: "perk", award: usd("3.00") }]);
});

test.each([
  [
    refused("REWARD_VOUCHER_CAMPAIGN_ELIGIBILITY_ERROR", "NOT_ELIGIBLE_ALREADY_CLAIMED"),
    "You’ve claimed this already",
  ],
  [refused("REWARD_VOUCHER_CAMPAIGN_OUT_OF_VOUCHERS", null), "All rewards are gone"],
])("a refusal says why, case %#", async (answer, title) => {
  await start(answer);
  await act(() => claim({ promotionId: "perk" }));
  expect(await screen.findByText(title)).toBeOnTheScreen();
  expect(ended).toEqual([{ success: false }]);
});
