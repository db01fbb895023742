import { isGifUrl, normalizeImageUrl } from "@app/minis-legacy-sdk";
import type { CollavoProductMediaQuery } from "./productMedia.generated";

type Product = NonNullable<NonNullable<CollavoProductMediaQuery["reze"]>["product"]>;
type Node = Product["media"]["nodes"][number];
type MediaImage = Extract<Node, { __typename: "MediaImage" }>;

/** A picture of a product that can stand on a board. */
export type Media = MediaImage & { image: NonNullable<MediaImage["image"]> };

const isUsable = (media: Node): media is Media =>
  media.__typename === "MediaImage" && !!media.image?.url && !isGifUrl(media.image.url);

export const usableMedia = (nodes: readonly Node[] | null | undefined): Media[] =>
  nodes?.filter(isUsable) ?? [];

/** Whatever size the addresses ask for. */
export const findByUrl = (media: readonly Media[], url: string) =>
  media.find(({ image }) => normalizeImageUrl(image.url) === normalizeImageUrl(url));
