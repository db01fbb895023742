import { useState } from "react";
import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { IMAGE_SIZE, RowThumbnail } from "./RowThumbnail";
import { Thumbnail } from "./Thumbnail";

interface Props {
  url?: string | null;
  /** Such as a store's logo, for when there is no picture or it doesn't come. */
  fallbackUrl?: string | null;
}

/** Keeps the texts of all rows in line. */
const BellPicture = () => (
  <Box
    width={IMAGE_SIZE}
    height={IMAGE_SIZE}
    alignItems="center"
    justifyContent="center"
    borderRadius="radius-8"
    backgroundColor="bg-fill-secondary"
  >
    <Icon name="bell" size="m" color="text-secondary" />
  </Box>
);

export function NotificationImage({ url, fallbackUrl }: Props) {
  const [failedUrl, setFailedUrl] = useState<string>();
  const [failedFallback, setFailedFallback] = useState<string>();
  if (url && url !== failedUrl) return <RowThumbnail url={url} onError={() => setFailedUrl(url)} />;
  if (!fallbackUrl || fallbackUrl === failedFallback) return <BellPicture />;
  return (
    <Thumbnail
      image={fallbackUrl}
      onError={() => setFailedFallback(fallbackUrl)}
      resizeMode="contain"
      width={IMAGE_SIZE}
      height={IMAGE_SIZE}
      borderRadius="radius-8"
    />
  );
}
