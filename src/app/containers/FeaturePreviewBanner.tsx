import { FeatureFlag } from "@/core/flags/ids";
import { useFeatureFlag } from "@/core/flags/useFeatureFlag";
import { t } from "@/core/i18n/translator";
import { ASYNC_STORAGE_KEYS } from "@/core/storage/keys";
import { usePersistedState } from "@/core/storage/usePersistedState";
import { Box } from "@/shared/components/box/Box";
import { Text } from "@/shared/components/text/Text";

export function useShowFeaturePreviewBanner() {
  const isStaff = useFeatureFlag(FeatureFlag.InternalTools, { valueIfUninitialized: false });
  const [previewHeader] = usePersistedState(ASYNC_STORAGE_KEYS.previewHeader);
  return { showFeaturePreviewBanner: isStaff && Boolean(previewHeader) };
}

/** Reminds staff that they see a preview of what the server is going to send. */
export function FeaturePreviewBanner() {
  const { showFeaturePreviewBanner } = useShowFeaturePreviewBanner();
  if (!showFeaturePreviewBanner) return null;
  return (
    <Box
      testID="FEATURE_PREVIEW_BANNER"
      position="absolute"
      bottom={0}
      left={0}
      right={0}
      height={16}
      paddingLeft="space-8"
      justifyContent="center"
      backgroundColor="bg-brand"
      pointerEvents="none"
    >
      <Text variant="badgeBold" color="text-inverse" textAlign="center" maxFontSizeMultiplier={1}>
        {t("FeaturePreview.Banner")}
      </Text>
    </Box>
  );
}
