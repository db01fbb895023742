import { useState } from "react";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { PackagePicture } from "@/shop/orders/PackagePicture";
import { IMAGE_SIZE, RowThumbnail } from "./RowThumbnail";

export function AnnouncementImage({ image }: { image?: { url?: string | null } | null }) {
  const [failedUrl, setFailedUrl] = useState<string>();
  const url = image?.url;
  if (url && url !== failedUrl) {
    return <RowThumbnail testID="ANNOUNCEMENT_IMAGE" url={url} onError={() => setFailedUrl(url)} />;
  }
  return (
    <Box
      testID="ANNOUNCEMENT_FALLBACK_IMAGE"
      accessibilityLabel={t("OrdersList.TrackerCard.ThumbnailA11yLabel")}
      width={IMAGE_SIZE}
      height={IMAGE_SIZE}
      overflow="hidden"
      borderRadius="radius-8"
      borderWidth={0.5}
      borderColor="border-image"
    >
      <PackagePicture size={IMAGE_SIZE} />
    </Box>
  );
}
