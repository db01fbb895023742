import type { Photo } from "@app/minis-legacy-sdk";
import type { Avatar } from "./avatars";

type Picture = { url: string } | null;
type Setting = { value?: string | null } | null;

/** What the server tells of the page that the mini was opened from. */
export interface ExtensionData {
  product?: {
    id: string;
    title: string;
    featuredImage?: Picture;
    variants?: { nodes?: readonly { id: string; image?: Picture }[] | null } | null;
    miniEnabled?: Setting;
  } | null;
  reze?: { mycorvaneDomain?: { host: string } | null; miniEnabled?: Setting } | null;
}

/** One of the product's pictures, with the product or variant that it shows. */
export interface ProductImage {
  index: number;
  id: string;
  imageUrl?: string;
}

/** Who tries the product on. */
export type Face = { photo: Photo } | { avatar: Avatar };

export type Routes = {
  Home: undefined;
  Avatar: undefined;
  /** `faceImageUrl` is shown for as long as it takes. */
  Loading: { faceImageUrl: string; face: Face };
  Result: { resultImageUrl: string };
};
