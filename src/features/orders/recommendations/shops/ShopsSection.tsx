import { RezePreview } from "@app/schema";
import { useMemo } from "react";
import { useWindowDimensions } from "react-native";
import { EntityType } from "@/analytics/vocabulary";
import { safeParseInt } from "@/core/lib/integers";
import { useActions } from "@/core/state/hooks";
import { type FeedEntity, useFeedTracking } from "@/features/feed/legacy/tracking";
import { DisplayKind } from "@/features/feed/legacy/vocabulary";
import type { Reze } from "@/features/feed/serverTypes";
import { Section } from "@/features/orders/order-page/Section";
import { useFeedNavigation } from "@/features/orders/recommendations/useFeedNavigation";
import { EntityCard } from "@/features/search/EntityCard";
import { useLazyStorePrefetch } from "@/features/store/useLazyStorePrefetch";
import { Box } from "@/shared/components/box/Box";
import { Grid } from "@/shared/components/grid/Grid";
import { SectionHeader } from "@/shared/components/section-header/SectionHeader";
import { Shelf } from "@/shared/components/shelf/Shelf";
import { ScreenWidthContainer } from "@/shared/components/small-views/ScreenWidthContainer";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { Spacing } from "@/shared/components/theme/sizes";
import { getDisplayKind, hasLayoutPreview } from "../layout";
import { ShelfEndTile } from "../ShelfEndTile";
import type { SectionFeedAction, ShopsSectionRecord } from "../sections";
import { PrefetchContainer } from "./PrefetchContainer";
import { ShopsGridListPlaceholder, ShopsShelfPlaceholder } from "./placeholders";
import { PositionedRezeLogoCard } from "./RezeLogoCard";

interface Props {
  section: ShopsSectionRecord;
  action: SectionFeedAction;
  loading?: boolean;
}

/** Stores by their logos: a shelf, or a grid of the first eight. */
export function ShopsSection({ section, action, loading = false }: Props) {
  const { title, layout, shops, onSaleFeedSection, allowContentFeedback } = section;
  const { entityViewed, entityPressed, entityLongPressed } = useFeedTracking();
  const { goToReze } = useFeedNavigation();
  const { send } = useActions(() => ({
    press(entityId: string, xPos: number, yPos: number) {
      entityPressed({ entityId, entityType: EntityType.RezeLink, xPos, yPos });
      goToReze({ id: entityId, onSale: onSaleFeedSection });
    },
    longPress: (entityId: string) =>
      entityLongPressed({ entityId, entityType: EntityType.RezeLink, blurred: false }),
  }));

  const isShelf = getDisplayKind(layout?.kind) === DisplayKind.SHELF;
  const rezePreview = hasLayoutPreview(layout) ? layout?.rezePreview : undefined;
  if (loading)
    return isShelf ? <ShopsShelfPlaceholder rezePreview={rezePreview} /> : <ShopsGridListPlaceholder />;

  if (!shops?.nodes?.length) return null;
  const list = { shops: shops.nodes, onRezePress: send.press, onRezeView: entityViewed };
  return (
    <Section>
      {!!title && (
        <SectionHeader title={title} action={action && { ...action, onPress: () => action.onPress() }} />
      )}
      {isShelf ? (
        <ShopsShelf
          {...list}
          onRezeLongPress={allowContentFeedback ? send.longPress : undefined}
          rezePreview={rezePreview}
          isCompact={!!onSaleFeedSection}
          action={action}
        />
      ) : (
        <ShopsGridList {...list} />
      )}
    </Section>
  );
}

interface ListProps {
  shops: readonly Reze[];
  onRezePress: (id: string, xPos: number, yPos: number) => void;
  onRezeView: (entity: FeedEntity) => void;
}

const entityOf = ({ id, corvaneId }: Reze, xPos: number, yPos: number): FeedEntity => ({
  xPos,
  yPos,
  entityId: id,
  entityType: EntityType.RezeLink,
  corvaneRezeId: corvaneId ? safeParseInt(corvaneId) : undefined,
});

const MAX_IN_GRID = 8;
const PER_ROW = 4;

export function ShopsGridList({ shops, onRezePress, onRezeView }: ListProps) {
  const { width } = useWindowDimensions();
  const logoSize = (width - Spacing["space-32"]) / PER_ROW - Spacing["screen-margin"];
  const shown = useMemo(() => shops.slice(0, MAX_IN_GRID), [shops]);
  return (
    <Grid
      data={shown}
      itemsPerRow={PER_ROW}
      verticalSpaceBetweenItems="space-24"
      renderItem={({ item, xPos, yPos }) => (
        <EntityCard entityInfo={entityOf(item, xPos, yPos)} onView={onRezeView} listLength={shown.length}>
          <PositionedRezeLogoCard
            id={item.id}
            name={item.name}
            logoImage={item.visualTheme?.logoImage}
            logoSize={logoSize}
            index={shown.indexOf(item)}
            shopsLength={shown.length}
            xPos={xPos}
            yPos={yPos}
            onPress={onRezePress}
          />
        </EntityCard>
      )}
    />
  );
}

const STANDARD_INITIAL_NUM_TO_RENDER = 2;
const THUMBNAIL_INITIAL_NUM_TO_RENDER = 6;
const STANDARD_LOGO = 160;
const SMALL_LOGO = 64;

interface ShelfProps extends ListProps {
  onRezeLongPress?: (id: string) => void;
  rezePreview?: RezePreview | null;
  isCompact: boolean;
  action: SectionFeedAction;
}

function ShopsShelf({
  shops,
  onRezePress,
  onRezeLongPress,
  onRezeView,
  rezePreview,
  isCompact,
  action,
}: ShelfProps) {
  const { prefetch } = useLazyStorePrefetch();
  const isStandard = !isCompact && (rezePreview ?? RezePreview.STANDARD) === RezePreview.STANDARD;
  const logoSize = isStandard ? STANDARD_LOGO : SMALL_LOGO;
  // Large names need more room than a small logo.
  const { isAccessibleFontScale } = useTextScaleSettings();
  const cardWidth = isAccessibleFontScale ? STANDARD_LOGO : logoSize;
  return (
    <ScreenWidthContainer>
      <Shelf
        data={shops}
        keyExtractor={({ id }) => id}
        initialNumToRender={isStandard ? STANDARD_INITIAL_NUM_TO_RENDER : THUMBNAIL_INITIAL_NUM_TO_RENDER}
        renderItem={({ item, index }) => (
          <EntityCard entityInfo={entityOf(item, index, 0)} onView={onRezeView} width={cardWidth}>
            <PrefetchContainer entityId={item.id} entityType={EntityType.RezeLink} prefetchData={prefetch}>
              <PositionedRezeLogoCard
                id={item.id}
                name={item.name}
                logoImage={item.visualTheme?.logoImage}
                logoSize={logoSize}
                index={index}
                shopsLength={shops.length}
                xPos={index}
                yPos={0}
                onPress={onRezePress}
                onLongPress={onRezeLongPress}
              />
            </PrefetchContainer>
          </EntityCard>
        )}
        ShelfFooterComponent={
          action && (
            <Box height={logoSize} minWidth={logoSize}>
              <ShelfEndTile
                isCompact
                text={action.text}
                onPress={() => action.onPress({ entityType: EntityType.ViewAll })}
              />
            </Box>
          )
        }
      />
    </ScreenWidthContainer>
  );
}
