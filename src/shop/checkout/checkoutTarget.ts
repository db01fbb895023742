import { CheckoutFlowSupported } from "@app/schema";
import type { ProductInput } from "@/analytics/buyerEvents/products";
import type { CreatedCheckoutFragment } from "./checkout.generated";

/** What the first screen of a checkout receives, and every later one. */
export interface CheckoutParams {
  brokerId: string;
  rezeName?: string | null;
  /** Of the store, with the commerce platform. */
  corvaneId?: string | null;
  cartType?: string | null;
  /** What is bought without a cart. */
  products?: readonly ProductInput[];
  /** What led to the checkout. */
  referrer: string;
  referralSectionName?: string;
  checkout: CreatedCheckoutFragment;
  discountCode?: string;
  /** The page can be anybody's: a mini from outside has named it. */
  isUnknownPage?: boolean;
}

type CheckoutTarget =
  | { screen: "review" | "phone" | "pay_escrow_verification" | "address (new user)" }
  | { screen: "phone verify" | "address (existing pay user)"; phoneNumber: string };

interface Wallet {
  flow: CheckoutFlowSupported | null | undefined;
  currentPaySaved: () => Promise<{ paymentCards: readonly unknown[]; shippingAddresses: readonly unknown[] }>;
  currentPhoneNumber: () => Promise<string | null | undefined>;
  isPayEscrowEligible: boolean;
}

/** The first step, by what the server expects of the user and what their wallet holds. It asks only for what it needs. */
export async function checkoutTargetNavigation({
  flow,
  currentPaySaved,
  currentPhoneNumber,
  isPayEscrowEligible,
}: Wallet): Promise<CheckoutTarget | undefined> {
  const hasSavedDetails = async () => {
    const { paymentCards, shippingAddresses } = await currentPaySaved();
    return paymentCards.length > 0 || shippingAddresses.length > 0;
  };
  switch (flow) {
    case null:
    case undefined:
      return { screen: "review" };
    case CheckoutFlowSupported.new_user:
      return { screen: isPayEscrowEligible ? "pay_escrow_verification" : "phone" };
    case CheckoutFlowSupported.sms: {
      if (isPayEscrowEligible) return { screen: "pay_escrow_verification" };
      if (await hasSavedDetails()) return { screen: "review" };
      const phoneNumber = await currentPhoneNumber();
      return phoneNumber ? { screen: "phone verify", phoneNumber } : { screen: "phone" };
    }
    case CheckoutFlowSupported.verified: {
      if (await hasSavedDetails()) return { screen: "review" };
      const phoneNumber = await currentPhoneNumber();
      return phoneNumber == null
        ? { screen: "review" }
        : { screen: "address (existing pay user)", phoneNumber };
    }
    default:
      return undefined;
  }
}

/** The screen of a target with its parameters. What the caller gives wins. */
export function inflateCheckoutNavigation(target: CheckoutTarget, params: CheckoutParams) {
  switch (target.screen) {
    case "review":
      return { screen: "ReviewAndPay", params };
    case "phone":
      return { screen: "CheckoutPhoneNumber", params };
    case "pay_escrow_verification":
      return { screen: "CheckoutEscrowPhoneVerification", params };
    case "phone verify": {
      const { phoneNumber } = target;
      const progress = { status: "pay account created", phoneNumber };
      const step = { phoneNumber, userFlow: "sms", completionToken: "", progress };
      return { screen: "CheckoutPhoneVerification", params: { ...step, ...params } };
    }
    case "address (existing pay user)": {
      const progress = { status: "pay account created", phoneNumber: target.phoneNumber };
      return { screen: "CheckoutAddress", params: { progress, ...params } };
    }
    case "address (new user)":
      return {
        screen: "CheckoutAddress",
        params: { progress: { status: "will create pay account" }, ...params },
      };
  }
}
