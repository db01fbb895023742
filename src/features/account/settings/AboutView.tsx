import { Platform, ScrollView } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { EXTERNAL_LINKS, WEB_SITES } from "@/core/endpoints";
import { t } from "@/core/i18n/translator";
import { useOpenSocialLink } from "@/features/store/contact/useOpenSocialLink";
import { useBottomTabBarContext } from "@/navigation/tabs/BottomTabBarContext";
import { Box } from "@/shared/components/box/Box";
import { IconButton } from "@/shared/components/buttons/IconButton";
import { Icon } from "@/shared/components/icons/Icon";
import { TovoWordmark } from "@/shared/components/icons/logos";
import type { IconName } from "@/shared/components/icons/types";
import { useOpenInAppLink } from "@/shared/components/in-app-link/useOpenInAppLink";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { Text, type TextProps } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { Spacing } from "@/shared/components/theme/sizes";
import { useTheme } from "@/shared/components/theme/theme";
import { Touchable } from "@/shared/components/touchable/Touchable";

type ShownVersion =
  | { semanticAppVersion: string }
  | {
      /** The number of the change that is previewed. */
      pr: number;
      build: number;
      /** Goes back to the main build. */
      reset: () => void;
    };

const accounts = [
  { social: "twitter", icon: "tovo-twitter", handle: "tovo" },
  { social: "instagram", icon: "tovo-instagram", handle: "tovoapp" },
] as const;

/** Who makes the app, under which terms, and which version this is. */
export function AboutView({ appVersion }: { appVersion: ShownVersion }) {
  const { bottom } = useSafeAreaInsets();
  const { tabBarHeight } = useBottomTabBarContext();
  return (
    <ScrollView
      contentContainerStyle={{
        flexGrow: 1,
        justifyContent: "space-between",
        gap: Spacing["space-32"],
        paddingTop: Spacing["space-32"],
        paddingHorizontal: Spacing["screen-margin"],
        paddingBottom: Math.max(bottom, tabBarHeight) + Spacing["space-24"],
      }}
    >
      <Greeting />
      <Documents />
      <VStack alignItems="center" gap="space-12">
        <SocialAccounts />
        <Text variant="caption" color="text-secondary" textAlign="center">
          {t("Account.About.FooterMain")}
        </Text>
        <LegalLine />
        <VersionLine version={appVersion} />
      </VStack>
    </ScrollView>
  );
}

function Greeting() {
  const { colors } = useTheme();
  return (
    <VStack alignItems="center" gap="space-16">
      <Box accessible accessibilityRole="header" accessibilityLabel={t("Account.About.TovoHeader")}>
        <TovoWordmark width={120} height={50} color={colors["text-brand"]} />
      </Box>
      <Text textAlign="center">{t("Account.About.Message")}</Text>
      <LinkText text={t("Account.About.MarketingUrlText")} url={WEB_SITES.app} color="text-brand" />
    </VStack>
  );
}

function Documents() {
  const openInAppLink = useOpenInAppLink();
  const documents: { icon: IconName; text: string; url: string }[] = [
    {
      icon: "terms-and-conditions",
      text: t("Account.About.TermsAndConditions"),
      url: EXTERNAL_LINKS.TERMS_OF_SERVICE,
    },
    { icon: "lock", text: t("Account.About.PrivacyPolicy"), url: EXTERNAL_LINKS.PRIVACY_POLICY },
    { icon: "licenses", text: t("Account.About.Licenses"), url: EXTERNAL_LINKS.LICENSES },
  ];
  return (
    <VStack>
      {documents.map(({ icon, text, url }) => (
        <Touchable
          key={text}
          accessibilityRole="link"
          accessibilityLabel={text}
          accessibilityHint={t("Account.About.A11yHint")}
          onPress={() => void openInAppLink(url)}
        >
          <HStack alignItems="center" gap="space-12" minHeight={48} paddingVertical="space-12">
            <Box width={20} alignItems="center">
              <Icon name={icon} />
            </Box>
            <Text flex={1}>{text}</Text>
            {Platform.OS === "ios" && <Icon name="bold-right-chevron" />}
          </HStack>
        </Touchable>
      ))}
    </VStack>
  );
}

function SocialAccounts() {
  const openSocialLink = useOpenSocialLink();
  return (
    <HStack gap="space-16">
      {accounts.map(({ social, icon, handle }) => (
        <IconButton
          key={social}
          name={icon}
          size="l"
          variant="outlined"
          accessibilityRole="link"
          accessibilityLabel={t("Account.About.SocialA11yLabel", { social })}
          onPress={() => void openSocialLink(social, handle)}
        />
      ))}
    </HStack>
  );
}

function LegalLine() {
  const { flexDirection } = useTextScaleSettings();
  return (
    <Box flexDirection={flexDirection} alignItems="center">
      <LinkText
        variant="caption"
        text={t("Account.About.TermsAndConditions")}
        url={EXTERNAL_LINKS.TERMS_OF_SERVICE}
      />
      <Text variant="caption">{` ${t("Account.About.And")} `}</Text>
      <LinkText
        variant="caption"
        text={`${t("Account.About.PrivacyPolicy")}.`}
        url={EXTERNAL_LINKS.PRIVACY_POLICY}
      />
    </Box>
  );
}

interface LinkTextProps extends Pick<TextProps, "color" | "variant"> {
  text: string;
  url: string;
}

function LinkText({ text, url, ...look }: LinkTextProps) {
  const openInAppLink = useOpenInAppLink();
  return (
    <Text
      accessibilityRole="link"
      accessibilityHint={t("Account.About.A11yHint")}
      textDecorationLine="underline"
      onPress={() => void openInAppLink(url)}
      {...look}
    >
      {text}
    </Text>
  );
}

const VersionLine = ({ version }: { version: ShownVersion }) => (
  <Text variant="label" color="text-brand" textAlign="center" selectable>
    {"pr" in version ? (
      <>
        {`#${version.pr} (build ${version.build}) `}
        <Text textDecorationLine="underline" accessibilityRole="button" onPress={version.reset}>
          {t("Account.About.SwitchToMain")}
        </Text>
      </>
    ) : (
      `${t("Account.About.Version")} ${version.semanticAppVersion}`
    )}
  </Text>
);
