import { ScrollView } from "react-native";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { useUrlNavigationHandler } from "@/navigation/links/openUrl";
import { Box } from "@/shared/components/box/Box";
import { CallToActionButton } from "@/shared/components/buttons/CallToActionButton";
import { Text } from "@/shared/components/text/Text";

export interface AnnouncementSheetContents {
  title?: string | null;
  body?: string | null;
  action?: { label?: string | null; url?: string | null } | null;
  /** Comes before the action's page opens. */
  onPress?: () => void;
}

/** All that there is to say about an announcement. */
export function AnnouncementSheet({
  title,
  body,
  action,
  onPress,
  dismissSheet,
}: AnnouncementSheetContents & { dismissSheet: () => void }) {
  const openUrl = useUrlNavigationHandler();
  const { label, url } = action ?? {};
  const open = () => {
    onPress?.();
    dismissSheet();
    if (url) safeFireAndForget(() => openUrl({ url }));
  };
  return (
    <ScrollView bounces={false} style={{ flexGrow: 0, flexShrink: 1 }}>
      <Box paddingHorizontal="space-16" paddingBottom="space-16" testID="ANNOUNCEMENT_SHEET">
        <Text variant="headerNormal" accessibilityRole="header">
          {title}
        </Text>
        <Text variant="bodyLarge" paddingTop="space-8" paddingBottom="space-16">
          {body}
        </Text>
        <CallToActionButton
          hideGutters
          size="l"
          marginVertical="space-8"
          testID="ANNOUNCEMENT_ACTION_BUTTON"
          action={label && url ? { text: label, onPress: open } : null}
        />
      </Box>
    </ScrollView>
  );
}
