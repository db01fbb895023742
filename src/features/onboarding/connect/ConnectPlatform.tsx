import type { ReactNode } from "react";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useResponsiveProp } from "@/shared/components/theme/theme";
import { CardboardBoxes } from "./CardboardBoxes";

export interface ConnectPlatformProps {
  header: string;
  description: string;
  buttonText: string;
  buttonIcon: ReactNode;
  footer: string;
  onConnect: () => void;
  isLoading: boolean;
  /** Of what the user has bought last. Before it is asked for there are no boxes. */
  orderImage?: { state: "not_started" | "known"; imageUrl?: string };
  isPlayingAnimation: boolean;
  onComponentReady: () => void;
}

/** Invites the user to connect a mailbox of one kind. */
export function ConnectPlatform({
  header,
  description,
  buttonText,
  buttonIcon,
  footer,
  onConnect,
  isLoading,
  orderImage,
  isPlayingAnimation,
  onComponentReady,
}: ConnectPlatformProps) {
  const marginTop = useResponsiveProp({ smallPhone: "space-48", phone: "space-64" } as const);
  return (
    <>
      <VStack gap="space-16" marginTop={marginTop}>
        <Text variant="headerNormal" textAlign="center" accessibilityRole="header">
          {header}
        </Text>
        <Text variant="bodyLarge" textAlign="center">
          {description}
        </Text>
      </VStack>
      <Box flexGrow={1} alignItems="center" justifyContent="center" paddingVertical="space-24">
        {orderImage?.state !== "not_started" && (
          <CardboardBoxes
            imageUrl={orderImage?.imageUrl}
            isPlaying={isPlayingAnimation}
            onReady={onComponentReady}
          />
        )}
      </Box>
      <VStack gap="space-16" marginBottom="space-8">
        <Button
          size="l"
          text={buttonText}
          accessibilityLabel={buttonText}
          accessibilityRole="link"
          icon={buttonIcon}
          loading={isLoading}
          onPress={onConnect}
        />
        <Text variant="caption" color="text-secondary" textAlign="center" marginHorizontal="space-48">
          {footer}
        </Text>
      </VStack>
    </>
  );
}
