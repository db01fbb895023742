import { Box, type BoxProps, FastImage, FastImageBox, type FastImageBoxProps } from "@app/minis-sdk";
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";

export interface ImageBoxProps extends FastImageBoxProps {
  /** Lies on the picture. */
  children?: ReactNode;
}

/** A picture from any host that takes theme tokens, or its placeholder while it has no source. */
export function ImageBox({ children, ...props }: ImageBoxProps) {
  if (!children || !props.source) return <FastImageBox {...props} />;
  const { source, resizeMode, tintColor, blurRadius, onLoad, onError, onLoadEnd, ...box } = props;
  const { placeholderSpinner, ...look } = box;
  return (
    <Box overflow="hidden" {...(look as BoxProps)}>
      <FastImage
        {...{ source, resizeMode, tintColor, blurRadius, onLoad, onError, onLoadEnd }}
        style={StyleSheet.absoluteFill}
      />
      {children}
    </Box>
  );
}
