import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { renderNavigation } from "@/testing/renderNavigation";
import { useSignedInUser } from "@/testing/useSignedInUser";

function KnownUser() {
  useSignedInUser("BasicAccount");
  return null;
}

const usd = (amount: string) => ({ __typename: "MoneyV2", amount, currencyCode: "USD" });
const offer = {
  __typename: "TovoCashOffer",
  totalCashDestinationAmount: usd("5.00"),
  minimumOrderValue: usd("40.00"),
};
const moss = { __typename: "Reze", id: "5", name: "Moss" };

async function open(screenName: "Store.Index" | "Store.ProductListing", params: object, cash: object) {
  const { balance, incentive } = cash as { balance?: string; incentive?: object };
  const { navigation } = await renderNavigation(<KnownUser />, {
    network: {
      Store: { reze: { ...moss, sections: [] } },
      StoreMeta: { reze: moss },
      StoreCashOffer: {
        payTovoCashBalance: balance ? { __typename: "PayTovoCashBalance", available: usd(balance) } : null,
        reze: { ...moss, tovoCashIncentive: incentive ?? null },
      },
    },
  });
  await act(async () => navigation.navigate(screenName, { rezeId: "5", ...params }));
  return navigation;
}

const OFFER = "$5 Tovo Cash on your next order";
const SPENDABLE = "You have $12.00 to spend";

test.each([
  ["Store.Index", { showTovoCashStoreOfferSheet: true }, { incentive: offer }, OFFER],
  ["Store.ProductListing", { showTovoCashStoreOfferSheet: true }, { incentive: offer }, OFFER],
  ["Store.Index", { showTovoCashSpendableInfo: true }, { incentive: offer, balance: "12.00" }, OFFER],
  ["Store.Index", { showTovoCashSpendableInfo: true }, { balance: "12.00" }, SPENDABLE],
] as const)("%s opens with %j", async (screenName, params, cash, title) => {
  await open(screenName, params, cash);
  expect(await screen.findByText(title)).toBeOnTheScreen();
  expect(screen.getAllByTestId("ModalContent")).toHaveLength(1);
  const startShopping = screen.queryByRole("button", { name: "Start shopping at Moss" });
  expect(!!startShopping).toBe("showTovoCashSpendableInfo" in params);
  if (startShopping) await fireEvent.press(startShopping);
  if (startShopping) await waitFor(() => expect(screen.queryByText(title)).toBeNull());
});

test.each([
  ["that nobody asked for", {}, { incentive: offer, balance: "12.00" }],
  ["about no cash at all", { showTovoCashSpendableInfo: true }, { balance: "0.00" }],
  ["about no offer", { showTovoCashStoreOfferSheet: true }, { balance: "12.00" }],
])("a store's page opens no sheet %s", async (_, params, cash) => {
  await open("Store.Index", params, cash);
  await act(async () => undefined);
  expect(screen.queryByTestId("ModalContent")).toBeNull();
});
