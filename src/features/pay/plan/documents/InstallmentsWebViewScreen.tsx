import type { PageType } from "@/core/currentPage/pageType";
import { useTheme } from "@/shared/components/theme/theme";
import { LenderPage } from "./LenderPage";
import { customStylesFor, themedDocument } from "./themedDocument";

interface Props {
  route: { params: { installmentsHtml: string; pageType?: PageType; country?: string } };
}

/** A document of the lender's in the app's own look. */
export function InstallmentsWebViewScreen({ route: { params } }: Props) {
  const { installmentsHtml, pageType, country } = params;
  return (
    <LenderPage html={themedDocument(installmentsHtml, useTheme(), customStylesFor(pageType, country))} />
  );
}
