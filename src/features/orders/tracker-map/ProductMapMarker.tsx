import { FadeInUp } from "react-native-reanimated";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { ProductMapCard } from "./ProductMapCard";

/** Comes down onto the map once the place below it can be seen. */
const appearing = FadeInUp.delay(300);

export const ProductMapMarker = ({ images }: { images?: readonly string[] }) => (
  <ReanimatedBox entering={appearing} pointerEvents="none">
    <ProductMapCard productImages={images} />
  </ReanimatedBox>
);
