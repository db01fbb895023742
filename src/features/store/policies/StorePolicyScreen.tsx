import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import { Box } from "@/shared/components/box/Box";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { useOpenInAppLink } from "@/shared/components/in-app-link/useOpenInAppLink";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { type PolicyParams, policyPages } from "./policyPages";
import { useFetchHtml } from "./useFetchHtml";

const HtmlView = lazyScreen(() => import("@/shared/components/html/HtmlView"), "HtmlView")();

/** Something that a store has put down in writing, as a page of its own. */
export function StorePolicyScreen({ route }: { route: { params: PolicyParams } }) {
  const { type, url, rawHTML } = route.params;
  const { title, pageType } = policyPages[type];
  const page = useFetchHtml(url);
  const openInAppLink = useOpenInAppLink();
  const html = url ? page.html : rawHTML;
  return (
    <ScrollableLayout
      screenName={pageType}
      headerOptions={{ title: title(), hasLargeTitle: true }}
      loading={page.loading}
      LoadingComponent={<StorePolicyPlaceholder />}
    >
      {page.error ? (
        <QueryErrorView refetch={page.refetch} />
      ) : (
        <HtmlView
          html={html ?? ""}
          baseUrl={url}
          onLinkPressed={(link: string) => void openInAppLink(link)}
        />
      )}
    </ScrollableLayout>
  );
}

const StorePolicyPlaceholder = () => (
  <Box flex={1} marginHorizontal="screen-margin" testID="StorePolicyPlaceholder">
    <GreyParagraph first="80%" last="70%" />
    <GreyParagraph first="70%" last="50%" />
    <GreyParagraph first="70%" last="50%" />
  </Box>
);

const GreyParagraph = ({ first, last }: Record<"first" | "last", `${number}%`>) => (
  <Box gap="space-8" marginTop="space-24">
    <PlaceholderBox isText height={10} width={first} />
    <PlaceholderBox isText height={10} width="70%" />
    <PlaceholderBox isText height={10} width={last} />
  </Box>
);
