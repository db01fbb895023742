import { type ReactNode, useState } from "react";
import { useMutation } from "@/network/hooks/useMutation";
import type { MiniTarget } from "@/shop/minis/miniAppParams";
import {
  type InMiniAppContextType,
  MiniAppContext,
  type MiniAppError,
  type MiniInfoSheetAction,
  type MiniNavigationError,
} from "@/shop/minis/useMiniAppContext";
import { MiniScopesGrantDocument } from "./miniInfo.generated";
import { isKnownScope } from "./scopes";
import { useAcceptedByUser } from "./useAcceptedByUser";
import { type OpenedMini, useResolvedMini } from "./useResolvedMini";

type Props = OpenedMini &
  Pick<
    MiniTarget,
    "entryPoint" | "entryPointKey" | "entryPointParams" | "extensionContext" | "extensionData" | "initialUrl"
  > &
  Pick<InMiniAppContextType, "onMiniFailedToRun"> & { children: ReactNode };

/** Stands around everything that a mini's screen shows, and knows the mini. */
export function MiniAppContextProvider({ id, children, ...opened }: Props) {
  const { encodedDevParams, remoteMiniParams } = opened;
  const { isDevelopers, ...resolved } = useResolvedMini({ id, encodedDevParams, remoteMiniParams });
  const accepted = useAcceptedByUser({ isDevelopers, ...resolved });
  const [grantScopes] = useMutation(MiniScopesGrantDocument);

  const [navigationError, setNavigationError] = useState<MiniNavigationError>();
  const [miniAppError, setMiniAppError] = useState<MiniAppError>();
  const [isMiniAppClosing, setIsMiniAppClosing] = useState(false);
  const [customInfoSheetAction, setCustomInfoSheetAction] = useState<MiniInfoSheetAction>();
  const [discountCodeByRezeCorvaneId, setDiscountCodes] = useState<{ [corvaneId: string]: string }>({});

  async function acceptScopes() {
    const scopes = (resolved.mini?.scopesV2 ?? []).map(({ name }) => name).filter(isKnownScope);
    if (!scopes.length) return;
    // Its answer changes what the cache knows of the mini, and with it this context.
    const { data } = await grantScopes({ variables: { miniHandle: resolved.handle, scopes } });
    const refusal = data?.miniScopesGrant?.userErrors[0]?.message;
    if (!data?.miniScopesGrant?.mini || refusal) throw new Error(refusal ?? "The scopes were not granted");
  }

  return (
    <MiniAppContext
      value={{
        ...opened,
        ...resolved,
        ...accepted,
        isRenderedInMini: true,
        acceptScopes,
        navigationError: resolved.navigationError ?? navigationError,
        setNavigationError,
        miniAppError,
        setMiniAppError,
        isMiniAppClosing,
        setIsMiniAppClosing,
        customInfoSheetAction,
        setCustomInfoSheetAction,
        discountCodeByRezeCorvaneId,
        setRezeDiscountCodeInCart: ({ rezeCorvaneId, discountCode }) =>
          setDiscountCodes((codes) => ({ ...codes, [rezeCorvaneId]: discountCode })),
      }}
    >
      {children}
    </MiniAppContext>
  );
}
