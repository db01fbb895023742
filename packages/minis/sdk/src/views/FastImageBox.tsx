import { useResolver } from "../theme/theme";
import type { BoxTokenProps } from "./Box";
import { FastImage, type FastImageProps } from "./FastImage";
import { PlaceholderBox, type PlaceholderBoxProps } from "./PlaceholderBox";

export interface FastImageBoxProps extends Omit<FastImageProps, keyof BoxTokenProps>, BoxTokenProps {
  /** In the placeholder, which shows while there is no source. Default true. */
  placeholderSpinner?: boolean;
}

/** A picture from any host that takes theme tokens. Minis take `ImageBox`. */
export function FastImageBox({ placeholderSpinner = true, ...props }: FastImageBoxProps) {
  const resolver = useResolver();
  if (props.source) return <FastImage {...resolver.box(props)} />;
  return <PlaceholderBox {...(props as PlaceholderBoxProps)} spinner={placeholderSpinner} />;
}
