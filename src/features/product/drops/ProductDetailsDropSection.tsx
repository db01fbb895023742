import type { SharedValue } from "react-native-reanimated";
import { useProductDetails } from "@/features/product/context";
import { getNavigationParams } from "@/features/store/policies/getNavigationParams";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { Box } from "@/shared/components/box/Box";
import { DropsSection } from "./DropsSection";

interface Props {
  /** Shrinks the pictures while the user registers. */
  dropMediaShrinkValue: SharedValue<number>;
}

/** The way into a drop, in the place of buying until the server lets the user in. */
export function ProductDetailsDropSection({ dropMediaShrinkValue }: Props) {
  const { product, reze, showDropSection, route } = useProductDetails();
  const { navigate } = useTovoNavigation();
  const productDrop = product.value?.productDrop;
  const { id: rezeId, name, policies } = reze.value ?? {};
  if (!rezeId || !name || !productDrop || !showDropSection.value) return null;
  const url = policies?.privacyPolicy?.embedUrl;
  return (
    <Box paddingHorizontal="screen-margin">
      <DropsSection
        key={productDrop.id}
        productDrop={productDrop}
        rezeName={name}
        registrationToken={route.value.params?.dropRegistrationToken}
        dropMediaShrinkPercent={dropMediaShrinkValue}
        onPressPrivacy={
          url
            ? () =>
                navigate("Store.Policy", getNavigationParams({ type: "privacy", rezeId, content: { url } }))
            : undefined
        }
      />
    </Box>
  );
}
