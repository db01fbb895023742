import { Box, type BoxProps } from "@/shared/components/box/Box";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import { isSvgImage } from "@/shared/components/images/imageUrls";
import { SvgUriWithCache } from "@/shared/components/images/SvgUriWithCache";
import { useTheme } from "@/shared/components/theme/theme";

interface Props extends BoxProps {
  /** Its address. */
  image: string;
  resizeMode?: "cover" | "contain";
  onError?: () => void;
}

/** A small picture, which may be a drawing. */
export function Thumbnail({ image, resizeMode, onError, children, ...box }: Props) {
  const { colors } = useTheme();
  return (
    <Box alignItems="center" justifyContent="center" overflow="hidden" {...box}>
      {isSvgImage(image) ? (
        <Box
          width="100%"
          height="100%"
          alignItems="center"
          justifyContent="center"
          backgroundColor="bg-fill-secondary"
        >
          <SvgUriWithCache uri={image} width="100%" height="100%" color={colors.text} onError={onError} />
        </Box>
      ) : (
        <FastImageBox
          source={{ uri: image }}
          width="100%"
          height="100%"
          resizeMode={resizeMode}
          onError={onError}
        />
      )}
      {children}
    </Box>
  );
}
