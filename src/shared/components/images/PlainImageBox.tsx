import { Image, type ImageProps } from "react-native";
import type { BoxTokenProps } from "@/shared/components/box/Box";
import { useResolver } from "@/shared/components/theme/theme";

interface PlainImageBoxProps extends Omit<ImageProps, keyof BoxTokenProps>, BoxTokenProps {}

/**
 * For pictures that come with the app; it takes theme tokens.
 *
 * @noUseSignals
 */
export function PlainImageBox(props: PlainImageBoxProps) {
  return <Image {...(useResolver().box(props) as ImageProps)} />;
}
