import { PageType } from "@/core/currentPage/pageType";
import type { AppTheme } from "@/shared/components/theme/theme";

/** Laid over the others, by page type and country. */
const INSTALLMENTS_WEB_VIEW_CUSTOM_STYLES: { [pageType: string]: { [country: string]: string } } = {
  [PageType.InstallmentsPaymentPurchaseTerms]: { CA: "h1 { margin-top: 48px !important; }" },
};

export const customStylesFor = (pageType: PageType | undefined, country: string | undefined) =>
  (pageType && country && INSTALLMENTS_WEB_VIEW_CUSTOM_STYLES[pageType]?.[country]) || "";

/** Lets the lender's text look like the app's own. Its links can't be followed. */
export function themedDocument(
  html: string,
  { colors, spacing, textVariants, type }: AppTheme,
  customStyles = "",
  textScale = 1,
) {
  const { fontSize, lineHeight } = textVariants.bodySmall;
  const size = `font-size: ${fontSize.phone * textScale}px !important;`;
  const text = `${size} line-height: ${lineHeight.phone * textScale}px !important;`;
  const gap = `${spacing["space-24"]}px`;
  return `<html><head>
<meta name="viewport" content="width=device-width, initial-scale=1.0, height=device-height, minimum-scale=1.0, user-scalable=0">
<style>
* { font-family: -apple-system, Roboto, sans-serif; margin: 0; color: ${colors.text} !important; ${size} background-color: ${colors["bg-fill"]} !important; }
html { ${text} margin: ${gap} 0; }
body { padding: ${gap} !important; -webkit-user-select: none; user-select: none; }
p, li, ul, h1, h2, h3, h4, h5, h6 { ${text} color: ${colors.text} !important; margin: 0 0 ${gap}; }
a { pointer-events: none !important; text-decoration: none !important; }
img { max-width: 100%; height: auto; margin-top: ${spacing["space-8"]}px; }
.logo { background: transparent !important; ${type === "dark" ? "filter: invert() grayscale() !important;" : ""} }
table, th, td { border-color: ${colors.text} !important; }
.hidden { display: none; }
${customStyles}
</style></head><body>${html}</body></html>`;
}
