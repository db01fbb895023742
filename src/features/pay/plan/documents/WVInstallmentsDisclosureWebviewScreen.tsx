import type { PageType } from "@/core/currentPage/pageType";
import { useReportPageViewOnLoad } from "@/navigation/pageViews/useReportPageViewOnLoad";
import { LenderPage } from "./LenderPage";

interface Props {
  route: { params: { installmentsHtml: string; pageType: PageType } };
}

/** A document whose look the law lays down: it is shown as it came. */
export function WVInstallmentsDisclosureWebviewScreen({ route: { params } }: Props) {
  useReportPageViewOnLoad(params.pageType);
  return <LenderPage html={params.installmentsHtml} />;
}
