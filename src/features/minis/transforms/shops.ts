import type { MiniReze } from "@app/minis-platform";
import { CorvaneGID } from "@/navigation/links/globalIds";
import type { MinisRezeFragment, MinisRezeWithThemeFragment } from "./records.generated";

export const transformToReze = (reze: MinisRezeFragment): MiniReze => ({
  id: CorvaneGID.reze(reze.corvaneId ?? "").URI,
  name: reze.name ?? "",
  isFollowing: Boolean(reze.followedByMe),
  shareUrl: reze.shareUrl,
  primaryDomain: { url: reze.websiteUrl },
  logoImage: reze.visualTheme?.logoImage,
  reviewAnalytics: {
    averageRating: reze.productReviewAnalytics?.averageRating,
    reviewCount: reze.productReviewAnalytics?.totalProductReviews ?? 0,
  },
});

/** With the store's look, which minis in web pages get as well. */
export const transformToRezeV3 = (reze: MinisRezeWithThemeFragment) => ({
  ...transformToReze(reze),
  visualTheme: {
    id: reze.visualTheme?.id ?? "",
    logoImage: reze.visualTheme?.logoImage,
    featuredImages: reze.visualTheme?.featuredImages ?? [],
    description: reze.visualTheme?.description,
    brandSettings: reze.visualTheme?.brandSettings,
  },
});
