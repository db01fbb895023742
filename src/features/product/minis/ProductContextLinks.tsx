import { MiniEntryPointLocationEnum, MiniEntryPointTypeEnum } from "@app/schema";
import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { useQuillet } from "@/analytics/useQuillet";
import { extractIdFromGID } from "@/core/lib/globalIds";
import { useProductDetails } from "@/features/product/context";
import { StorePolicyRow } from "@/features/store/policies/StorePolicyRow";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";
import { useNavigateToMini } from "@/shop/minis/useNavigateToMini";
import { contextLinkParams, getProductContextEntryPoints } from "./contextLinks";

const location = MiniEntryPointLocationEnum.PRODUCT_PAGE_CONTEXT_MENU;

/** The minis that know more of the product, such as its sizes. A page within a mini leads to no other. */
export function ProductContextLinks() {
  const { product, reze, selectedVariant } = useProductDetails();
  const { isRenderedInMini } = useMiniAppContext();
  const { reportEvent } = useQuillet();
  const navigateToMini = useNavigateToMini();
  if (!product.value || isRenderedInMini) return null;

  const productId = product.value.id;
  const entryPointParams = contextLinkParams({
    productId,
    variantId: selectedVariant.value?.id,
    reze: reze.value ?? undefined,
  });
  const { rezeGID } = entryPointParams;
  return getProductContextEntryPoints(product.value).map(({ __typename, mini, actionText }) => {
    if (!mini || !actionText) return null;
    const { handle } = mini;
    return (
      <TrackingPixel
        key={`${handle}-${actionText}`}
        id={`${handle}_${location}`}
        onImpression={() =>
          reportEvent({
            type: "minis_impression",
            miniId: handle,
            productId: extractIdFromGID(productId),
            rezeId: rezeGID ? extractIdFromGID(rezeGID) : undefined,
            entryPointLocation: location,
            entryPointType: __typename,
          })
        }
      >
        <StorePolicyRow
          title={actionText}
          paddingVertical="space-8"
          onPress={() =>
            void navigateToMini({
              id: handle,
              entryPoint: { location, type: MiniEntryPointTypeEnum.LINK },
              entryPointParams,
            })
          }
        />
      </TrackingPixel>
    );
  });
}
