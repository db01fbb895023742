import { useEffect, useState } from "react";
import { log } from "@/observability/metrics";
import { isPageThere } from "@/platform/webPage";
import type { OrderInMenuFragment } from "./orderMenu.generated";

/** The store's return policy, once it is known that it can be read. */
export function useReturnPolicyUrl(order: OrderInMenuFragment | null | undefined) {
  const returnPolicyUrl = order?.reze?.policies?.returnPolicy?.embedUrl;
  const orderId = order?.id;
  const [foundUrl, setFoundUrl] = useState<string>();
  useEffect(() => {
    if (!returnPolicyUrl) return;
    const question = new AbortController();
    isPageThere(returnPolicyUrl, question.signal).then(
      (isThere) => {
        if (isThere && !question.signal.aborted) setFoundUrl(returnPolicyUrl);
      },
      (error) => {
        if (question.signal.aborted) return;
        log(error, { message: "Error fetching return policy", returnPolicyUrl, orderId });
      },
    );
    return () => question.abort();
  }, [returnPolicyUrl, orderId]);
  return returnPolicyUrl === foundUrl ? foundUrl : undefined;
}
