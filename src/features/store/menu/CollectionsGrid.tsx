import { partition } from "es-toolkit/array/partition";
import { useMemo, useRef } from "react";
import type { HostInstance } from "react-native";
import { useBuyerEvent } from "@/analytics/buyerEvents/useBuyerEvent";
import { useQuillet } from "@/analytics/useQuillet";
import { EntityType, InteractionType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { safeParseInt } from "@/core/lib/integers";
import type { StoreNavigationItem } from "@/features/store/page/context";
import { useNavigateToCollection } from "@/features/store/page/useNavigateToCollection";
import { registerZoomTransitionSource } from "@/navigation/stacks/zoomTransition";
import { Grid } from "@/shared/components/grid/Grid";
import { StoreCollectionCard } from "./StoreCollectionCard";

interface Props {
  rezeId: string;
  navigationItems: readonly StoreNavigationItem[] | null | undefined;
}

/** The collections that a store leads to, and last all of its products. */
export function CollectionsGrid({ rezeId, navigationItems }: Props) {
  const items = useMemo(() => {
    const [all, collections] = partition(navigationItems ?? [], ({ id }) => id === "reze_all");
    return [...collections, ...all.slice(0, 1)];
  }, [navigationItems]);
  if (items.length === 0) return null;
  const isLastAlone = items.length % 2 === 1;
  return (
    <Grid
      data={items}
      spaceBetweenItems="space-12"
      fullWidthItemLayout="lastItem"
      renderItem={({ item, xPos, yPos }) => (
        <CollectionsGridItem
          rezeId={rezeId}
          item={item}
          isLastItem={isLastAlone && item === items.at(-1)}
          xPos={xPos}
          yPos={yPos}
        />
      )}
    />
  );
}

interface ItemProps {
  rezeId: string;
  item: StoreNavigationItem;
  /** It has a row of its own. */
  isLastItem: boolean;
  xPos: number;
  yPos: number;
}

function CollectionsGridItem({ rezeId, item, isLastItem, xPos, yPos }: ItemProps) {
  const { reportEvent } = useQuillet();
  const { entityClicked } = useBuyerEvent();
  const navigateToCollection = useNavigateToCollection();
  const picture = useRef<HostInstance>(null);
  const open = () => {
    const pressed = {
      entityType: EntityType.Collection,
      entityId: item.id,
      pageType: PageType.Store,
      brokerId: safeParseInt(rezeId),
    };
    reportEvent({
      type: "entity_interaction",
      ...pressed,
      interactionType: InteractionType.CollectionNavigationMenuTapped,
    });
    entityClicked({ ...pressed, sectionId: "store_menu_collections_grid", xPos, yPos });
    registerZoomTransitionSource(picture, { borderRadius: "radius-20" });
    navigateToCollection({ rezeId, collectionId: item.id });
  };
  return (
    <StoreCollectionCard
      title={item.title}
      image={item.heroImage}
      imageAspectRatio={isLastItem ? 2 : 1}
      imageRef={picture}
      hasShadow
      onPress={open}
    />
  );
}
