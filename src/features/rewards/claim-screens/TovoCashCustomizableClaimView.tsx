import { ScrollView, StyleSheet } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Box } from "@/shared/components/box/Box";
import { KeyboardAvoidingView } from "@/shared/components/keyboard/KeyboardAvoidingView";
import { SheetCloseButton } from "@/shared/components/sheets/SheetCloseButton";
import { ConfettiView } from "@/shared/components/small-views/ConfettiView";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { FocusAwareStatusBar } from "@/shared/components/theme/FocusAwareStatusBar";
import { BottomContent, type BottomContentProps } from "./BottomContent";
import { ClaimMedia } from "./ClaimMedia";

interface Props extends BottomContentProps {
  onClose: () => void;
  /** The cash has come. */
  isSuccess: boolean;
  /** An input and its keyboard need the room of the campaign's picture. */
  hasInput: boolean;
}

/** A full screen for each step of a claim, in the campaign's colours. */
export default function TovoCashCustomizableClaimView({ onClose, isSuccess, hasInput, ...content }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const { isAccessibleFontScale } = useTextScaleSettings();
  const { sheetParams, sheetLoading } = content;
  const { uiColors } = sheetParams;
  const hasMedia = !hasInput && !sheetLoading && !isAccessibleFontScale;
  return (
    <Box flex={1} backgroundColor={uiColors.colorReversed}>
      <FocusAwareStatusBar animated barStyle={uiColors.statusBarStyle} />
      <Box position="absolute" right={16} zIndex={1} style={{ top: top + 16 }}>
        <SheetCloseButton variant="overlay" onClose={onClose} />
      </Box>
      <KeyboardAvoidingView>
        <ScrollView
          bounces={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{ flexGrow: 1, paddingTop: hasMedia ? 0 : top + 48 }}
        >
          {hasMedia && <ClaimMedia {...sheetParams} />}
          <Box
            flexGrow={hasMedia ? 0 : 1}
            width="100%"
            maxWidth={480}
            alignSelf="center"
            paddingHorizontal="space-24"
            style={{ paddingBottom: Math.max(bottom, 16) }}
          >
            <BottomContent {...content} />
          </Box>
        </ScrollView>
      </KeyboardAvoidingView>
      {isSuccess && <ConfettiView style={StyleSheet.absoluteFill} />}
    </Box>
  );
}
