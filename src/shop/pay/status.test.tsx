import { act, waitFor } from "@testing-library/react-native";
import { produceEventBusEvent } from "@/core/eventBus";
import { renderApp } from "@/testing/renderApp";
import { useSignedInUser } from "@/testing/useSignedInUser";
import { useIsPayEscrowEligible } from "./useIsPayEscrowEligible";
import { usePayAccountInfo } from "./usePayAccountInfo";

let isEligible: ReturnType<typeof useIsPayEscrowEligible>;
let account: ReturnType<typeof usePayAccountInfo>;

function Shopper({ as }: { as?: "BasicAccount" }) {
  useSignedInUser(as);
  isEligible = useIsPayEscrowEligible();
  account = usePayAccountInfo();
  return null;
}

const escrow = (value: string) => ({
  payEscrowInfo: { __typename: "PayEscrowInfo", status: value, maskedPhoneNumber: "•• 42" },
});
const wallet = (value: string, kept = "PENDING") => ({
  payUserStatus: { __typename: "PayUserStatus", status: value },
  ...escrow(kept),
});

test.each([
  ["are for a user without a wallet", "BasicAccount", "unset", "PENDING", true],
  ["aren't for a guest", undefined, "unset", "PENDING", false],
  ["aren't for who has a wallet", "BasicAccount", "must_confirm_phone_number", "PENDING", false],
  ["are used once", "BasicAccount", "unset", "COMPLETED", false],
] as const)("a store's details %s", async (_rule, as, status, kept, expected) => {
  const network = { PayUserStatus: wallet(status, kept), PayEscrowInfo: escrow(kept) };
  const { requests } = await renderApp(<Shopper as={as} />, { network });
  await waitFor(() => expect(requests.map(({ name }) => name)).toContain("PayEscrowInfo"));
  await act(async () => {});
  expect(isEligible.value).toBe(expected);
});

test("without its number the wallet is asked for anew", async () => {
  let answer = wallet("confirmed");
  const network = { PayUserStatus: () => answer, PayEscrowInfo: escrow("PENDING") };
  await renderApp(<Shopper as="BasicAccount" />, { network });
  await act(async () => {});
  expect(isEligible.value).toBe(false);
  answer = wallet("unset");
  await act(async () => produceEventBusEvent("pay_phone_number_removed"));
  await waitFor(() => expect(isEligible.value).toBe(true));
});

test("a wallet that doesn't come isn't an empty one", async () => {
  const none = { nodes: [] };
  const answer = jest
    .fn()
    .mockReturnValueOnce({ payPaymentCards: none, payAddresses: none, payUserStatus: null })
    .mockReturnValue({ payPaymentCards: null, payAddresses: none, payUserStatus: null });
  await renderApp(<Shopper />, { network: { PaySavedDetails: answer } });
  expect(await account.currentPaySaved()).toMatchObject({ paymentCards: [], shippingAddresses: [] });
  await expect(account.currentPaySaved()).rejects.toThrow();
});
