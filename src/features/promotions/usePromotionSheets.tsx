import { useApolloClient } from "@apollo/client/react";
import { bugsnag } from "@/core/crash/bugsnag";
import { useActions } from "@/core/state/hooks";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { useToast } from "@/shared/components/toast/useToast";
import { PromotionDetailsDocument } from "./promotions.generated";

// Links open them, so this comes with the first load. The sheets come when they open.

const getErrorSheet = lazyScreen(() => import("./PromotionClaimErrorSheet"), "PromotionClaimErrorSheet");
const getDetailsSheet = lazyScreen(() => import("./PromotionDetailsSheet"), "PromotionDetailsSheet");

const look = { cardPaddingBottom: "space-0" } as const;

export function usePromotionClaimErrorSheet() {
  const showSheet = useSheet();
  return useActions(() => ({
    show(refusal: { promotionId: string; errorCode: string; claimAgain: () => void }) {
      const Sheet = getErrorSheet();
      showSheet((dismiss) => <Sheet {...refusal} dismiss={dismiss} />, look);
    },
  })).send.show;
}

/** Gives what shows a promotion's details, once they have come. */
export function usePromotionDetailsSheet() {
  const client = useApolloClient();
  const showSheet = useSheet();
  const { showErrorWithNetworkCheck } = useToast();
  return useActions(() => ({
    async show({ promotionId }: { promotionId: string }) {
      try {
        const { data } = await client.query({
          query: PromotionDetailsDocument,
          variables: { handle: promotionId },
          // A claim changes them.
          fetchPolicy: "network-only",
        });
        if (!data?.promotion) throw new Error(`There is no promotion ${promotionId}`);
        const { title, description, imageUrl } = data.promotion;
        const details = { promotionId, title: title ?? "", description: description ?? "", imageUrl };
        const Sheet = getDetailsSheet();
        showSheet((dismiss) => <Sheet {...details} dismiss={dismiss} />, look);
      } catch (error) {
        bugsnag.warn(error);
        showErrorWithNetworkCheck();
      }
    },
  })).send.show;
}
