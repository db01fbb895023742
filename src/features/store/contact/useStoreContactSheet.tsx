import { useApolloClient } from "@apollo/client/react";
import { useEffect, useRef } from "react";
import { useCurrentPageData } from "@/core/currentPage/context";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { useToast } from "@/shared/components/toast/useToast";
import { StoreContactSheet } from "./StoreContactSheet";
import { StoreContactInfoDocument } from "./storeContact.generated";

interface Options {
  /** The sheet then opens without waiting. */
  prefetch?: boolean;
  /** Nothing is asked for: there is nobody to reach. */
  skip?: boolean;
}

/** Gives what shows how to reach a store. */
export function useStoreContactSheet(rezeId: string | undefined, { prefetch, skip }: Options = {}) {
  const client = useApolloClient();
  const showSheet = useSheet();
  const { getPageViewUuid } = useCurrentPageData();
  const { showErrorWithNetworkCheck } = useToast();
  const ask = (id: string) => client.query({ query: StoreContactInfoDocument, variables: { rezeId: id } });
  const isAsking = useRef(false);

  const { send } = useActions(() => ({
    fetchAhead(id: string) {
      // Whoever presses later is told what is wrong.
      ask(id).catch(() => undefined);
    },
    async showContactSheet() {
      if (!rezeId || skip || isAsking.current) return;
      isAsking.current = true;
      const askedOn = getPageViewUuid();
      const reze = await ask(rezeId).then(
        ({ data }) => data?.reze,
        () => undefined,
      );
      isAsking.current = false;
      // The user has gone on meanwhile.
      if (getPageViewUuid() !== askedOn) return;
      if (!reze) return showErrorWithNetworkCheck();
      const address = reze.businessAddress?.formatted;
      showSheet(
        (dismissModal) => <StoreContactSheet contacts={reze.contacts ?? []} dismiss={dismissModal} />,
        {
          header: reze.name ? { title: t("Store.ContactSheet.Header", { store: reze.name }) } : undefined,
          footer: address?.length
            ? { supportingCaption: address.join(", "), containerProps: { paddingTop: "space-12" } }
            : undefined,
        },
      );
    },
  }));
  const aheadId = prefetch && !skip ? rezeId : undefined;
  useEffect(() => {
    if (aheadId) send.fetchAhead(aheadId);
  }, [aheadId, send]);
  return send.showContactSheet;
}
