import type { LayoutChangeEvent } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { t } from "@/core/i18n/translator";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { Box } from "@/shared/components/box/Box";
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { IconButton } from "@/shared/components/buttons/IconButton";
import { HStack } from "@/shared/components/layout/Stack";
import { PlatformElevatedBox } from "./PlatformElevatedBox";

interface Props {
  /** The page shows its own form. */
  isRatingModalOpen: boolean;
  /** The page is at a site that knows nothing of the conversation. */
  handleBackToConversation?: () => void;
  /** Only a conversation that the server knows can be rated. */
  conversationId: string | undefined;
  handleHeaderButtonLayout: (event: LayoutChangeEvent) => void;
  handleOpenRatingForm: () => void;
  handleCloseRatingForm: () => void;
  handleNewThreadPress: () => void;
}

/** Lies over the top of the agent's page. */
export function AgentHeaderButtons({
  isRatingModalOpen,
  handleBackToConversation,
  conversationId,
  handleHeaderButtonLayout,
  handleOpenRatingForm,
  handleCloseRatingForm,
  handleNewThreadPress,
}: Props) {
  const { top } = useSafeAreaInsets();
  const navigation = useTovoNavigation();
  return (
    <Box
      position="absolute"
      left={0}
      right={0}
      zIndex={1}
      flexDirection="row"
      justifyContent="space-between"
      paddingHorizontal="space-20"
      paddingTop="space-8"
      pointerEvents="box-none"
      onLayout={handleHeaderButtonLayout}
      style={{ top }}
    >
      {handleBackToConversation ? (
        <BackToConversationButton onPress={handleBackToConversation} />
      ) : isRatingModalOpen ? (
        <RatingModalCloseButton onPress={handleCloseRatingForm} />
      ) : (
        <>
          <HStack gap="space-8" pointerEvents="box-none">
            <PlatformElevatedBox shadow="m" borderRadius="radius-max">
              <IconButton
                name="bullet-list"
                variant="outlined"
                accessibilityLabel={t("Threads.OpenThreadsA11yLabel")}
                onPress={() => navigation.navigate("Threads.Index")}
              />
            </PlatformElevatedBox>
            {!!conversationId && <ConversationRatingButton onPress={handleOpenRatingForm} />}
          </HStack>
          <NewThreadButton onPress={handleNewThreadPress} />
        </>
      )}
    </Box>
  );
}

interface ButtonProps {
  onPress: () => void;
}

export const RatingModalCloseButton = ({ onPress }: ButtonProps) => (
  <ElevatedBox shadow="xsSurface" borderRadius="radius-max">
    <IconButton
      name="cross"
      size="m"
      variant="outlined"
      accessibilityLabel={t("Threads.CloseRatingA11yLabel")}
      onPress={() => onPress()}
    />
  </ElevatedBox>
);

const BackToConversationButton = ({ onPress }: ButtonProps) => (
  <ElevatedBox shadow="xsSurface" borderRadius="radius-max">
    <IconButton
      name="arrow-left"
      size="m"
      variant="outlined"
      accessibilityLabel={t("Threads.BackToConversationA11yLabel")}
      onPress={() => onPress()}
    />
  </ElevatedBox>
);

export const ConversationRatingButton = ({ onPress }: ButtonProps) => (
  <ElevatedBox shadow="xsSurface" borderRadius="radius-max">
    <IconButton
      name="feedback"
      variant="outlined"
      accessibilityLabel={t("Threads.RateConversationA11yLabel")}
      onPress={() => onPress()}
    />
  </ElevatedBox>
);

export const NewThreadButton = ({ onPress }: ButtonProps) => (
  <PlatformElevatedBox shadow="m" borderRadius="radius-max">
    <IconButton
      name="edit-filled"
      variant="outlined"
      accessibilityLabel={t("Threads.NewThreadA11yLabel")}
      onPress={() => onPress()}
    />
  </PlatformElevatedBox>
);
