import { ImageCollection, VideoCollection } from "@app/minis-legacy-sdk/blocks";

/** What the server tells of the store. */
export interface StoreBlockData {
  reze?: {
    id: string;
    mycorvaneDomain?: { host?: string | null } | null;
    /** JSON of the partner's settings for the store. */
    metafield?: { value?: string | null } | null;
  } | null;
}

interface Settings {
  items?: { id: string; imageURL?: string; videoURL?: string }[];
  feedType?: string;
  layout?: string;
  title?: string;
}

/** Some of the store's posts, in its page. Each opens the mini. */
export function StoreBlock({ extensionData }: { extensionData?: StoreBlockData | null }) {
  const settings: Settings = JSON.parse(extensionData?.reze?.metafield?.value ?? "{}");
  const { items = [], feedType = "IMAGE", layout = "CAROUSEL", title } = settings;
  if (!items.length) return null;
  if (feedType !== "IMAGE") {
    const videos = items.map(({ id, imageURL = "", videoURL = "" }) => ({
      externalId: id,
      fallbackImage: { url: imageURL },
      video: { url: videoURL },
    }));
    return <VideoCollection title={title} items={videos} />;
  }
  const images = items.flatMap(({ id, imageURL }) =>
    imageURL ? { externalId: id, image: { url: imageURL } } : [],
  );
  return <ImageCollection title={title} items={images} layout={layout} />;
}
