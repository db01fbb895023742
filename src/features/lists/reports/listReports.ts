import { ProductListPrivacyStatusEnum } from "@app/schema";
import { EntityType, InteractionType, type PageType, ProductListAction } from "@/analytics/vocabulary";
import { safeParseInt } from "@/core/lib/integers";
import type { Pipelines } from "./useFavoritesEventReporting";

interface NewList {
  listId: string;
  listName: string;
  privacyStatus?: string;
  /** Of the product that it begins with. */
  variantId?: string;
  brokerId?: string;
  productId?: string;
}

interface ProductOfStore {
  brokerId?: string;
  productId?: string;
}

interface ProductOnPage {
  productId?: string;
  pageType: PageType;
}

interface ListOnPage {
  /** The list's id. */
  entityId: string;
  pageType: PageType;
}

interface CardEventData {
  item: { id: string };
  xPos: number;
  yPos: number;
}

const privacyActions: { [status: string]: ProductListAction } = {
  [ProductListPrivacyStatusEnum.PRIVATE]: ProductListAction.MakePrivate,
  [ProductListPrivacyStatusEnum.PUBLIC]: ProductListAction.MakePublic,
};

/** Making, changing, opening and seeing lists. */
export function listReports({ reportEvent, buyer }: Pipelines) {
  const interaction = (
    interactionType: InteractionType,
    details: { brokerId?: number; entityId?: string; interactionValue?: string; pageType?: PageType } = {},
  ) =>
    reportEvent({
      type: "entity_interaction",
      interactionType,
      entityType: EntityType.ProductList,
      entityId: "",
      ...details,
    });

  const productInteraction = (type: InteractionType, { brokerId, productId }: ProductOfStore) =>
    interaction(type, { interactionValue: productId, brokerId: safeParseInt(brokerId) });

  const seen = (entity: Parameters<typeof buyer.entityImpression>[0]) => {
    reportEvent({ type: "entity_recommendation_impressions", ...entity });
    buyer.entityImpression(entity);
  };

  const card = ({ item, xPos, yPos }: CardEventData) => ({
    entityType: EntityType.ProductList,
    entityId: item.id,
    xPos,
    yPos,
    sectionId: "",
    sectionFormat: "ShelfLayout",
  });

  return {
    reportProductListCreated: (list: NewList) =>
      reportEvent({ type: "product_list_action", action: ProductListAction.Create, ...list }),
    reportProductListPrivacyUpdate: ({
      newStatus,
      ...list
    }: {
      listId: string;
      listName: string;
      newStatus: string;
    }) => reportEvent({ type: "product_list_action", action: privacyActions[newStatus], ...list }),
    reportProductListRename: (list: { listId: string; listName: string; oldListName: string }) =>
      reportEvent({ type: "product_list_action", action: ProductListAction.Rename, ...list }),
    reportProductListDelete: (list: { listId: string; listName: string }) =>
      reportEvent({ type: "product_list_action", action: ProductListAction.Delete, ...list }),

    reportResetInviteLinkTapped: (entityId: string) =>
      interaction(InteractionType.ProductListResetInviteLinkTapped, { entityId }),
    reportResetInviteLinkCancelled: (listId: string) =>
      reportEvent({
        type: "interaction",
        interactionType: InteractionType.ProductListResetInviteLinkCancelled,
        interactionValue: listId,
      }),
    /** The server has answered, whatever it said. */
    reportResetInviteLink: (list: { listId: string; listName: string }) =>
      reportEvent({ type: "product_list_action", action: ProductListAction.ResetInviteLink, ...list }),

    reportAddToProductListSheetShown: (product: ProductOfStore) =>
      productInteraction(InteractionType.AddToProductListSheetOpened, product),
    reportCreateProductListSheetShown: (product: ProductOfStore) =>
      productInteraction(InteractionType.CreateProductListRowClicked, product),
    reportAddToProductListSheetEmptyStateViewed: ({ productId, pageType }: ProductOnPage) =>
      interaction(InteractionType.AddToProductListSheetEmptyStateViewed, {
        interactionValue: productId,
        pageType,
      }),
    reportAddToProductListSheetEmptyStateCtaClicked: ({ productId, pageType }: ProductOnPage) =>
      interaction(InteractionType.AddToProductListSheetEmptyStateCtaClicked, {
        interactionValue: productId,
        pageType,
      }),

    reportCreateProductListSuccessToastClicked: ({ listId }: { listId: string }) =>
      interaction(InteractionType.CreateProductListSuccessToastClicked, { entityId: listId }),
    reportCreateNewProductListButtonTapped: ({ pageType }: { pageType: PageType }) =>
      interaction(InteractionType.CreateNewProductListButtonTapped, { pageType }),
    reportFavoritesGoShoppingTapped: () => interaction(InteractionType.FavoritesGoShoppingTapped),
    reportFavoritesNotificationsUpsellViewed: () =>
      interaction(InteractionType.FavoritesNotificationsUpsellViewed),
    reportShareProductList: (list: ListOnPage) => interaction(InteractionType.ShareProductList, list),
    reportOverflowButtonClicked: (list: ListOnPage) =>
      interaction(InteractionType.ProductListOverflowButtonClicked, list),
    reportAddToProductListCardClicked: ({
      interactionType,
      ...list
    }: ListOnPage & { interactionType: InteractionType }) => interaction(interactionType, list),

    reportProductListShelfViewed: () =>
      seen({
        entityType: EntityType.ProductListShelf,
        entityId: "product_list_shelf",
        xPos: 0,
        yPos: 0,
        sectionId: "",
        sectionFormat: "ShelfLayout",
      }),
    reportProductListCardViewed: ({ eventData }: { eventData: CardEventData }) => seen(card(eventData)),
    reportProductListCardPress({ eventData, pageType }: { eventData: CardEventData; pageType: PageType }) {
      const entity = { ...card(eventData), pageType };
      reportEvent({ type: "entity_recommendation_clicks", ...entity });
      buyer.entityClicked(entity);
    },
    reportAddToProductListCardViewed: (place: { listId: string; pageType: PageType; sectionId: string }) =>
      seen({
        entityType: EntityType.ProductList,
        entityId: place.listId,
        xPos: 0,
        yPos: 0,
        sectionId: place.sectionId,
        sectionFormat: "card",
        pageType: place.pageType,
      }),
  };
}
