import { type ReactNode, useRef } from "react";
import type { HostInstance } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { t } from "@/core/i18n/translator";
import { Avatar } from "@/shared/components/avatar/Avatar";
import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { AppStatusBar } from "@/shared/components/theme/AppStatusBar";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";
import { useMiniAppInfoSheet } from "../info-sheet/useMiniAppInfoSheet";
import type { MiniAppRef } from "../info-sheet/useMiniScreenshot";
import { isStandaloneMini } from "../viewer/isStandaloneMini";
import { useMinisFeature } from "../viewer/useMinisFeature";
import {
  MINI_APP_FRAME_BORDER_RADIUS,
  MINI_APP_FRAME_BORDER_RADIUS_STANDALONE,
  MINIS_FRAME_FOOTER_CONTENT_HEIGHT,
} from "./constants";
import { FrameCartButton } from "./FrameCartButton";
import { LegalNotice } from "./LegalNotice";

/** What the app keeps of the screen while a mini runs: the footer tells whose it is, and closes it. */
export function MiniAppFrame({ children }: { children: ReactNode }) {
  const { manifest } = useMiniAppContext(true);
  const { top, bottom } = useSafeAreaInsets();
  const isFullBleed = useMinisFeature("FULL_BLEED_VIEWER");
  const miniAppRef = useRef<HostInstance>(null);
  const radius = isStandaloneMini(manifest)
    ? MINI_APP_FRAME_BORDER_RADIUS_STANDALONE
    : MINI_APP_FRAME_BORDER_RADIUS;
  return (
    <Box flex={1} backgroundColor="bg-fill-fixed-dark" style={{ paddingBottom: bottom }}>
      {/* Before the mini's, which wins. One that has none may have opened above another that has. */}
      <AppStatusBar />
      <Box
        ref={miniAppRef}
        collapsable={false}
        flex={1}
        overflow="hidden"
        backgroundColor="bg-fill"
        borderBottomLeftRadius={radius}
        borderBottomRightRadius={radius}
        style={{ paddingTop: isFullBleed ? 0 : top }}
      >
        {children}
        <LegalNotice />
      </Box>
      <Footer miniAppRef={miniAppRef} />
    </Box>
  );
}

function Footer({ miniAppRef }: { miniAppRef: MiniAppRef }) {
  const { miniInfoSheetData, setIsMiniAppClosing } = useMiniAppContext(true);
  const openInfoSheet = useMiniAppInfoSheet();
  const name = miniInfoSheetData?.name;
  return (
    <HStack
      height={MINIS_FRAME_FOOTER_CONTENT_HEIGHT}
      alignItems="center"
      justifyContent="space-between"
      gap="space-8"
      paddingHorizontal="space-8"
    >
      <Box flex={1}>
        {miniInfoSheetData && (
          <Touchable
            accessibilityRole="button"
            accessibilityLabel={t("MinisPlatform.Frame.About", { name })}
            onPress={() => openInfoSheet({ miniInfoSheetData, miniAppRef })}
          >
            <HStack
              height={MINIS_FRAME_FOOTER_CONTENT_HEIGHT}
              alignItems="center"
              gap="space-8"
              paddingHorizontal="space-8"
            >
              <Avatar size="xs" image={miniInfoSheetData.miniIcon} name={name} />
              <Text
                variant="captionMedium"
                color="text-fixed-light"
                numberOfLines={1}
                flexShrink={1}
                maxFontSizeMultiplier={1.5}
              >
                {name}
              </Text>
              <Icon name="about" size="s" color="text-fixed-light" />
            </HStack>
          </Touchable>
        )}
      </Box>
      <FrameCartButton />
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={
          name ? t("MinisPlatform.Frame.Close", { name }) : t("MinisPlatform.Frame.CloseUnnamed")
        }
        onPress={() => setIsMiniAppClosing(true)}
        style={{
          width: MINIS_FRAME_FOOTER_CONTENT_HEIGHT,
          height: MINIS_FRAME_FOOTER_CONTENT_HEIGHT,
          alignItems: "center",
          justifyContent: "center",
        }}
      >
        <Icon name="cross" size="m" color="text-fixed-light" />
      </Touchable>
    </HStack>
  );
}
