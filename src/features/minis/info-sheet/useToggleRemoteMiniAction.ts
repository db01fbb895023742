import { safeFireAndForget } from "@/core/crash/bugsnag";
import { isThirdPartyMini } from "@/features/minis/catalogue";
import { useForceRemoteMini, useRemoteMiniAppParamsCache } from "@/shop/minis/remoteMini";
import { type MiniInfoSheetAction, useMiniAppContext } from "@/shop/minis/useMiniAppContext";
import { useNavigateToMini } from "@/shop/minis/useNavigateToMini";

/** For those who write a mini that comes with the app: changes between that one and their own build. */
export function useToggleRemoteMiniAction(): MiniInfoSheetAction | undefined {
  const mini = useMiniAppContext(true);
  const { isRemote, remoteMiniParams } = mini;
  const developed = useRemoteMiniAppParamsCache()?.handle;
  const { setForceRemoteMini } = useForceRemoteMini();
  const navigateToMini = useNavigateToMini();

  const handle = isRemote ? remoteMiniParams?.handle : mini.handle;
  if (!handle || handle !== developed || !isThirdPartyMini(handle)) return undefined;
  return {
    text: isRemote ? "Use production version of the mini" : "Use development version of the mini",
    onPress(close) {
      const { entryPoint, entryPointKey, entryPointParams, extensionContext, extensionData, initialUrl } =
        mini;
      const opened = { id: handle, entryPoint, entryPointParams };
      safeFireAndForget(() =>
        isRemote
          ? navigateToMini(opened, false)
          : navigateToMini({ ...opened, entryPointKey, extensionContext, extensionData, initialUrl }, true),
      );
      setForceRemoteMini(!isRemote);
      close();
    },
  };
}
