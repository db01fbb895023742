import { PageType } from "@/core/currentPage/pageType";
import type { StackScreen } from "@/navigation/stacks/registry";
import { withCustomizableAnimation } from "@/navigation/stacks/withCustomizableAnimation";
import type { ProductPageParams } from "./context";

export default [
  {
    name: "Product.Details",
    getComponent: () => require("./page/ProductDetailsScreen").ProductDetailsScreen,
    initialParams: {
      pageType: PageType.Product,
      autoReportPageView: true,
      mapParamsToPageViewConfig: ({ productId }: ProductPageParams) => ({ pageValue: productId }),
    },
    options: withCustomizableAnimation({ headerShown: false }),
    getId: ({ params }) => params?.productId,
  },
] as const satisfies readonly StackScreen[];
