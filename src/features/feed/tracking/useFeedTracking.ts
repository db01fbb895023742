/*
 * Gives the components inside a feed section the functions that report what the user saw, pressed
 * or held there. Each function builds its data when called, from the surrounding section, the
 * current feed id and the current page view. Views and presses of products, other entities and the
 * section go out twice: first as a recommendation event, then as a buyer event with the
 * advertising ids added. A sponsored section also notifies the advertisement tracker between the
 * two. Long presses, actions and interactions send a single event and no buyer event.
 */
import { useBuyerEvent } from "@/analytics/buyerEvents/useBuyerEvent";
import { useQuillet } from "@/analytics/useQuillet";
import { EntityType, type InteractionType, type PageType } from "@/analytics/vocabulary";
import { safeParseInt, safeParseIntOrUndefined } from "@/core/lib/integers";
import { useActions } from "@/core/state/hooks";
import { useTovoAdTracker } from "@/features/feed/ads/useTovoAdTracker";
import { useFeed } from "@/features/feed/context/FeedContext";
import { type SectionTrackingValues, useFeedSectionContext } from "@/features/feed/context/sectionContext";
import { getAdMetadata } from "@/features/feed/incentives/normalizeTovoCashIncentive";
import type { AdMetadata } from "@/features/feed/serverTypes";
import { isRezeSubject, isTextUnderlayWithDiscount } from "@/features/feed/vocabulary/sections";
import {
  type ActionEventData,
  actionEventData,
  type EntityEventData,
  entityEventData,
  impressionIdOf,
  type ProductNode,
  productEventData,
  sectionEventData,
} from "./eventData";

interface LongPress {
  entityId: string;
  entityType: EntityType;
  blurred?: boolean;
  /**
   * Already a number, unlike the store ids of the other entities, which are parsed from text.
   */
  brokerId?: number;
}

interface Interaction {
  interactionType: InteractionType;
  entityId: string;
  entityType: EntityType;
  /** Default: the current page, as for the next one. */
  pageType?: PageType;
  pageViewUuid?: string;
}

/**
 * Reports from inside a section of the server-driven feed. Who pays for an advertisement goes only into the
 * buyer events and those about advertisements.
 */
export function useFeedTracking() {
  const { reportEvent, page } = useQuillet();
  const { entityImpression, entityClicked } = useBuyerEvent();
  const { tovoAdOnView, tovoAdOnPress } = useTovoAdTracker();
  const { feedId } = useFeed();
  const { trackingValues: section } = useFeedSectionContext();

  const { send } = useActions(() => {
    // A function rather than a constant, so that the feed id and page view are those at the time
    // of the report. The peek reads the feed id without subscribing to it.
    const here = () => ({ section, feedId: feedId.peek(), pageViewUuid: page.getPageViewUuid() });

    // Shared by presses on the section, its header and its footer, which differ in the entity
    // type; only the first passes a media address.
    const pressSection = (entityType: EntityType, details?: { mediaUrl?: string | null }) => {
      const { reze, ad, adIds } = sponsorOf(section);
      const data = { ...sectionEventData(here(), entityType), ...details };
      reportEvent({ type: "entity_recommendation_clicks", ...data });
      if (ad) tovoAdOnPress(ad);
      // The store's id and the advertising ids are added here and not to data, which keeps them
      // out of the recommendation event above.
      entityClicked({ ...data, corvaneRezeId: safeParseIntOrUndefined(reze?.corvaneId), ...adIds });
    };

    return {
      productViewed(item: ProductNode) {
        const { isRestricted, corvaneRezeId, adMetadata } = item.product.eventData;
        // A view names the corvaneRezeId and the restriction in its recommendation event too; a
        // press gives the former to the buyer event alone.
        const data = { ...productEventData(here(), item), isRestricted, corvaneRezeId };
        reportEvent({ type: "entity_recommendation_impressions", ...data });
        entityImpression({ ...data, ...adIdsOf(adMetadata) });
      },
      productPressed(item: ProductNode) {
        const { corvaneRezeId, adMetadata } = item.product.eventData;
        const data = productEventData(here(), item);
        reportEvent({ type: "entity_recommendation_clicks", ...data });
        entityClicked({ ...data, corvaneRezeId, ...adIdsOf(adMetadata) });
      },

      entityViewed(entity: EntityEventData) {
        // The store id stays that of the section here, whereas a press replaces it with the
        // entity's own.
        const data = {
          ...entityEventData(here(), entity),
          corvaneRezeId: safeParseIntOrUndefined(entity.item.reze?.corvaneId),
          isReferral: entity.referral,
        };
        reportEvent({ type: "entity_recommendation_impressions", ...data });
        entityImpression({ ...data, adResponseId: entity.adResponseId, campaignId: entity.campaignId });
      },
      entityPressed(entity: EntityEventData) {
        // An absent or zero press position falls back to the card's column: 0 on a card in column
        // 2 reports 2.
        const data = { ...entityEventData(here(), entity), xPos: entity.xPos || entity.item.xPos };
        reportEvent({ type: "entity_recommendation_clicks", ...data });
        entityClicked({
          ...data,
          adResponseId: entity.adResponseId,
          campaignId: entity.campaignId,
          corvaneRezeId: safeParseIntOrUndefined(entity.corvaneRezeId),
          // Not the section's: a card can lead to another store.
          brokerId: safeParseIntOrUndefined(entity.brokerId),
        });
      },
      // Takes only the section's id from its metadata, without the algorithm, subject or position
      // that the other reports carry.
      entityLongPressed({ entityId, entityType, blurred, brokerId }: LongPress) {
        reportEvent({
          type: "entity_recommendation_long_press",
          sectionId: section.metadata?.sectionId,
          entityType,
          entityId,
          blurred,
          brokerId,
        });
      },

      // Takes the labels off before reporting, so only a press says which action it was about.
      entityActionImpressed({ actionsLabels: _, ...action }: ActionEventData) {
        reportEvent({ type: "entity_recommendation_impressions", ...actionEventData(here(), action) });
      },
      entityActionPressed(action: ActionEventData) {
        reportEvent({ type: "entity_recommendation_clicks", ...actionEventData(here(), action) });
      },

      sectionViewed() {
        // The store is known even when it pays for nothing, so its id is reported either way; only
        // ad depends on an advertisement.
        const { reze, ad, adIds } = sponsorOf(section);
        const { underlay, sectionYPos } = section;
        const data = {
          ...sectionEventData(here(), EntityType.FeedSection),
          corvaneRezeId: reze?.corvaneId ? safeParseInt(reze.corvaneId) : undefined,
          mediaUrl: mediaUrlOf(section),
          priceRuleId: isTextUnderlayWithDiscount(underlay) ? underlay.entityId : undefined,
        };
        reportEvent({ type: "entity_recommendation_impressions", ...data });
        // The tracker gets the section's place in the feed with a view: column 0 and, for a
        // section at index 3, row 3. A press passes the advertisement without a position.
        if (ad) tovoAdOnView({ ...ad, xPos: 0, yPos: sectionYPos });
        entityImpression({ ...data, ...adIds });
      },
      sectionPressed() {
        pressSection(EntityType.FeedSection, { mediaUrl: mediaUrlOf(section) });
      },
      sectionHeaderPressed() {
        pressSection(EntityType.FeedSectionHeader);
      },
      sectionFooterPressed() {
        pressSection(EntityType.FeedSectionFooter);
      },

      interaction({ interactionType, entityId, entityType, pageType, pageViewUuid }: Interaction) {
        // The entity's id travels as the interaction's value. Its type appears only within the
        // impression id, which matches that of the entity's view during the same page view.
        reportEvent({
          type: "interaction",
          interactionType,
          interactionValue: entityId,
          pageType,
          pageViewUuid: pageViewUuid ?? page.getPageViewUuid(),
          impressionId: impressionIdOf(here(), entityType, entityId),
        });
      },
    };
  });
  return send;
}

/**
 * The campaign's handle is reported as its id. Without an advertisement both keys are present but
 * undefined.
 */
const adIdsOf = (ad: AdMetadata | null | undefined) => ({
  adResponseId: ad?.adResponseId,
  campaignId: ad?.campaignHandle,
});

/** The store that the section is about, with what to report when it pays for its place. */
function sponsorOf({ subject }: SectionTrackingValues) {
  // A subject that is not a store leaves this undefined, and then no advertisement is built below.
  const reze = isRezeSubject(subject) ? subject.reze : undefined;
  const metadata = getAdMetadata(reze?.tovoCashIncentive);
  const adIds = adIdsOf(metadata);
  // Needs both a response id and a store id, otherwise the chain ends in a falsy value that
  // callers must test before use. With "ad-1" and store "42" it is an object whose brokerId is the
  // number 42.
  const ad = metadata?.adResponseId &&
    reze?.id && {
      ...adIds,
      adType: metadata.adType,
      campaignCountryCode: metadata.campaignCountryCode,
      brokerId: safeParseInt(reze.id),
    };
  return { reze, adIds, ad };
}

/**
 * The video wins when there are both. The image's address is used only if the video or its address
 * is null or undefined.
 */
const mediaUrlOf = ({ backgroundVideo, backgroundImage }: SectionTrackingValues) =>
  backgroundVideo?.url ?? backgroundImage?.url;
