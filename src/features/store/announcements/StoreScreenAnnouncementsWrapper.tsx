import type { ReactNode } from "react";
import { useStoreScreenColors } from "@/features/store/colors/context";
import { useStoreScreenContext } from "@/features/store/page/context";
import { AnnouncementsWrapper } from "./AnnouncementsWrapper";

/** Puts what a store announces above its page. */
export function StoreScreenAnnouncementsWrapper({ children }: { children: ReactNode }) {
  const { rezeId, reze, announcements, ineligible, announcementsHeight, scrollY, atBottom } =
    useStoreScreenContext();
  return (
    <AnnouncementsWrapper
      // Offers are worth nothing where the app can't sell.
      announcements={ineligible.value ? undefined : announcements.value}
      rezeId={rezeId}
      rezeCorvaneId={reze.value?.corvaneId}
      isFeatured={!!reze.value?.featuredIn?.length}
      backgroundColor={useStoreScreenColors().background.value}
      announcementsHeight={announcementsHeight}
      scrollY={scrollY}
      atBottom={atBottom}
    >
      {children}
    </AnnouncementsWrapper>
  );
}
