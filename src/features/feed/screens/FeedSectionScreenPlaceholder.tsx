import { ProductPreview } from "@app/schema";
import { ScrollView } from "react-native";
import { ProductCardListPlaceholder } from "@/features/feed/placeholders/productPlaceholders";
import { Box } from "@/shared/components/box/Box";
import { ContentMarginContainer } from "@/shared/components/small-views/ContentMarginContainer";
import { ScreenWidthContainer } from "@/shared/components/small-views/ScreenWidthContainer";

/** A screen of products while they load. */
export const FeedSectionScreenPlaceholder = () => (
  <ScreenWidthContainer>
    <ScrollView showsVerticalScrollIndicator={false}>
      <ContentMarginContainer>
        <Box paddingTop="space-8">
          <ProductCardListPlaceholder showRezeTitle={false} productPreview={ProductPreview.MINIMAL} />
        </Box>
      </ContentMarginContainer>
    </ScrollView>
  </ScreenWidthContainer>
);
