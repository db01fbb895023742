import { addVaultedCard, completeChallenge } from "../cardVault.mts";
import { ordersOf } from "../orders.mts";
import {
  addAddress,
  discardPhone,
  type MailingAddress,
  sendPhoneCode,
  updateCard,
  verifyPhoneCode,
  walletOf,
} from "../payWallet.mts";
import { countries } from "../samples/addresses.mts";
import type { Answers } from "../schema.mts";
import type { Account } from "../sessions.mts";

type CardUpdate = {
  cardId: string;
  address: MailingAddress;
  retailCardBuyerIdentificationEnabled?: boolean | null;
};

const answers: Answers = {
  Query: {
    payUserStatus: (_, __, { user }) => {
      const { status } = walletOf(user);
      // A wallet begins with an address of the user's own, or with a purchase.
      const isOffered = status !== "unset" || user.accounts.length > 0;
      return { status: isOffered ? status : "unavailable", confirm: null };
    },
    payAddresses: (_, __, { user }) => ({ nodes: walletOf(user).addresses }),
    payPaymentCards: (_, __, { user }) => ({ nodes: walletOf(user).cards }),
    callerIdentificationSignature: () => ({ signature: "sample-caller" }),
  },
  Mutation: {
    payAddressValidate: (_, { address }: { address: MailingAddress }) => ({ userErrors: faultsOf(address) }),
    payAddressAdd: (_, { address }: { address: MailingAddress }, { user }) =>
      faultsOf(address).length
        ? { payAddress: null, userErrors: faultsOf(address) }
        : { payAddress: addAddress(user, address) },
    payAddressDelete: (_, { id }: { id: string }, { user }) => {
      const wallet = walletOf(user);
      const removed = wallet.addresses.find((address) => address.id === id);
      if (!removed)
        return { userErrors: [{ code: "ADDRESS_NOT_FOUND", message: "There is no such address." }] };
      wallet.addresses = wallet.addresses.filter((address) => address !== removed);
      const [first] = wallet.addresses;
      if (removed.userPreferred && first) first.userPreferred = true;
      return {};
    },
    payAddressPreferredUpdate: (_, { id }: { id: string }, { user }) => {
      const { addresses } = walletOf(user);
      if (!addresses.some((address) => address.id === id)) {
        return { userErrors: [{ code: "ADDRESS_NOT_FOUND", message: "There is no such address." }] };
      }
      for (const address of addresses) address.userPreferred = address.id === id;
      return {};
    },
    payPaymentCardAdd: (
      _,
      { cardToken, billingAddress }: { cardToken: string; billingAddress: MailingAddress },
      { user, origin },
    ) => {
      const { card, challenge, refusal } = addVaultedCard(user, cardToken, billingAddress);
      return {
        payPaymentCard: card ?? null,
        threeDSecureAuthenticationRequest: challenge
          ? { verificationId: challenge, redirectUrl: `${origin}/card-challenges/${challenge}` }
          : null,
        userErrors: refusal ? [refusal] : [],
      };
    },
    payPaymentCardCompleteVerificationAndVault: (
      _,
      { verificationId, billingAddress }: { verificationId: string; billingAddress: MailingAddress },
      { user },
    ) => {
      const { card, refusal } = completeChallenge(user, verificationId, billingAddress);
      return { payPaymentCard: card ?? null, userErrors: refusal ? [refusal] : [] };
    },
    payPaymentCardUpdate: (
      _,
      { cardId, address, retailCardBuyerIdentificationEnabled }: CardUpdate,
      { user },
    ) => {
      const userErrors = faultsOf(address);
      if (userErrors.length) return { payPaymentCard: null, userErrors };
      const card = updateCard(user, cardId, address, retailCardBuyerIdentificationEnabled);
      return card
        ? { payPaymentCard: card }
        : { payPaymentCard: null, userErrors: [{ message: "There is no such card." }] };
    },
    userPhoneNumberConfirmInitiate: (_, __, { user }) => {
      const { phone } = walletOf(user);
      return { ...sentCode(sendPhoneCode(user, phone)), userPhoneNumber: phone };
    },
    userPhoneNumberSetInitiate: (
      _,
      { phoneNumber, useEscrowData }: { phoneNumber: string | null; useEscrowData: boolean | null },
      { user },
    ) => sentCode(sendPhoneCode(user, phoneNumber, useEscrowData ?? false)),
    userPhoneNumberVerify: (
      _,
      { completionToken, code }: { completionToken: string; code: string },
      { user },
    ) => {
      const refusal = verifyPhoneCode(user, completionToken, code);
      return { userErrors: refusal ? [{ message: refusal }] : [] };
    },
    userPhoneNumberDiscard: (_, __, { user }) => {
      discardPhone(user);
      return {};
    },
  },
  User: {
    userStatus: (user) => ({
      phone: walletOf(user).phone,
      // Guests have given it to the wallet, or to a store.
      email:
        user.email ??
        user.accounts.find(({ email }: Account) => email)?.email ??
        ordersOf(user).find(({ checkoutEmail }) => checkoutEmail)?.checkoutEmail ??
        null,
    }),
  },
};
export default answers;

const sentCode = (completionToken: string | undefined) => ({
  completionToken: completionToken ?? null,
  userErrors: completionToken ? [] : [{ message: "sms_limit_exceeded" }],
});

/** Not every country's addresses have more than a street. */
function faultsOf({ address1, country, zoneCode, postalCode }: MailingAddress) {
  const { zones, postalCode: pattern } = countries[country] ?? {};
  const faults: [string, boolean, string][] = [
    ["address1", !address1, "Enter a street."],
    ["zoneCode", !!zones && !zones[zoneCode ?? ""], "Choose where in the country this is."],
    ["postalCode", !!pattern && !pattern.test(postalCode ?? ""), "There is no such postal code."],
  ];
  return faults.flatMap(([field, isWrong, message]) =>
    isWrong ? [{ field: ["address", field], message }] : [],
  );
}
