// Posts and films of the sandbox store: with them a mini's screens can be tried without its partner.
import { MINIS_SANDBOX_REZE_GID } from "@app/minis-sdk";
import { CDN_ORIGIN } from "@/core/endpoints";
import type { MiniCollectionItem, MiniEntryPoint } from "../hooks/MinisParamsProvider";
import type { PostItem } from "./posts/ShoppablePost";
import type { ShoppableVideo } from "./videos/CrossMerchantShoppableVideo";

const cdn = (file: string) => `${CDN_ORIGIN}/cdn/${file}`;
const productIds = (...ids: number[]) => ids.map((id) => `gid://corvane/Product/${id}`);

const pieces = [
  {
    picture: cdn("isla-cedar-canoe-103104-1"),
    video: cdn("lookbook-1.mp4"),
    products: productIds(103104, 103103, 103105),
  },
  {
    picture: cdn("tansy-quad-roller-skates-103106-1"),
    video: cdn("lookbook-2.mp4"),
    products: productIds(103106, 103107),
  },
  {
    picture: cdn("alder-match-football-103108-1"),
    video: cdn("lookbook-1.mp4"),
    products: productIds(103108),
  },
  {
    picture: cdn("haven-tennis-racket-103105-1"),
    video: cdn("lookbook-2.mp4"),
    products: productIds(103105, 103107),
  },
].map((piece, index) => ({ ...piece, externalId: String(index + 1) }));

export const videoCollectionV2EntrypointFixture = {
  type: "VIDEO_COLLECTION_V2",
  location: "STORE_PAGE",
  collectionItems: pieces.map(
    ({ externalId, picture, video, products }): MiniCollectionItem => ({
      externalId,
      fallbackImage: { url: picture },
      relatedProducts: products.map((productId) => ({ productId })),
      video: { embeddedUrl: video },
      rezeId: MINIS_SANDBOX_REZE_GID,
    }),
  ),
} satisfies MiniEntryPoint;

export const shoppablePostsFixture: readonly PostItem[] = pieces.map(({ externalId, picture, products }) => ({
  externalId,
  image: { url: picture },
  relatedProductsIds: products,
}));

export const shoppableVideosFixture: readonly ShoppableVideo[] = pieces.map(
  ({ externalId, picture, video, products }) => ({
    externalId,
    videoUrl: video,
    fallbackImageUrl: picture,
    relatedProductsIds: products,
    // The number alone, as partners' services have it.
    rezeId: MINIS_SANDBOX_REZE_GID.slice(MINIS_SANDBOX_REZE_GID.lastIndexOf("/") + 1),
  }),
);
