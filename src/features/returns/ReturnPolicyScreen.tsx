import { useEffect, useState } from "react";
import { getWebviewUserAgent } from "@/analytics/payload/userAgent";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { log } from "@/observability/metrics";
import { PerformanceMeasureView } from "@/observability/screens/PerformanceMeasureView";
import { usePerformanceMeasureProps } from "@/observability/screens/usePerformanceMeasureProps";
import { fetchPage, StillPage } from "@/platform/webPage";
import { Box } from "@/shared/components/box/Box";
import { Header } from "@/shared/components/header/Header";

export const PAGE_TYPE = PageType.ReturnPolicy;

interface Props {
  route: { params?: { url?: string; referralSectionName?: string } };
}

/** A store's return policy: a web page of its own. */
export function ReturnPolicyScreen({ route }: Props) {
  const { url } = route.params ?? {};
  const { goBack } = useTovoNavigation();
  const html = usePolicy(url);
  const [isLoaded, setLoaded] = useState(false);
  const closeButton = {
    icon: "cross",
    accessibilityLabel: t("OrderFirstOrderDetails.CloseButtonA11yLabel"),
    onPress: goBack,
  } as const;

  return (
    <PerformanceMeasureView performanceMeasureProps={usePerformanceMeasureProps([isLoaded])}>
      <Box flex={1} backgroundColor="bg-fill">
        <Header modal backgroundColor="bg-fill" left={[closeButton]} />
        <Box flex={1} paddingHorizontal="space-8">
          {url && html !== undefined && (
            <StillPage
              html={html}
              url={url}
              applicationName={getWebviewUserAgent()}
              onLoad={() => setLoaded(true)}
            />
          )}
        </Box>
      </Box>
    </PerformanceMeasureView>
  );
}

/** Undefined while it is fetched, empty when that fails. */
function usePolicy(url: string | undefined) {
  const [policy, setPolicy] = useState<{ url: string; html: string }>();
  useEffect(() => {
    if (!url) return;
    let isWanted = true;
    const show = (html: string) => isWanted && setPolicy({ url, html });
    fetchPage(url).then(
      (html) => show(fitToPhone(html)),
      (error) => {
        log(error, { url });
        console.error("Failed to fetch the URL", url, error);
        show("");
      },
    );
    return () => {
      isWanted = false;
    };
  }, [url]);
  return policy?.url === url ? policy?.html : undefined;
}

const PHONE_HEAD =
  '<meta name="viewport" content="width=device-width, initial-scale=1.0, height=device-height, ' +
  'minimum-scale=1.0, user-scalable=0"><style>.hidden { display: none; }</style>';

const fitToPhone = (html: string) => html.replaceAll("<head>", `<head>${PHONE_HEAD}`);
