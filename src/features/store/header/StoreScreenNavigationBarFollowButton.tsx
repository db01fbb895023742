import { PageType } from "@/core/currentPage/pageType";
import { useStoreScreenColors } from "@/features/store/colors/context";
import { DYNAMIC_STORE_PILL_HEIGHT } from "@/features/store/page/metrics";
import type { ImageRecord } from "@/shared/components/images/imageRecord";
import { HIT_SLOP_10 } from "@/shared/components/layout/metrics";
import { BorderRadii } from "@/shared/components/theme/sizes";
import { FollowButton } from "@/shop/store/follow/FollowButton";
import { useReportFollow } from "@/shop/store/follow/useReportFollow";

interface Props {
  rezeId: string;
  rezeImage?: ImageRecord | null;
  followedByMe: boolean;
  /** As high as the page's pills, and in the store's colours. */
  storeBranded?: boolean;
}

export function StoreScreenNavigationBarFollowButton({ storeBranded = false, ...store }: Props) {
  const { adjustedBackgroundColor, borderStyle } = useStoreScreenColors();
  const reportFollow = useReportFollow(PageType.Store);
  return (
    <FollowButton
      {...store}
      variant="bg-overlay-highlight"
      hitSlop={HIT_SLOP_10}
      maxFontSizeMultiplier={1.5}
      backgroundColor={storeBranded ? adjustedBackgroundColor.value : undefined}
      containerStyle={
        storeBranded
          ? [
              { minWidth: 88, height: DYNAMIC_STORE_PILL_HEIGHT, borderRadius: BorderRadii["radius-max"] },
              borderStyle.value,
            ]
          : { minWidth: 100 }
      }
      onFollowPress={reportFollow}
    />
  );
}
