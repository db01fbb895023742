import { useState } from "react";
import { IMAGE_SIZE, RowThumbnail } from "./RowThumbnail";
import { Thumbnail } from "./Thumbnail";

interface Props {
  url?: string | null;
  /** Such as a store's logo, for when there is no picture or it doesn't come. */
  fallbackUrl?: string | null;
}

export function NotificationImage({ url, fallbackUrl }: Props) {
  const [failedUrl, setFailedUrl] = useState<string>();
  if (url && url !== failedUrl) return <RowThumbnail url={url} onError={() => setFailedUrl(url)} />;
  if (!fallbackUrl) return null;
  return (
    <Thumbnail
      image={fallbackUrl}
      resizeMode="contain"
      width={IMAGE_SIZE}
      height={IMAGE_SIZE}
      borderRadius="radius-8"
    />
  );
}
