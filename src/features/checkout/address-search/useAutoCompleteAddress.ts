import { SupportedLocale } from "@app/schema";
import { useEffect, useRef, useState } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { useQuery } from "@/network/hooks/useQuery";
import { announce } from "@/shared/components/accessibility/announce";
import { AddressPredictionsDocument, type AddressPredictionsQuery } from "./addressSearch.generated";

/** Milliseconds between two questions while the user types. */
const PAUSE = 250;

/** The addresses that what is typed may stand for. */
export function useAutoCompleteAddress({
  initialText,
  countryCode,
}: {
  initialText: string;
  countryCode?: string;
}) {
  const [searchText, setSearchText] = useState(initialText);
  const [asked, setAsked] = useState("");
  /** They stay while others are looked for, until the text is emptied. */
  const [predictions, setPredictions] = useState<AddressPredictionsQuery["addressPredictions"]>([]);
  const latest = useRef(initialText);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const { send } = useActions(() => ({
    ask() {
      clearTimeout(timer.current);
      timer.current = undefined;
      setAsked(latest.current.trim());
    },
    onChangeSearchText(text: string) {
      latest.current = text;
      setSearchText(text);
      if (text.trim()) {
        timer.current ??= setTimeout(send.ask, PAUSE);
      } else {
        setPredictions([]);
        send.ask();
      }
    },
  }));
  useEffect(() => () => clearTimeout(timer.current), []);

  const { data } = useQuery(AddressPredictionsDocument, {
    variables: { searchText: asked, countryCode, locale: SupportedLocale.EN },
    skip: !asked,
    // Where the user lives is not to be kept on the phone letter by letter.
    fetchPolicy: "no-cache",
    // The address can be entered by hand.
    useDefaultErrorHandling: false,
    onError: bugsnag.warn,
    onCompleted({ addressPredictions }) {
      setPredictions(addressPredictions);
      announce(t("Search.SuggestionsFoundA11yAnnouncement", { count: addressPredictions.length }));
    },
  });
  return {
    searchText,
    onChangeSearchText: send.onChangeSearchText,
    predictions,
    hasFoundNothing: data?.addressPredictions.length === 0,
  };
}
