// What minis get of products, stores and orders, whichever API the host had it from. All ids are global ones, such as
// gid://corvane/Product/100101.

export type MiniPageInfo = { hasNextPage: boolean; endCursor: string | null };

export type MiniMoney = {
  /** A decimal number as text. */
  amount: string;
  currencyCode: string;
};

export type MiniImage = {
  id?: string | null;
  url: string;
  altText?: string | null;
  /** Hidden until the user wants to see it. */
  sensitive?: boolean | null;
};

export type MiniProduct = {
  id: string;
  title: string;
  featuredImage?: MiniImage | null;
  reze: { id: string; name: string };
  defaultVariantId?: string;
  /** Among the user's favourites. */
  isFavorited: boolean;
  price?: MiniMoney | null;
  /** Before a reduction. */
  compareAtPrice?: MiniMoney | null;
  reviewAnalytics: { averageRating?: number | null; reviewCount?: number | null };
  referral?: boolean | null;
};

export type MiniProductVariant = {
  id: string;
  title: string;
  isFavorited: boolean;
  image?: MiniImage | null;
  price?: MiniMoney | null;
  compareAtPrice?: MiniMoney | null;
};

export type MiniReze = {
  id: string;
  name: string;
  isFollowing: boolean;
  shareUrl?: string | null;
  primaryDomain: { url?: string | null };
  logoImage?: MiniImage | null;
  reviewAnalytics: { averageRating?: number | null; reviewCount: number };
};

export type MiniOrder = {
  id: string;
  name: string;
  lineItems: MiniOrderLineItem[];
  reze: MiniReze | null;
};

export type MiniOrderLineItem = {
  productTitle: string;
  variantTitle: string | null;
  quantity: number;
  product: MiniProduct | null;
};

export type MiniProductMedia = { id: string; alt: string | null } & (
  | { mediaContentType: "IMAGE"; image: MiniImage | null }
  | { mediaContentType: "VIDEO"; previewImage: MiniImage | null; sources: MiniVideoSource[] }
  | { mediaContentType: "EXTERNAL_VIDEO"; previewImage: MiniImage | null; embedUrl: string }
  | {
      mediaContentType: "MODEL_3D";
      previewImage: MiniImage | null;
      sources: { format: string; url: string }[];
    }
);

export type MiniVideoSource = {
  format: string;
  mimeType?: string | null;
  url: string;
  width?: number | null;
  height?: number | null;
};

/** The user's favourites are one, too. */
export type MiniProductList = {
  id: string;
  publicId?: string | null;
  name?: string | null;
  privacyStatus?: "PRIVATE" | "PUBLIC";
  items: MiniProductListItem[];
};

export type MiniProductListItem = { product: MiniProduct; variant: MiniProductVariant };
