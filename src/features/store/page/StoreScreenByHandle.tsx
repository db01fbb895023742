import { useRoute } from "@react-navigation/native";
import { useEffect } from "react";
import type { PageType } from "@/core/currentPage/pageType";
import { useActions } from "@/core/state/hooks";
import { AfterInteraction } from "@/navigation/chrome/AfterInteraction";
import { useGoHome } from "@/navigation/useGoHome";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import { Box } from "@/shared/components/box/Box";
import { FullscreenSpinner } from "@/shared/components/small-views/FullscreenSpinner";
import { StoreByHandleDocument } from "@/shop/store/openStore.generated";
import { useNavigateToStore } from "@/shop/store/useNavigateToStore";

interface Params {
  /** The page that the store is opened from. */
  source: PageType;
  params: {
    rezeHandle: string;
    /** Opens this collection, and not the store. */
    collectionId?: string;
    showTovoCashSpendableInfo?: boolean;
    promotedProductId?: string;
    adToken?: string;
  };
}

/** Links name a store by its handle. Makes way for the store as soon as it is found. */
export const StoreScreenByHandle = () => (
  <Box flex={1} backgroundColor="bg-fill">
    <AfterInteraction>
      <Resolver />
    </AfterInteraction>
  </Box>
);

function Resolver() {
  const { source, params } = useRoute().params as Params;
  const { rezeHandle, collectionId, ...forStore } = params;
  const navigation = useTovoNavigation();
  const { navigateToStore } = useNavigateToStore();
  const goHome = useGoHome();
  const { data, error } = useQuerySignal(StoreByHandleDocument, {
    variables: { handle: rezeHandle },
    fetchPolicy: "cache-first",
    useDefaultErrorHandling: false,
  });
  const rezeId = data.value?.reze?.id;
  const isUnknown = !rezeId && (!!data.value || !!error.value);

  const { send } = useActions(() => ({
    open(id: string) {
      if (collectionId) {
        const collection = { rezeId: id, collectionId, referralPageType: source };
        navigation.replace("Store.Collection.Details", collection);
      } else navigateToStore({ source, params: { ...forStore, rezeId: id }, replace: true });
    },
    goHome,
  }));
  useEffect(() => {
    if (rezeId) send.open(rezeId);
    else if (isUnknown) send.goHome();
  }, [rezeId, isUnknown, send]);
  return <FullscreenSpinner />;
}
