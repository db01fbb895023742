// What shows in a mini's place when it can't run. Each leads back to the page before.
import type { ReactNode } from "react";
import { Platform, ScrollView, StyleSheet } from "react-native";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { EXTERNAL_LINKS } from "@/core/endpoints";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { Icon } from "@/shared/components/icons/Icon";
import type { IconName } from "@/shared/components/icons/types";
import { useOpenInAppLink } from "@/shared/components/in-app-link/useOpenInAppLink";
import { Text } from "@/shared/components/text/Text";
import type { ColorToken } from "@/shared/components/theme/theme";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";

interface Props {
  /**
   * Each text left out, or passed as undefined, falls back to the default of the overlay that is
   * used.
   */
  title?: string;
  message?: string;
  buttonText?: string;
}

/**
 * The base of the consent and guest overlays, which differ from it only in their texts. The button
 * doesn't navigate itself: it sets the closing flag in the mini's context, and the animated
 * container reacts to that by playing its way out.
 */
export function MiniNotFoundOverlay({
  title = t("MinisPlatform.Error.NotFoundTitle"),
  message = t("MinisPlatform.Error.NotFoundMessage"),
  buttonText = t("MinisPlatform.Error.Close"),
}: Props) {
  const { setIsMiniAppClosing } = useMiniAppContext(true);
  return (
    <Overlay
      image={<DefaultOverlayImage />}
      title={title}
      action={{ text: buttonText, onPress: () => setIsMiniAppClosing(true) }}
    >
      <Text variant="caption" textAlign="center">
        {message}
      </Text>
    </Overlay>
  );
}

/**
 * Title and message are taken out for their own defaults, so only buttonText is left in the rest.
 * If that is undefined, the default of MiniNotFoundOverlay applies.
 */
export const MiniConsentErrorOverlay = ({
  title = t("MinisPlatform.Error.DefaultTitle"),
  message = t("MinisPlatform.Error.DefaultMessage"),
  ...props
}: Props) => <MiniNotFoundOverlay title={title} message={message} {...props} />;

export function MiniGuestUserErrorOverlay({
  title = t("MinisPlatform.Error.GuestUserTitle"),
  message,
  ...props
}: Props) {
  // The name can be missing, for instance while there is no mini in the context. The generic
  // sentence then avoids a gap where the name would be.
  const miniName = useMiniAppContext(true).mini?.name;
  const reason = miniName
    ? t("MinisPlatform.Error.GuestUserMessage", { miniName })
    : t("MinisPlatform.Error.GuestUserMessageGeneric");
  // Only a message that is null or undefined gives way to the reason; an empty one is shown as it
  // is.
  return <MiniNotFoundOverlay title={title} message={message ?? reason} {...props} />;
}

/**
 * The texts here are translation keys, not words to show. They are translated when the overlay
 * renders.
 */
const appStore = {
  android: { text: "UpgradeRequired.ButtonAndroidRelease", url: EXTERNAL_LINKS.PLAY_STORE_LINK },
  ios: { text: "UpgradeRequired.ButtoniOSRelease", url: EXTERNAL_LINKS.APP_STORE_LINK },
};

/**
 * Unlike the other overlays it has two things to do on a press: open the store's page and close
 * the mini.
 */
export function MiniUpgradeOverlay() {
  const { setIsMiniAppClosing } = useMiniAppContext(true);
  const { reportEvent } = useQuillet();
  const openInAppLink = useOpenInAppLink();
  // Undefined on a platform that is neither Android nor iOS. The overlay then has no action and
  // shows no button.
  const store = Platform.select<(typeof appStore)["ios"]>(appStore);
  const open = (url: string) => {
    reportEvent({
      type: "interaction",
      pageType: PageType.MiniViewer,
      interactionType: InteractionType.UpgradePromptAppStoreOpened,
    });
    // Not waited for: the mini starts to close at once, however long the link takes to open.
    void openInAppLink(url);
    setIsMiniAppClosing(true);
  };
  return (
    <Overlay
      image={<OverlayImage icons={["mobile-phone", "arrow-up"]} />}
      title={t("UpgradeRequired.Title")}
      action={store && { text: t(store.text), onPress: () => open(store.url), isLink: true }}
    >
      <Text variant="caption" textAlign="center">
        {t("UpgradeRequired.Body1")}
      </Text>
      <Text variant="captionBold" textAlign="center">
        {t("UpgradeRequired.Body2")}
      </Text>
    </Overlay>
  );
}

interface OverlayProps {
  image: ReactNode;
  title: string;
  /**
   * Without an action there is no button. With isLink the button is announced to screen readers as
   * a link, since it leads out of the app.
   */
  action?: { text: string; onPress: () => void; isLink?: boolean };
  children: ReactNode;
}

/**
 * The common layout: picture, title and texts in one group, the button below it. It scrolls, so
 * that large fonts or small screens don't cut off the button.
 */
const Overlay = ({ image, title, action, children }: OverlayProps) => (
  <Box flex={1} backgroundColor="bg-fill">
    <ScrollView contentContainerStyle={styles.content} bounces={false}>
      <Box alignItems="center" gap="space-8">
        {image}
        <Text variant="bodyTitleLarge" textAlign="center" accessibilityRole="header">
          {title}
        </Text>
        {children}
      </Box>
      {action && (
        <Button
          variant="primary-unbranded"
          text={action.text}
          accessibilityRole={action.isLink ? "link" : "button"}
          onPress={action.onPress}
        />
      )}
    </ScrollView>
  </Box>
);

export const DefaultOverlayImage = () => <OverlayImage icons={["reze", "shipment"]} />;

/**
 * The order matters twice: it pairs each tile with the icon at the same index, and the later tile
 * is drawn on top. Before they are turned, the tiles overlap by 32 across (56 to 88) and 36 down
 * (36 to 72). The colour is also the React key, so no two tiles may share one.
 */
const tiles: { turn: string; color: ColorToken; left: number; top: number }[] = [
  { turn: "-19deg", color: "bg-fill-brand-secondary", left: 16, top: 0 },
  { turn: "6deg", color: "bg-fill-brand", left: 56, top: 36 },
];

/** Two tiles, the second over the first. */
const OverlayImage = ({ icons }: { icons: readonly [IconName, IconName] }) => (
  <Box width={144} height={116} marginBottom="space-16">
    {tiles.map(({ turn, color, left, top }, index) => (
      <Box
        key={color}
        position="absolute"
        left={left}
        top={top}
        width={72}
        height={72}
        alignItems="center"
        justifyContent="center"
        borderRadius="radius-20"
        backgroundColor={color}
        style={{ transform: [{ rotate: turn }] }}
      >
        <Icon name={icons[index] ?? icons[0]} size="xxl" color={index ? "text-fixed-light" : "text-brand"} />
      </Box>
    ))}
  </Box>
);

/**
 * flexGrow makes short content fill the screen, which lets it be centred; longer content grows
 * past it and scrolls.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: "center", gap: 24, padding: 32 },
});
