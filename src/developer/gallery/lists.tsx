import { AnnouncementLineItem } from "@/features/notifications/center/AnnouncementLineItem";
import { createAnnouncementNotificationCard } from "@/features/notifications/center/createAnnouncementNotificationCard";
import { BannerPrompt } from "@/shared/components/banner/BannerPrompt";
import { type BannerVariant, bannerVariants } from "@/shared/components/banner/bannerVariants";
import { Box } from "@/shared/components/box/Box";
import { GridList } from "@/shared/components/grid/GridList";
import { Icon } from "@/shared/components/icons/Icon";
import { Divider } from "@/shared/components/layout/Divider";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { ActivityBadge } from "@/shared/components/lists/ActivityBadge";
import { ListRow } from "@/shared/components/lists/ListRow";
import { Card } from "@/shared/components/small-views/Card";
import { Text } from "@/shared/components/text/Text";

const numbers = Array.from({ length: 100 }, (_, index) => index + 1);
const nothing = () => undefined;
const chevron = <Icon name="bold-right-chevron" color="text-tertiary" />;

/** Rows, badges and banners. */
export default function ListsGallery() {
  return (
    <VStack backgroundColor="bg" paddingVertical="section-gap" gap="section-gap">
      <VStack backgroundColor="bg-fill">
        <ListRow text="Notifications" iconName="bell" rightElement={chevron} onPress={nothing} />
        <Divider variant="list_divider" marginHorizontal="screen-margin" />
        <ListRow
          text="Messages"
          subtext="Two shops wrote to you"
          iconName="bell"
          iconSize="xl"
          iconBadge={<ActivityBadge count={2} />}
          rightElement={chevron}
          onPress={nothing}
        />
        <Divider variant="list_divider" marginHorizontal="screen-margin" />
        <ListRow text="Nordlys Outdoor" logoImage={{ url: "" }} onPress={nothing} />
        <ListRow text="Archive" iconName="archived-order" onPress={nothing} disabled />
        <ListRow
          text="Delete"
          iconName="delete"
          iconColor="text-critical"
          textColor="text-critical"
          onPress={nothing}
        />
      </VStack>

      <Box height={200} paddingHorizontal="screen-margin">
        <GridList
          data={numbers}
          itemsPerRow={3}
          spaceBetweenItems="space-8"
          estimatedItemSize={60}
          renderGridItem={({ item }) => (
            <Card>
              <Text textAlign="center">{item}</Text>
            </Card>
          )}
        />
      </Box>

      <Box backgroundColor="bg-fill">
        {[{}, { viewed: true }, { viewed: true, action: null, buttons: [] }].map((overrides) => (
          <AnnouncementLineItem
            key={JSON.stringify(overrides)}
            item={createAnnouncementNotificationCard(overrides)}
            deepLinksRouter={async () => undefined}
            openInAppLink={async () => undefined}
            onPress={nothing}
          />
        ))}
      </Box>

      <HStack gap="space-16" paddingHorizontal="screen-margin">
        <ActivityBadge />
        <ActivityBadge size="space-12" showInvisibleBorder={false} />
        <ActivityBadge count={3} />
        <ActivityBadge count={128} />
        <ActivityBadge count="New" backgroundColor="bg-fill-brand" />
      </HStack>

      <VStack gap="space-16" paddingHorizontal="screen-margin">
        {(Object.keys(bannerVariants) as BannerVariant[]).map((variant) => (
          <BannerPrompt
            key={variant}
            animateIn={false}
            variant={variant}
            title="Find your orders"
            text="Connect your e-mail and see every parcel here."
            iconProps={{ name: "shipment" }}
            onBannerPress={nothing}
            onClose={nothing}
            ctaButton={{ text: "Connect", onPress: nothing }}
          />
        ))}
        <BannerPrompt
          variant="tertiary"
          text="Picked for you from what you follow"
          iconProps={{ name: "filter", color: "text-inverse", wrapperColor: "bg-fill-brand" }}
          onClose={nothing}
        />
      </VStack>
    </VStack>
  );
}
