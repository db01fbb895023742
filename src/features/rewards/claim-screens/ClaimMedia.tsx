import { StyleSheet } from "react-native";
import { Box } from "@/shared/components/box/Box";
import { GradientBackground } from "@/shared/components/gradient/GradientBackground";
import { FastImage } from "@/shared/components/images/FastImage";
import { CoinStack } from "../claim-sheets/CoinStack";
import type { SheetParams } from "../claim-sheets/customization";
import { VideoBackground } from "../claim-sheets/VideoBackground";

type Props = Pick<
  SheetParams,
  "backgroundColor" | "backgroundVideoUrl" | "backgroundVideoPlaceholderUrl" | "image"
>;

const sheen = { colors: ["rgba(255,255,255,0.2)", "rgba(255,255,255,0)"] };

/** The campaign's own film or picture above a claim's words, or else coins. */
export const ClaimMedia = ({
  backgroundColor = "bg-fill-brand",
  backgroundVideoUrl,
  backgroundVideoPlaceholderUrl,
  image,
}: Props) => (
  <Box
    flexGrow={1}
    flexBasis={220}
    alignItems="center"
    justifyContent="center"
    overflow="hidden"
    borderBottomLeftRadius="radius-28"
    borderBottomRightRadius="radius-28"
  >
    <GradientBackground backgroundColor={backgroundColor} overlay={sheen} />
    {backgroundVideoUrl ? (
      <VideoBackground url={backgroundVideoUrl} placeholderURL={backgroundVideoPlaceholderUrl} />
    ) : image ? (
      <FastImage source={{ uri: image }} style={StyleSheet.absoluteFill} />
    ) : (
      <CoinStack size={180} />
    )}
  </Box>
);
