import { EphemeralMessageHandleEnum } from "@app/schema";
import { useEffect, useMemo, useState } from "react";
import { getFirstLaunchDate } from "@/core/firstLaunch";
import type { HomePopup } from "@/features/home/popups/homePopup";
import { useEphemeralMessages } from "@/network/session/EphemeralMessagesProvider";
import { TermsUpdateSheet } from "./TermsUpdateSheet";
import { termsUpdate } from "./termsUpdate";

const HANDLE = EphemeralMessageHandleEnum.TOS_AND_PP_20231106;
const CHANGED_ON = "2023-11-06";

/** Whoever came later has agreed to the present terms. Undefined until known. */
function useKnewFormerTerms() {
  const [knewThem, setKnewThem] = useState<boolean>();
  useEffect(() => {
    void getFirstLaunchDate().then((date) => setKnewThem(date < CHANGED_ON));
  }, []);
  return knewThem;
}

/** The home screen's notice of new terms. It returns until the user has confirmed it, or the server says so. */
export function useTermsOfServiceAndPrivacyPolicySheet(): HomePopup {
  const { ephemeralMessages, areEphemeralMessagesLoading, ephemeralMessageMarkAsViewed } =
    useEphemeralMessages();
  const knewFormerTerms = useKnewFormerTerms();
  const message = ephemeralMessages?.find(({ handle }) => handle === HANDLE);
  const isDue = !!ephemeralMessages && (message ? !message.viewed : knewFormerTerms);
  const isLoading = areEphemeralMessagesLoading || knewFormerTerms === undefined;
  const status = isLoading ? "loading" : isDue ? "active" : "inactive";

  return useMemo(
    () => ({
      id: "TermsOfServiceAndPrivacyPolicySheet",
      type: "sheet",
      status,
      render: ({ onDismiss }) => <TermsUpdateSheet update={termsUpdate()} onDismiss={onDismiss} />,
      dismiss: () => void ephemeralMessageMarkAsViewed(HANDLE),
    }),
    [status, ephemeralMessageMarkAsViewed],
  );
}
