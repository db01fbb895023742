import { useWindowDimensions } from "react-native";
import { CDN_ORIGIN } from "@/core/endpoints";
import { MerchantAvatar } from "@/shared/components/avatar/MerchantAvatar";
import { Badge } from "@/shared/components/badge/Badge";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { createReducedImageFromUrl } from "@/shared/components/images/imageRecord";
import { HStack } from "@/shared/components/layout/Stack";
import { ListRow } from "@/shared/components/lists/ListRow";
import { RecyclingList } from "@/shared/components/recycling-list/RecyclingList";

const stores = ["petalwork", "saltgrass-row", "tidepool-sunday", "lantern-quarter", "copper-quince"];
const logos = stores.map((store) => createReducedImageFromUrl(`${CDN_ORIGIN}/cdn/${store}-logo?format=png`));
const rows = Array.from({ length: 1000 }, (_, index) => ({
  id: String(index),
  name: `Store ${index + 1}`,
  logo: logos[index % logos.length],
}));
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
            leftElement={<MerchantAvatar image={item.logo} rezeName={item.name} showTovoCash />}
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
