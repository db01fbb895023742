import { Platform } from "react-native";
import type { PageType } from "@/core/currentPage/pageType";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { useTheme } from "@/shared/components/theme/theme";
import { LenderPage } from "./LenderPage";
import { customStylesFor, themedDocument } from "./themedDocument";

interface Props {
  route: { params: { installmentsHtml: string; pageType?: PageType; country?: string } };
}

/** A document of the lender's in the app's own look. */
export function InstallmentsWebViewScreen({ route: { params } }: Props) {
  const { installmentsHtml, pageType, country } = params;
  const { fontScale } = useTextScaleSettings();
  // Android's web views let their text grow by themselves.
  const textScale = Platform.OS === "android" ? 1 : fontScale;
  const styles = customStylesFor(pageType, country);
  return <LenderPage html={themedDocument(installmentsHtml, useTheme(), styles, textScale)} />;
}
