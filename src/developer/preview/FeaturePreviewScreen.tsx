import { useEffect, useRef } from "react";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { produceEventBusEvent } from "@/core/eventBus";
import { FeatureFlag } from "@/core/flags/ids";
import { useFeatureFlag } from "@/core/flags/useFeatureFlag";
import { sleep } from "@/core/lib/sleep";
import { useActions } from "@/core/state/hooks";
import { CachedAsyncStorage } from "@/core/storage/CachedAsyncStorage";
import { ASYNC_STORAGE_KEYS } from "@/core/storage/keys";
import { setPersistedState } from "@/core/storage/persistedState";
import { useUrlNavigationHandler } from "@/navigation/links/openUrl";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { createPreviewHeaderFromUrl } from "@/network/links/previewHeader";

interface Props {
  route: { params?: { url?: string; redirectUrl?: string } };
}

/** Draws nothing: it turns on the preview that its link asks for, and makes way for home. */
export function FeaturePreviewScreen({ route }: Props) {
  const { url, redirectUrl } = route.params ?? {};
  const isStaff = useFeatureFlag(FeatureFlag.InternalTools);
  const navigation = useTovoNavigation();
  const openUrl = useUrlNavigationHandler();
  const hasRun = useRef(false);

  const { send } = useActions(() => ({
    run() {
      if (hasRun.current) return;
      hasRun.current = true;
      const isAllowed = isStaff && !!url;
      if (isAllowed) {
        setPersistedState(ASYNC_STORAGE_KEYS.previewHeader, createPreviewHeaderFromUrl(url));
        // Or the next requests would still go without the preview.
        CachedAsyncStorage.clearCache(ASYNC_STORAGE_KEYS.previewHeader);
      }
      navigation.navigate("App", { screen: "Home", params: { screen: "Home.Index", params: {}, pop: true } });
      if (!isAllowed) return;
      produceEventBusEvent("feed_dev_server_action");
      if (!redirectUrl) return;
      safeFireAndForget(async () => {
        // The home tab goes back to its first screen as it renders, and would take a page above it along.
        await sleep(100);
        await openUrl({ url: redirectUrl });
      });
    },
  }));
  useEffect(() => send.run(), [send]);
  return null;
}
