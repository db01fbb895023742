import { useApolloClient } from "@apollo/client/react";
import { CarrierSuggestion } from "@app/schema";
import { debounce } from "es-toolkit/function/debounce";
import { useEffect, useMemo, useState } from "react";
import {
  CarriersDocument,
  type CarrierToChooseFragment,
  SuggestCarriersDocument,
} from "./carriers.generated";

interface Typed {
  trackingNumber: string;
  searchText: string;
}
type Carriers = readonly CarrierToChooseFragment[];
interface Shown {
  carriers: Carriers;
  isAnswer: boolean;
}
const NOTHING: Shown = { carriers: [], isAnswer: false };

const TYPING_PAUSE = 250;
const MIN_TRACKING_NUMBER = 6;
const MIN_SEARCH_TEXT = 2;

/** The carriers that a tracking number or a name could mean, while the user types either. None may be known for it. */
export function useCarriers() {
  const client = useApolloClient();
  const [{ carriers, isAnswer }, setShown] = useState<Shown>(NOTHING);

  const actions = useMemo(() => {
    let latest: Typed = { trackingNumber: "", searchText: "" };

    const afterTyping = (find: (typed: Typed) => Promise<Carriers>) =>
      debounce(async (typed: Typed) => {
        // What is shown stays when the request fails.
        const found = await find(typed).catch(() => undefined);
        const isLatest =
          typed.trackingNumber === latest.trackingNumber && typed.searchText === latest.searchText;
        if (found && isLatest) setShown({ carriers: found, isAnswer: true });
      }, TYPING_PAUSE);

    const suggest = afterTyping(async ({ trackingNumber: text }) => {
      const input = { text, type: CarrierSuggestion.TRACKING_CODE };
      const { data } = await client.query({ query: SuggestCarriersDocument, variables: { input } });
      return data?.suggestCarriers ?? [];
    });
    const search = afterTyping(async ({ searchText }) => {
      const { data } = await client.query({ query: CarriersDocument, fetchPolicy: "cache-first" });
      const wanted = searchText.toLowerCase();
      return data?.carriers?.nodes.filter(({ name }) => name?.toLowerCase().includes(wanted)) ?? [];
    });

    /** Of what is too short to ask about, nobody knows that it means none. */
    const forgetUnknown = () => setShown((last) => (last.carriers.length ? last : NOTHING));

    return {
      suggestCarriers(trackingNumber: string) {
        latest = { ...latest, trackingNumber };
        if (trackingNumber.length >= MIN_TRACKING_NUMBER) suggest(latest);
        else forgetUnknown();
      },
      searchCarriers(searchText: string) {
        latest = { ...latest, searchText };
        if (searchText.length >= MIN_SEARCH_TEXT) search(latest);
        else if (searchText) forgetUnknown();
        else setShown(NOTHING);
      },
      stop() {
        suggest.cancel();
        search.cancel();
      },
    };
  }, [client]);
  useEffect(() => actions.stop, [actions]);

  const { suggestCarriers, searchCarriers } = actions;
  return { carriers, isUnknown: isAnswer && carriers.length === 0, suggestCarriers, searchCarriers };
}
