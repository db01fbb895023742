import { useWindowDimensions } from "react-native";
import { CoverImage } from "@/features/store/media/CoverImage";
import { CoverVideo } from "@/features/store/media/CoverVideo";
import { useStoreScreenContext } from "@/features/store/page/context";
import { resizeImageForFullWidth } from "@/shared/components/images/imageUrls";
import type { useHeaderSection } from "./useHeaderSection";

interface Props {
  header: NonNullable<ReturnType<typeof useHeaderSection>>;
  /** In points. */
  height: number;
}

/** Fills a header with the merchant's video or picture, if there is one. */
export function HeaderMedia({ header: { title, media, style }, height }: Props) {
  const { scrollY } = useStoreScreenContext();
  const { width } = useWindowDimensions();
  const picture = media.coverImage ?? media.thumbnailImage;
  const pictureUrl = resizeImageForFullWidth(picture);
  const { overlay } = style;
  const common = {
    height,
    scrollY,
    colorRange: overlay && [overlay.startingScrimColor, overlay.endingScrimColor],
  };
  if (media.videoUrl) {
    return (
      <CoverVideo
        {...common}
        rezeName={title ?? ""}
        url={media.videoUrl}
        thumbnailUrl={pictureUrl}
        width={width}
      />
    );
  }
  return pictureUrl && <CoverImage {...common} uri={pictureUrl} thumbhash={picture?.thumbhash} />;
}
