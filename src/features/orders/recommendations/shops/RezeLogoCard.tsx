import { useRef } from "react";
import type { HostInstance } from "react-native";
import { t } from "@/core/i18n/translator";
import { registerZoomTransitionSource } from "@/navigation/stacks/zoomTransition";
import { Avatar } from "@/shared/components/avatar/Avatar";
import { Box } from "@/shared/components/box/Box";
import type { ImageRecord } from "@/shared/components/images/imageRecord";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";

export interface RezeLogoCardProps {
  name?: string | null;
  showName?: boolean;
  /** In points. */
  logoSize: number;
  logoImage?: ImageRecord | null;
}

const MAX_LINES = 2;

/** A store by its logo, and its name on no more lines than it has words. */
export const RezeLogoCard = ({ name, showName = true, logoSize, logoImage }: RezeLogoCardProps) => (
  <Box width="100%" alignItems="center" gap="space-8">
    <Avatar scaleToFit maxPixelSize={logoSize} image={logoImage} name={name} />
    {!!name && showName && (
      <Text
        variant="caption"
        textAlign="center"
        numberOfLines={Math.min(name.split(/\s+/).length, MAX_LINES)}
      >
        {name}
      </Text>
    )}
  </Box>
);

interface PositionedProps extends RezeLogoCardProps {
  id: string;
  xPos: number;
  yPos: number;
  /** Its place among all that are shown. */
  index: number;
  shopsLength: number;
  onPress?: (id: string, xPos: number, yPos: number) => void;
  onLongPress?: (id: string, xPos: number, yPos: number) => void;
  testID?: string;
}

/** The same in a list, to be pressed. */
export function PositionedRezeLogoCard({
  id,
  xPos,
  yPos,
  index,
  shopsLength,
  onPress,
  onLongPress,
  testID,
  ...card
}: PositionedProps) {
  const logo = useRef<HostInstance>(null);
  const press = () => {
    registerZoomTransitionSource(logo);
    onPress?.(id, xPos, yPos);
  };
  return (
    <Touchable
      isListItem
      testID={testID}
      accessibilityRole="button"
      accessibilityLabel={card.name ?? undefined}
      accessibilityHint={t("RezeCard.A11yHint", { rezeName: card.name })}
      onPress={press}
      onLongPress={onLongPress && (() => onLongPress(id, xPos, yPos))}
    >
      <Box
        ref={logo}
        accessibilityLabel={t("Feed.RezeListItem.BoxListItemA11yLabel", {
          position: index + 1,
          listLength: shopsLength,
        })}
      >
        <RezeLogoCard {...card} />
      </Box>
    </Touchable>
  );
}
