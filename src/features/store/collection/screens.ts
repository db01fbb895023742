import { PageType } from "@/core/currentPage/pageType";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import type { StackScreen } from "@/navigation/stacks/registry";
import type { CollectionParams } from "./useCollection";

export default [
  {
    name: "Store.Collection.Details",
    getComponent: lazyScreen(() => import("./CollectionDetailsScreen"), "CollectionDetailsScreen"),
    initialParams: {
      pageType: PageType.CollectionDetails,
      autoReportPageView: true,
      mapParamsToPageViewConfig: ({ collectionId }: CollectionParams) => ({ pageValue: collectionId }),
    },
    options: { headerShown: false },
    getId: ({ params }) => params && `${params.rezeId}/${params.collectionId}`,
  },
] as const satisfies readonly StackScreen[];
