import { useSafeAreaInsets } from "react-native-safe-area-context";
import { PageType } from "@/core/currentPage/pageType";
import { BaseLayout } from "@/navigation/chrome/BaseLayout";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { Box } from "@/shared/components/box/Box";
import type { StorefrontWebViewParams } from "@/shop/storefront/useNavigateToStorefrontWebview";
import { StorefrontWebviewComponent } from "./StorefrontWebviewComponent";

interface Props {
  route: { params: StorefrontWebViewParams };
}

/** A merchant's own page as a screen that covers all others. */
export function StorefrontWebviewScreen({ route }: Props) {
  const { uri, ...params } = route.params;
  const { goBack } = useTovoNavigation();
  const { top } = useSafeAreaInsets();
  return (
    <BaseLayout screenName={PageType.StorefrontWebview}>
      <Box flex={1} style={{ paddingTop: top }}>
        <StorefrontWebviewComponent {...params} storefrontUrl={uri} onClose={goBack} />
      </Box>
    </BaseLayout>
  );
}
