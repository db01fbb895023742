import { useWindowDimensions } from "react-native";
import { MerchantAvatar } from "@/shared/components/avatar/MerchantAvatar";
import { Badge } from "@/shared/components/badge/Badge";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { HStack } from "@/shared/components/layout/Stack";
import { ListRow } from "@/shared/components/lists/ListRow";
import { RecyclingList } from "@/shared/components/recycling-list/RecyclingList";

const rows = Array.from({ length: 1000 }, (_, index) => ({ id: String(index), name: `Store ${index + 1}` }));
const nothing = () => undefined;

/** A thousand of the heaviest rows, to scroll through. */
export default function RowsGallery() {
  const { height } = useWindowDimensions();
  return (
    <Box height={height * 0.7} marginTop="space-16" backgroundColor="bg-fill">
      <RecyclingList
        testID="rows"
        data={rows}
        keyExtractor={({ id }) => id}
        estimatedItemSize={72}
        renderItem={({ item }) => (
          <ListRow
            leftElement={<MerchantAvatar rezeName={item.name} size="m" />}
            text={item.name}
            subtext="Two parcels are on their way"
            rightElement={
              <HStack gap="space-8" alignItems="center">
                <Badge variant="discountFilled" text="14% off" />
                <Button size="s" variant="tertiary" text="Follow" onPress={nothing} />
              </HStack>
            }
            onPress={nothing}
          />
        )}
      />
    </Box>
  );
}
