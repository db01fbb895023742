import { StackActions, useNavigation } from "@react-navigation/native";
import { useCallback } from "react";
import type { CheckoutParams } from "@/shop/checkout/checkoutTarget";
import { checkoutParamsOf } from "./checkoutSteps";

/** Ends the onboarding: the payment takes its place, so that nobody comes back from there to its forms. */
export function useContinueToReview() {
  const navigation = useNavigation();
  return useCallback(
    (params: CheckoutParams) => {
      navigation.getParent()?.dispatch(StackActions.replace("ReviewAndPay", checkoutParamsOf(params)));
    },
    [navigation],
  );
}
