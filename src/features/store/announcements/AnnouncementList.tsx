import { useWindowDimensions } from "react-native";
import { FadeInRight } from "react-native-reanimated";
import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { AnnouncementCard } from "@/features/store/offers/AnnouncementCard";
import { AutomaticDiscountCard } from "@/features/store/offers/AutomaticDiscountCard";
import { DiscountCard } from "@/features/store/offers/DiscountCard";
import { DiscountOfferCard } from "@/features/store/offers/DiscountOfferCard";
import { TovoCashBoostCampaignCard, TovoCashCashbackCard } from "@/features/store/offers/TovoCashCards";
import type { StoreAnnouncement } from "@/features/store/page/context";
import { useStoreSection } from "@/features/store/sections/sectionContext";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { Shelf } from "@/shared/components/shelf/Shelf";
import { Spacing } from "@/shared/components/theme/sizes";
import { classifyAnnouncement, offerPixels } from "./announcementKind";
import { useAnnouncementReports } from "./useAnnouncementReports";
import { useAnnouncementSheet } from "./useAnnouncementSheet";

interface Props {
  announcements: readonly StoreAnnouncement[];
  rezeId: string;
  rezeCorvaneId?: string | null;
  /** The store takes part in the current shopping event. */
  isFeatured?: boolean;
}

/** Of a card that has others beside it: the next one looks in. */
const MAX_WIDTH = 300;
const STAGGER = 60;

/** A card for each thing that a store announces, side by side. */
export function AnnouncementList({ announcements, rezeId, rezeCorvaneId, isFeatured }: Props) {
  const { generateTrackingId } = useStoreSection();
  const reports = useAnnouncementReports({ rezeId, rezeCorvaneId });
  const { width } = useWindowDimensions();
  const available = width - 2 * Spacing["screen-margin"];
  const cardWidth =
    announcements.length > 1 ? Math.min(MAX_WIDTH, available - Spacing["space-24"]) : available;

  const pixelOf = (announcement: StoreAnnouncement) => {
    const known = classifyAnnouncement(announcement);
    return known.kind === "offer"
      ? `${offerPixels[known.offer.__typename]}:${known.offer.id}`
      : generateTrackingId({ announcement: announcement.title });
  };
  return (
    <Shelf
      data={announcements}
      keyExtractor={(announcement, index) => `${index}:${pixelOf(announcement)}`}
      snapScroll
      cardWidth={cardWidth}
      renderItem={({ item, index }) => (
        <ReanimatedBox flexGrow={1} width={cardWidth} entering={FadeInRight.delay(index * STAGGER)}>
          <TrackingPixel
            id={pixelOf(item)}
            onImpression={() => reports.seen(item, index)}
            style={{ flexGrow: 1 }}
          >
            <Card announcement={item} rezeId={rezeId} isFeatured={isFeatured} onPress={reports.pressed} />
          </TrackingPixel>
        </ReanimatedBox>
      )}
    />
  );
}

interface CardProps extends Pick<Props, "rezeId" | "isFeatured"> {
  announcement: StoreAnnouncement;
  onPress: (announcement: StoreAnnouncement) => void;
}

function Card({ announcement, rezeId, isFeatured, onPress }: CardProps) {
  const { show } = useAnnouncementSheet();
  const known = classifyAnnouncement(announcement);
  if (known.kind === "cashBack")
    return <TovoCashCashbackCard announcement={known.announcement} isFeatured={isFeatured} />;
  if (known.kind === "boost")
    return <TovoCashBoostCampaignCard announcement={known.announcement} isFeatured={isFeatured} />;
  if (known.kind === "plain") {
    const { title, details } = announcement;
    const open = () => {
      onPress(announcement);
      if (details) show(details);
    };
    return <AnnouncementCard message={title ?? ""} onPress={details ? open : undefined} />;
  }
  const { offer } = known;
  switch (offer.__typename) {
    case "AutomaticDiscount":
      return <AutomaticDiscountCard discount={offer} rezeId={rezeId} />;
    case "DiscountOffer":
      return <DiscountOfferCard offer={offer} />;
    case "CorvaneDiscount":
      return (
        <DiscountCard
          title={offer.shortDescription ?? ""}
          code={offer.code}
          constraints={offer.constraints}
        />
      );
  }
}
