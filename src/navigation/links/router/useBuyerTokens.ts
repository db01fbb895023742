/*
 * Turns buyer tokens from the clipboard or from a link into orders of the user. Both clipboard
 * hooks go through one shared function that validates the text, sends the token and reports the
 * clipboard's state, while the link hook sends its token itself. An order id left in the shared
 * slot goes ahead of the clipboard. A link's token that arrives before onboarding is completed is
 * set aside instead of sent.
 */
import { LinkError } from "@apollo/client/errors";
import { bugsnag } from "@/core/crash/bugsnag";
import { PageType } from "@/core/currentPage/pageType";
import { keepForNextStart, keepLinkedBuyerToken } from "@/core/linkedBuyerToken";
import { getOnboardingState, isSmartOnboarding } from "@/core/onboardingState";
import { sharedSlot } from "@/core/state/sharedState";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { clipboard } from "@/platform/clipboard";
import { linkFeatures } from "../linkFeatures";

// With a buyer token, the server gives an order to the user. Stores hand it out in links, and on the clipboard.

const orderFromOnboarding = sharedSlot("buyerTokenOrderId", undefined);

/** Its function answers the order that belongs to the user's token, if there is one. */
export function useBuyerTokenOrderId() {
  const takeToken = useTokenTaker();
  const reportClipboardState = linkFeatures.useReportClipboardState();
  return async () => {
    const orderId = orderFromOnboarding.peek();
    if (orderId) {
      // Emptied on reading, so an order is answered once and the next call goes on to the
      // clipboard.
      orderFromOnboarding.value = undefined;
      return orderId;
    }
    try {
      // The await before takeToken matters: with a plain return its rejection would pass by this
      // catch and reach the caller.
      if (await clipboard.hasText()) return await takeToken(await clipboard.getText());
      // Only for a clipboard without text; otherwise takeToken has already made the report.
      await reportClipboardState({ hasClipboardPermission: true, pageType: PageType.Unknown });
    } catch {
      // The link then opens nothing.
    }
  };
}

export function useHandleBuyerTokenFromClipboard() {
  const takeToken = useTokenTaker();
  return async () => {
    try {
      // Onboarding looks at the clipboard itself.
      if ((await getOnboardingState()) !== "completed" || isSmartOnboarding()) return;
      if (await clipboard.hasText()) await takeToken(await clipboard.getText());
    } catch {
      // The user did not ask for anything.
    }
  };
}

function useTokenTaker() {
  const { validateBuyerToken } = linkFeatures.useBuyerToken();
  const { createBuyerToken } = linkFeatures.useCreateBuyerToken();
  const reportClipboardState = linkFeatures.useReportClipboardState();
  return async (text: string) => {
    // Empty text never reaches the validation. It sends no token and is reported as missing
    // permission, even though hasText answered true just before.
    const buyerToken = text ? validateBuyerToken(text) : undefined;
    const result = buyerToken && (await createBuyerToken(buyerToken, { showProcessInfoToast: true }));
    // Comes after the token was sent, so a rejected createBuyerToken skips the report.
    await reportClipboardState({ buyerToken, hasClipboardPermission: !!text, pageType: PageType.Unknown });
    return (result || undefined)?.data?.corvaneBuyerTokenProcessor?.order?.id;
  };
}

interface TokenLink {
  corvaneBuyerToken?: string;
  shouldRedirectToOrder?: boolean;
  source?: string;
  displayClaimPromiseSheet?: boolean;
}

/** For the link behind the code on an order's status page. */
export function useOspUniversalLinkHandler() {
  const navigation = useTovoNavigation();
  const { createBuyerToken } = linkFeatures.useCreateBuyerToken();
  return async ({
    corvaneBuyerToken,
    shouldRedirectToOrder,
    source,
    displayClaimPromiseSheet,
  }: TokenLink) => {
    // A missing or malformed token ends here without a message or a change of screen.
    if (!corvaneBuyerToken || !linkFeatures.isValidCorvaneBuyerToken(corvaneBuyerToken)) return;
    if ((await getOnboardingState()) !== "completed" || isSmartOnboarding()) {
      keepLinkedBuyerToken(corvaneBuyerToken);
      return;
    }
    try {
      const result = await createBuyerToken(corvaneBuyerToken, { showProcessInfoToast: true });
      const orderId = result?.data?.corvaneBuyerTokenProcessor?.order?.id;
      // The token has been sent by now; only the move to the order depends on these two.
      if (!shouldRedirectToOrder || !orderId) return;
      const referral = { pageType: PageType.DeepLinkUrl, pageValue: source };
      navigation.navigate("App", {
        screen: "Home",
        params: { screen: "OrderManagement", params: { orderId, referral, displayClaimPromiseSheet } },
      });
    } catch (error) {
      // An error from Apollo's link chain, such as a failed request, keeps the token for another
      // try. Other errors only leave the warning below, which is written in both cases.
      if (LinkError.is(error)) keepForNextStart(corvaneBuyerToken);
      bugsnag.warn(
        `[useOspUniversalLinkHandler] error while trying to register user using OSP QR universal link ${error}`,
      );
    }
  };
}
