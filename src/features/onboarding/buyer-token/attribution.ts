import { AttributionSource, SignInMediumTypeEnum, type UserSetAttributionInput } from "@app/schema";
import { isValidCorvaneShortBuyerToken } from "./buyerToken";

// How the user came to the app, as the server is told of it.

/** By a store's page about their order. */
export const attributionOfToken = (buyerToken: string): UserSetAttributionInput => ({
  medium: SignInMediumTypeEnum.osp,
  attributionSource: isValidCorvaneShortBuyerToken(buyerToken)
    ? AttributionSource.CLIPBOARD_SHORT_TOKEN
    : AttributionSource.CLIPBOARD_LONG_TOKEN,
  buyerTokenProcessed: true,
  buyerToken,
});

export const organicAttribution: UserSetAttributionInput = {
  medium: SignInMediumTypeEnum.organic,
  attributionSource: AttributionSource.FALLBACK,
};
