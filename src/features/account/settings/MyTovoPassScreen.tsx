import { ScrollView, useWindowDimensions } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { EXTERNAL_LINKS } from "@/core/endpoints";
import { t } from "@/core/i18n/translator";
import { BottomTabBarBackgroundColorSetter } from "@/navigation/tabs/BottomTabBarBackgroundColorSetter";
import { useBottomTabBarContext } from "@/navigation/tabs/BottomTabBarContext";
import { useIdentityWithAvatar } from "@/network/session/useIdentityWithAvatar";
import { PerformanceMeasureView } from "@/observability/screens/PerformanceMeasureView";
import { QrCode } from "@/platform/QrCode";
import { Avatar } from "@/shared/components/avatar/Avatar";
import { Box } from "@/shared/components/box/Box";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { Header } from "@/shared/components/header/Header";
import { createReducedImageFromUrl } from "@/shared/components/images/imageRecord";
import { useOpenInAppLink } from "@/shared/components/in-app-link/useOpenInAppLink";
import { VStack } from "@/shared/components/layout/Stack";
import { FullscreenSpinner } from "@/shared/components/small-views/FullscreenSpinner";
import { Text } from "@/shared/components/text/Text";
import { Spacing } from "@/shared/components/theme/sizes";
import { useAvatarUrl } from "@/shop/account/useAvatarUrl";
import { PASS_BOTTOM_COLOR, PassBackground } from "./PassBackground";
import { usePassCode } from "./usePassCode";

const LARGEST_CODE = 300;

/** The user's own code, for a counter to scan. */
export function MyTovoPassScreen() {
  const openInAppLink = useOpenInAppLink();
  const { bottom } = useSafeAreaInsets();
  const { tabBarHeight } = useBottomTabBarContext();
  const terms = {
    icon: "about",
    accessibilityLabel: t("Account.Pass.Terms"),
    onPress: () => void openInAppLink(EXTERNAL_LINKS.TOVO_WALLET_PASS_TERMS),
  } as const;
  return (
    <PerformanceMeasureView>
      <Box flex={1} style={{ backgroundColor: "#000" }}>
        <BottomTabBarBackgroundColorSetter backgroundColor={PASS_BOTTOM_COLOR} />
        <PassBackground />
        <Header right={[terms]} />
        <ScrollView
          contentContainerStyle={{
            flexGrow: 1,
            alignItems: "center",
            justifyContent: "center",
            gap: Spacing["space-20"],
            padding: Spacing["screen-margin"],
            paddingBottom: Math.max(bottom, tabBarHeight) + Spacing["space-24"],
          }}
        >
          <Owner />
          <Code />
          <Text color="text-fixed-light" textAlign="center">
            {t("Account.Pass.Explanation")}
          </Text>
        </ScrollView>
      </Box>
    </PerformanceMeasureView>
  );
}

function Owner() {
  const { identity, currentUser } = useIdentityWithAvatar();
  const avatarUrl = useAvatarUrl({ currentUser });
  const name = identity?.name ?? identity?.email;
  return (
    <VStack alignItems="center" gap="space-12" maxWidth="100%">
      <Avatar
        shape="circle"
        size="l"
        image={avatarUrl ? createReducedImageFromUrl(avatarUrl) : undefined}
        name={name}
      />
      <Text
        variant="subtitle"
        color="text-fixed-light"
        textAlign="center"
        accessibilityRole="header"
        maxWidth="100%"
      >
        {name}
      </Text>
    </VStack>
  );
}

function Code() {
  const { code, hasFailed, retry } = usePassCode();
  const { width, height } = useWindowDimensions();
  // All of the pass stands on a small phone's screen.
  const size = Math.min(width - 2 * Spacing["space-32"], 0.42 * height, LARGEST_CODE);
  const frame = { width: size, height: size, borderRadius: 45, overflow: "hidden" } as const;
  if (hasFailed) {
    return (
      <Box backgroundColor="bg-fill" style={[frame, { height: undefined, minHeight: size }]}>
        <QueryErrorView refetch={retry} />
      </Box>
    );
  }
  return (
    <Box
      alignItems="center"
      justifyContent="center"
      style={[frame, { backgroundColor: "#fff", borderWidth: 1, borderColor: "#fff" }]}
    >
      {code ? (
        // The corners of the code must not touch those of its frame.
        <QrCode value={code} size={size - 48} accessibilityLabel={t("Account.Pass.CodeA11yLabel")} />
      ) : (
        <FullscreenSpinner />
      )}
    </Box>
  );
}
