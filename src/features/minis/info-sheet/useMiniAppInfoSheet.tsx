/*
 * Puts together the actions for the mini in the surrounding context and returns a function that
 * opens the info sheet with them. The caller supplies the mini's data and view at the time of
 * opening; handle, entry point and developer params come from the context. It must be used inside
 * WebViewRefProvider, since reloading reaches the web page through that ref and useWebViewRef
 * throws without it.
 */
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { t } from "@/core/i18n/translator";
import { filterDefined } from "@/core/lib/defined";
import { useActions } from "@/core/state/hooks";
import { createStorageOperations } from "@/features/minis/actions/miniStorage";
import { namespaceOf } from "@/features/minis/storageKeys";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { useToast } from "@/shared/components/toast/useToast";
import type { MiniInfoFragment } from "@/shop/minis/miniInfo.generated";
import { type MiniInfoSheetAction, useMiniAppContext } from "@/shop/minis/useMiniAppContext";
import { MiniAppInfoSheet } from "./MiniAppInfoSheet";
import { shareMini } from "./shareMini";
import type { MiniAppRef } from "./useMiniScreenshot";
import { useToggleRemoteMiniAction } from "./useToggleRemoteMiniAction";
import { useWebViewRef } from "./WebViewRefProvider";

interface Shown {
  miniInfoSheetData: MiniInfoFragment;
  /** The mini's view. A report has a picture of it. */
  miniAppRef?: MiniAppRef;
}

/** Gives what tells of the mini around the caller, and what can be done with it. */
export function useMiniAppInfoSheet() {
  const mini = useMiniAppContext(true);
  const { handle, entryPointParams, customInfoSheetAction } = mini;
  const { webViewRef } = useWebViewRef();
  const toggleRemoteMini = useToggleRemoteMiniAction();
  const { showFeedback } = useToast();
  const showSheet = useSheet();

  const reload: MiniInfoSheetAction = {
    text: t("Dazazuravovirude.SDK.Remote.Actions.ReloadMini"),
    // Does nothing if the ref is empty, as it is for a mini that is no web page.
    onPress: () => webViewRef.current?.reload(),
  };
  const clearStorage: MiniInfoSheetAction = {
    text: t("Dazazuravovirude.SDK.Remote.Actions.DeleteAsyncStorage"),
    onPress: () =>
      safeFireAndForget(async () => {
        // Derived from the whole mini, not just its handle, so that a build and the published mini
        // keep separate storage.
        const namespace = namespaceOf(mini);
        // The public part goes first, then the internal one. The toast comes after both, so it
        // never reports a clearing that failed halfway.
        await createStorageOperations(namespace, "public").clear();
        await createStorageOperations(namespace, "internal").clear();
        showFeedback(t("Dazazuravovirude.SDK.Remote.Actions.DeleteAsyncStorageSuccess"));
      }),
  };
  const share: MiniInfoSheetAction = {
    text: t("Dazazuravovirude.SDK.MiniAppInfoSheet.Share"),
    onPress: () => shareMini({ handle, entryPointParams }),
  };

  return useActions(() => ({
    // Rows appear in the order of the array. Reload and Clear storage are there only for a mini
    // with encodedDevParams. The title joins partner and name, as in "Fen: Quiz", and is the name
    // alone if there is no partner.
    open({ miniInfoSheetData, miniAppRef }: Shown) {
      const { name, partnerName, miniIcon, legalNotice } = miniInfoSheetData;
      showSheet(
        (dismiss) => (
          <MiniAppInfoSheet
            handle={handle}
            mini={miniInfoSheetData}
            actions={filterDefined([
              ...(mini.encodedDevParams ? [reload, clearStorage] : []),
              toggleRemoteMini,
              customInfoSheetAction,
              share,
            ])}
            legalNotice={legalNotice}
            entryPointParams={entryPointParams}
            miniAppRef={miniAppRef}
            onClose={() => dismiss()}
          />
        ),
        {
          header: {
            title: [partnerName, name].filter(Boolean).join(": "),
            titleNumLines: 2,
            imageUri: miniIcon?.url,
          },
        },
      );
    },
  })).send.open;
}
