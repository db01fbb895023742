import { useStoreScreenColors } from "@/features/store/colors/context";
import { darkColorOf } from "@/features/store/colors/storeColors";
import { useStoreScreenContext } from "@/features/store/page/context";
import { Box } from "@/shared/components/box/Box";
import { AnnouncementList } from "./AnnouncementList";

// TODO(store): stays in sight above the page, gives way while the user scrolls down, and comes back.
/** A store's announcements, on its own colour, dark enough for light texts. */
export function StoreAnnouncements() {
  const { rezeId, reze, announcements } = useStoreScreenContext();
  const color = useStoreScreenColors().background.value;
  if (!announcements.value?.length) return null;
  return (
    <Box
      paddingVertical="space-16"
      backgroundColor="bg-fill-fixed-dark"
      style={color ? { backgroundColor: darkColorOf(color) } : undefined}
    >
      <AnnouncementList
        announcements={announcements.value}
        rezeId={rezeId}
        rezeCorvaneId={reze.value?.corvaneId}
        isFeatured={!!reze.value?.featuredIn?.length}
      />
    </Box>
  );
}
