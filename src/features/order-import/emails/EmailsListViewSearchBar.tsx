/*
 * A search field that debounces its text, so that typing "shoe" quickly ends in one search, not
 * four.
 */
import { debounce } from "es-toolkit/function/debounce";
import { useEffect } from "react";
import { t } from "@/core/i18n/translator";
import { useActions, useConst } from "@/core/state/hooks";
import { Box } from "@/shared/components/box/Box";
import { SearchInput } from "@/shared/components/search-input/SearchInput";

interface Props {
  /** Hears of what was typed once the user pauses. */
  onTextChange: (text: string) => void;
  onBlur?: () => void;
}

const TYPING_PAUSE = 250;

export function EmailsListViewSearchBar({ onTextChange, onBlur }: Props) {
  const { send } = useActions(() => ({ onTextChange }));
  // This has to stay the same function between renders, since each debounced function has a timer
  // of its own.
  const tell = useConst(() => debounce(send.onTextChange, TYPING_PAUSE));
  // Drops a call that is still waiting when the field unmounts.
  useEffect(() => () => tell.cancel(), [tell]);
  return (
    <Box paddingHorizontal="screen-margin" paddingVertical="space-8">
      <SearchInput placeholder={t("EmailsList.Search")} onChangeText={tell} onBlur={onBlur} />
    </Box>
  );
}
