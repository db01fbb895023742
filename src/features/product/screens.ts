import { PageType } from "@/core/currentPage/pageType";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import type { StackScreen } from "@/navigation/stacks/registry";
import { withCustomizableAnimation } from "@/navigation/stacks/withCustomizableAnimation";
import type { ProductPageParams } from "./context";

const productPage = (pageType: PageType) =>
  ({
    initialParams: {
      pageType,
      autoReportPageView: true,
      mapParamsToPageViewConfig: ({ productId }: ProductPageParams) => ({ pageValue: productId }),
    },
    options: withCustomizableAnimation({ headerShown: false }),
    getId: ({ params }) => params?.productId,
  }) satisfies Partial<StackScreen>;

export default [
  {
    name: "Product.Details",
    getComponent: lazyScreen(() => import("./page/ProductDetailsScreen"), "ProductDetailsScreen"),
    ...productPage(PageType.Product),
  },
  {
    name: "Product.Universal",
    getComponent: lazyScreen(
      () => import("./page/UniversalProductDetailsScreen"),
      "UniversalProductDetailsScreen",
    ),
    ...productPage(PageType.UniversalProduct),
  },
  {
    name: "Product.Details.Carousel",
    getComponent: lazyScreen(() => import("./viewer/MediaCarouselScreen"), "MediaCarouselScreen"),
    options: { headerShown: false, animation: "fade" },
  },
] as const satisfies readonly StackScreen[];
