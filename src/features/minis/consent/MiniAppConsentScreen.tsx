import { useState } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { bugsnag } from "@/core/crash/bugsnag";
import { EXTERNAL_LINKS } from "@/core/endpoints";
import { i18nWithReact } from "@/core/i18n/i18nWithReact";
import { t } from "@/core/i18n/translator";
import { useActions, useMountedRef } from "@/core/state/hooks";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { useOpenInAppLink } from "@/shared/components/in-app-link/useOpenInAppLink";
import { PressableText } from "@/shared/components/text/PressableText";
import { Text } from "@/shared/components/text/Text";
import { useToast } from "@/shared/components/toast/useToast";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";
import { getScopeHandles } from "../scopes";
import { MiniPermissionsAvatar } from "./MiniPermissionsAvatar";
import { MiniPermissionsRow } from "./MiniPermissionsRow";
import {
  formatDescription,
  generateConsentDescription,
  iconOfScope,
  toConsentDescriptionText,
} from "./scopeDescriptions";

interface Props {
  /** The user has agreed to the mini's use of their data before. */
  showTermsWithoutScopes: boolean;
}

/** Asks what a mini may know before anything of it runs. */
export function MiniAppConsentScreen({ showTermsWithoutScopes }: Props) {
  const { handle, mini, requiredScopes, setIsMiniAppClosing, ...context } = useMiniAppContext(true);
  const { showErrorWithNetworkCheck } = useToast();
  const [isSending, setIsSending] = useState(false);
  const isMounted = useMountedRef();
  const name = mini?.name || handle;
  const scopes = showTermsWithoutScopes ? [] : getScopeHandles(requiredScopes ?? []);
  const description = generateConsentDescription(scopes);

  const { send } = useActions(() => ({
    async agree() {
      setIsSending(true);
      try {
        if (!showTermsWithoutScopes) await context.acceptScopes();
        context.setHasAcceptedTermsAndPrivacy(true);
      } catch (error) {
        bugsnag.warn(error);
        showErrorWithNetworkCheck();
      }
      if (isMounted.current) setIsSending(false);
    },
  }));

  return (
    <Box flex={1} backgroundColor="bg-fill">
      <ScrollView contentContainerStyle={styles.content} bounces={false}>
        <Box flexGrow={1} justifyContent="center" gap="space-24">
          <Box alignItems="center" gap="space-32">
            <MiniPermissionsAvatar miniIcon={mini?.miniIcon} name={name} />
            <Text variant="sectionTitle" textAlign="center" accessibilityRole="header">
              {t(`MinisPlatform.Consent.${description ? "Title" : "TitleWithoutScopes"}`, { name })}
            </Text>
          </Box>
          {[...new Map(scopes.map((scope) => [toConsentDescriptionText(scope), scope]))].map(
            ([text, scope]) => (
              <MiniPermissionsRow key={text} title={formatDescription(text)} iconName={iconOfScope(scope)} />
            ),
          )}
        </Box>
        <Terms name={name} />
        <Button
          size="l"
          text={t("MinisPlatform.Consent.Agree")}
          accessibilityLabel={
            description ? t("MinisPlatform.Consent.AgreeA11yLabel", { name, description }) : undefined
          }
          loading={isSending}
          onPress={() => void send.agree()}
        />
        <Button
          size="l"
          variant="borderless"
          text={t("MinisPlatform.Consent.NotNow")}
          onPress={() => setIsMiniAppClosing(true)}
        />
      </ScrollView>
    </Box>
  );
}

function Terms({ name }: { name: string }) {
  const openInAppLink = useOpenInAppLink();
  const link = (text: string, url: string) => (
    <PressableText
      variant="caption"
      color="text-brand"
      accessibilityLabel={text}
      onPress={() => void openInAppLink(url)}
    >
      {text}
    </PressableText>
  );
  return (
    <Text variant="caption" color="text-secondary" textAlign="center">
      {i18nWithReact("MinisPlatform.Consent.Terms", {
        name,
        terms: link(t("MinisPlatform.Consent.TermsOfService"), EXTERNAL_LINKS.TERMS_OF_SERVICE),
        privacyPolicy: link(t("MinisPlatform.Consent.PrivacyPolicy"), EXTERNAL_LINKS.PRIVACY_POLICY),
      })}
    </Text>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1, gap: 12, padding: 24 } });
