import { Box, Text } from "@app/minis-legacy-sdk";
import type { ReactNode } from "react";
import { ScrollView, StatusBar } from "react-native";
import { AddBundleButton } from "./AddBundleButton";
import { Collection } from "./Collection";
import { GlobalProgress } from "./GlobalProgress";
import { MAX_TEXT_SCALE } from "./layout";
import { useMixNMatchData } from "./MixNMatchDataProvider";
import { Price } from "./Price";

/** Where a shopper fills a bundle. */
export function MixNMatch() {
  const { mixNMatchData } = useMixNMatchData();
  if (!mixNMatchData) return null;
  return (
    <Box flex={1} backgroundColor="backgrounds-regular">
      <StatusBar barStyle="dark-content" />
      <Text
        variant="sectionTitle"
        accessibilityRole="header"
        maxFontSizeMultiplier={MAX_TEXT_SCALE}
        paddingHorizontal="gutter"
        paddingVertical="s"
      >
        {mixNMatchData.title}
      </Text>
      <Box flex={1}>
        <Wrapper>
          {mixNMatchData.offer.product_groups.map((productGroup) => (
            <Collection key={productGroup.id} productGroup={productGroup} />
          ))}
        </Wrapper>
      </Box>
      <Box
        gap="s"
        paddingHorizontal="gutter"
        paddingVertical="s"
        borderTopWidth={1}
        borderColor="borders-regular"
      >
        <GlobalProgress />
        <Price />
        <AddBundleButton />
      </Box>
    </Box>
  );
}

/** The only group scrolls by itself. */
function Wrapper({ children }: { children: ReactNode }) {
  const { mixNMatchData } = useMixNMatchData();
  if (mixNMatchData?.offer.product_groups.length === 1) return children;
  return <ScrollView>{children}</ScrollView>;
}
