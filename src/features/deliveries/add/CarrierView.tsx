/*
 * Draws one carrier as a tappable row with its name, its picture if it has one, and a divider
 * below. It keeps no state and only passes the tap on.
 */
import { Box } from "@/shared/components/box/Box";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import { Divider } from "@/shared/components/layout/Divider";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";
import type { CarrierToChooseFragment } from "./carriers.generated";

interface Props {
  carrier: CarrierToChooseFragment;
  selectCarrier: () => void;
}

/**
 * The size is also the minimum height of the name's box, so a row without a picture is as tall as
 * one with it: at least 50, plus the padding.
 */
const IMAGE = { size: 50, borderRadius: 5 };

/**
 * A name can be null; the label then becomes undefined, and an empty picture address leaves the
 * picture out.
 */
export const CarrierView = ({ carrier: { name, imageUrl }, selectCarrier }: Props) => (
  <>
    <Touchable
      isListItem
      accessibilityRole="button"
      accessibilityLabel={name ?? undefined}
      onPress={() => selectCarrier()}
    >
      <HStack alignItems="center" gap="space-12" paddingHorizontal="space-16" paddingVertical="space-8">
        <Box flex={1} minHeight={IMAGE.size} justifyContent="center">
          <Text>{name}</Text>
        </Box>
        {!!imageUrl && (
          <FastImageBox
            source={{ uri: imageUrl }}
            width={IMAGE.size}
            height={IMAGE.size}
            style={{ borderRadius: IMAGE.borderRadius }}
          />
        )}
      </HStack>
    </Touchable>
    <Divider variant="list_divider" />
  </>
);
