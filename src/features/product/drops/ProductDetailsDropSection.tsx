import type { SharedValue } from "react-native-reanimated";
import { useProductDetails } from "@/features/product/context";
import { Box } from "@/shared/components/box/Box";
import { useOpenInAppLink } from "@/shared/components/in-app-link/useOpenInAppLink";
import { DropsSection } from "./DropsSection";

interface Props {
  /** Shrinks the pictures while the user registers. */
  dropMediaShrinkValue: SharedValue<number>;
}

/** The way into a drop, in the place of buying until the server lets the user in. */
export function ProductDetailsDropSection({ dropMediaShrinkValue }: Props) {
  const { product, reze, showDropSection, route } = useProductDetails();
  const openPage = useOpenInAppLink();
  const productDrop = product.value?.productDrop;
  const { name, policies } = reze.value ?? {};
  if (!name || !productDrop || !showDropSection.value) return null;
  const privacyPolicyUrl = policies?.privacyPolicy?.embedUrl;
  return (
    <Box paddingHorizontal="screen-margin">
      <DropsSection
        key={productDrop.id}
        productDrop={productDrop}
        rezeName={name}
        registrationToken={route.value.params?.dropRegistrationToken}
        dropMediaShrinkPercent={dropMediaShrinkValue}
        onPressPrivacy={privacyPolicyUrl ? () => void openPage(privacyPolicyUrl) : undefined}
      />
    </Box>
  );
}
