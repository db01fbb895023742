import { Rating } from "@app/schema";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import type { IconName } from "@/shared/components/icons/types";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import { VStack } from "@/shared/components/layout/Stack";
import type { ColorToken } from "@/shared/components/theme/theme";
import { Touchable } from "@/shared/components/touchable/Touchable";

interface Props {
  id: string;
  imageUrl?: string;
  thumbhash?: string;
  selected?: Rating;
  onToggle: (id: string, rating: Rating) => void;
}

const SIZE = 140;
const BUTTON_SIZE = 44;

/** One product of an answer, to be called fitting or not. */
export const ProductFeedbackItem = ({ id, imageUrl, thumbhash, selected, onToggle }: Props) => (
  <Box
    width={SIZE}
    height={SIZE}
    borderRadius="radius-12"
    overflow="hidden"
    backgroundColor="bg-fill-secondary"
  >
    {imageUrl ? (
      <FastImageBox source={{ uri: imageUrl }} thumbhash={thumbhash} width={SIZE} height={SIZE} />
    ) : (
      <Box flex={1} alignItems="center" justifyContent="center">
        <Icon name="no-image" size="xl" color="text-placeholder" />
      </Box>
    )}
    <VStack position="absolute" right={8} top={0} bottom={0} justifyContent="center" gap="space-8">
      <Thumb
        icon="thumbs-up"
        label={t("ProductFeedback.A11y.ThumbsUp")}
        selectedColor="bg-fill-success"
        isSelected={selected === Rating.THUMBS_UP}
        onPress={() => onToggle(id, Rating.THUMBS_UP)}
      />
      <Thumb
        icon="thumbs-down"
        label={t("ProductFeedback.A11y.ThumbsDown")}
        selectedColor="bg-fill-critical"
        isSelected={selected === Rating.THUMBS_DOWN}
        onPress={() => onToggle(id, Rating.THUMBS_DOWN)}
      />
    </VStack>
  </Box>
);

interface ThumbProps {
  icon: IconName;
  label: string;
  selectedColor: ColorToken;
  isSelected: boolean;
  onPress: () => void;
}

const Thumb = ({ icon, label, selectedColor, isSelected, onPress }: ThumbProps) => (
  <Touchable
    feedback="opacity"
    activeOpacity={0.7}
    accessibilityRole="button"
    accessibilityLabel={label}
    accessibilityState={{ selected: isSelected }}
    onPress={onPress}
  >
    <Box
      width={BUTTON_SIZE}
      height={BUTTON_SIZE}
      alignItems="center"
      justifyContent="center"
      borderRadius="radius-max"
      backgroundColor={isSelected ? selectedColor : "bg-overlay-fixed-dark-40"}
    >
      <Icon name={icon} size="m" color="text-inverse" />
    </Box>
  </Touchable>
);
