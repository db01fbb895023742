import type { ApolloClient } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { act, waitFor } from "@testing-library/react-native";
import { observeEventBus } from "@/core/eventBus";
import { userObservers } from "@/network/session/userObservers";
import { renderApp } from "@/testing/renderApp";
import { claimCampaign } from "./claimCampaign";

const campaign = (eligibility: string) => ({
  tovoCashRewardVoucherCampaign: {
    handle: "spring",
    eligibility,
    knownVoucherAmount: { amount: "5.00", currencyCode: "USD" },
  },
});
const [eligible, claimed] = ["ELIGIBLE", "NOT_ELIGIBLE_ALREADY_CLAIMED"].map(campaign);
const lost = new TypeError("The network is gone");

let client: ApolloClient;
function Client() {
  client = useApolloClient();
  return null;
}

/** Claims while the server answers the question after the campaign with these, one after the other. */
async function start(answers: unknown[], claim: () => unknown) {
  for (const { onLeave } of userObservers) onLeave?.(undefined);
  const { requests } = await renderApp(<Client />, {
    network: {
      TovoCashCampaignEligibility() {
        const answer = answers.length > 1 ? answers.shift() : answers[0];
        if (answer === lost) throw lost;
        return answer;
      },
      ClaimTovoCashCampaign: claim,
    },
  });
  return {
    claim: () => claimCampaign(client, { handle: "spring" }),
    countClaims: () => requests.filter(({ name }) => name === "ClaimTovoCashCampaign").length,
  };
}

test("a second caller joins the claim under way", async () => {
  const payload = { rewardVoucher: { status: "completed" }, userErrors: [] };
  const { claim, countClaims } = await start([eligible], () => ({
    tovoCashRewardVoucherCampaignClaim: payload,
  }));
  const both = await act(() => Promise.all([claim(), claim()]));
  expect(both).toMatchObject([payload, payload]);
  expect(countClaims()).toBe(1);
});

const lose = () => {
  throw lost;
};

test.each([
  ["has worked", [eligible, claimed], "completed"],
  ["was claimed long before", [claimed, claimed], "lost"],
  ["never arrived", [eligible, eligible], "lost"],
])("without an answer, a claim that %s", async (_, answers, outcome) => {
  const { claim } = await start(answers, lose);
  const status = claim().then(
    (answer) => answer?.rewardVoucher?.status,
    () => "lost",
  );
  expect(await act(() => status)).toBe(outcome);
});

test("a claim that worked while the network was gone comes out later, and isn't made twice", async () => {
  const told = jest.fn();
  const stop = observeEventBus(["tovo_cash_campaign_claimed"], told);
  const { claim, countClaims } = await start([eligible, lost, claimed], lose);
  await act(() => expect(claim()).rejects.toThrow());
  await waitFor(() => expect(told).toHaveBeenCalled());
  expect(told.mock.calls[0]?.[0]).toMatchObject({ handle: "spring", claimedAmount: { amount: "5.00" } });
  expect(await act(claim)).toMatchObject({ rewardVoucher: { status: "completed" } });
  expect(countClaims()).toBe(1);
  stop();
});
