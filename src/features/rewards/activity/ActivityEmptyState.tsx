import { t } from "@/core/i18n/translator";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { Box } from "@/shared/components/box/Box";
import { CoinPicture } from "./CoinPicture";
import { Slides } from "./Slides";

const text = (key: string) => t(`TovoCash.ActivityRefresh.ActivityEmptyState.${key}`);

/** For who has had no cash yet. */
export function ActivityEmptyState() {
  const { navigate } = useTovoNavigation();
  const slides = [
    {
      title: text("Slide1.Title"),
      description: text("Slide1.Description"),
      picture: <CoinPicture icon="sparkle-filled" />,
    },
    {
      title: text("Slide2.Title"),
      description: text("Slide2.Description"),
      picture: <CoinPicture icon="plus-sign" />,
    },
    {
      title: text("Slide3.Title"),
      description: text("Slide3.DescriptionV2"),
      picture: <CoinPicture icon="navigation-cart-filled" />,
    },
  ];
  return (
    // The slides swipe over the whole width.
    <Box flexGrow={1} justifyContent="center" marginHorizontal="-space-20" paddingVertical="space-24">
      <Slides slides={slides} lastLabel={text("StartShopping")} onDone={() => navigate("Home")} />
    </Box>
  );
}
