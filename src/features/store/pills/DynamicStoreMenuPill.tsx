import { useRef } from "react";
import type { HostInstance } from "react-native";
import { useQuillet } from "@/analytics/useQuillet";
import { EntityType, InteractionType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { safeParseInt } from "@/core/lib/integers";
import { useStoreScreenContext } from "@/features/store/page/context";
import { DYNAMIC_STORE_PILL_HEIGHT as HEIGHT } from "@/features/store/page/metrics";
import { registerZoomTransitionSource } from "@/navigation/stacks/zoomTransition";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { Avatar } from "@/shared/components/avatar/Avatar";
import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack } from "@/shared/components/layout/Stack";
import { Spacing } from "@/shared/components/theme/sizes";
import { DynamicStorePill, type PillLook } from "./DynamicStorePill";

const LOGO_SIZE = HEIGHT - 2 * Spacing["space-4"];

/** Opens all that the store has to offer beside its products. It carries the store's logo, if there is one. */
export function DynamicStoreMenuPill(look: Pick<PillLook, "backgroundColor" | "borderStyle">) {
  const { rezeId, presentedReze } = useStoreScreenContext();
  const { reportEvent } = useQuillet();
  const navigation = useTovoNavigation();
  const row = useRef<HostInstance>(null);
  const logo = presentedReze.value?.visualTheme?.logoImage;
  const open = () => {
    reportEvent({
      type: "entity_interaction",
      entityType: EntityType.Store,
      entityId: "",
      interactionType: InteractionType.StoreMenuTapped,
      pageType: PageType.Store,
      brokerId: safeParseInt(rezeId),
      isReferral: presentedReze.peek()?.referral,
    });
    registerZoomTransitionSource(row, { borderRadius: "radius-20" });
    navigation.navigate("Store.Menu", { rezeId });
  };
  return (
    <DynamicStorePill {...look} hasShadow accessibilityLabel={t("Store.Menu.Open")} onPress={open}>
      <HStack ref={row} alignItems="center">
        {logo && (
          <Box width={LOGO_SIZE} marginLeft="space-4">
            <Avatar image={logo} shape="circle" scaleToFit maxPixelSize={LOGO_SIZE} />
          </Box>
        )}
        <PillIcon name="hamburger-menu" />
      </HStack>
    </DynamicStorePill>
  );
}

/** As wide as the pill is high. */
export const PillIcon = ({ name }: { name: "hamburger-menu" | "search" }) => (
  <Box width={HEIGHT} height={HEIGHT} alignItems="center" justifyContent="center">
    <Icon name={name} size="m" color="text" />
  </Box>
);
