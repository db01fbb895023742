/*
 * Shows a merchant's size chart for the product from which the mini was opened. The entry point's
 * parameters give the store and the product, these make the partner's address, and the answer
 * decides between a retry, a spinner, the chart and a line saying that there is none.
 */
import {
  Box,
  SafeAreaView,
  Spinner,
  Text,
  TryAgain,
  useMinisParams,
  usePartnerAnswer,
} from "@app/minis-legacy-sdk";
import { PARTNERS } from "@app/minis-platform/partners";
import { ScrollView } from "react-native";
import { HtmlView } from "./HtmlView";
import { lightTheme } from "./theme";

/** Null: the merchant has made none for the product. */
interface SizeChart {
  html: string | null;
}

/**
 * Null itself, or an answer without `html`, gives undefined here and is refused; a null `html`
 * passes, since it is a proper answer.
 */
const isSizeChart = (answer: unknown): answer is SizeChart => {
  const html = (answer as SizeChart | null)?.html;
  return html === null || typeof html === "string";
};

export function HomeScreen() {
  const { rezeDomain, productGID } = useMinisParams().entryPointParams ?? {};
  const productId = productGID?.split("/").at(-1);
  const url =
    rezeDomain && productId
      ? `${PARTNERS.ilvern}/api/size-charts/${encodeURIComponent(rezeDomain)}/${productId}`
      : undefined;
  const { answer, hasFailed, tryAgain } = usePartnerAnswer(url, { isAnswer: isSizeChart });
  // Failure is tested before the missing answer, else a failed request would go on spinning. An
  // empty `html` reads as no chart, like null.
  return (
    <SafeAreaView style={{ flex: 1, backgroundColor: lightTheme.colors["backgrounds-regular"] }}>
      <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
        <Box flexGrow={1} padding="gutter" gap="m">
          <Text variant="headerBold" accessibilityRole="header">
            Size and fit
          </Text>
          {hasFailed ? (
            <TryAgain text="The size chart didn’t load." onPress={tryAgain} />
          ) : !answer ? (
            <Box flex={1} alignItems="center" justifyContent="center">
              <Spinner size="large" />
            </Box>
          ) : answer.html ? (
            <HtmlView htmlSource={answer.html} withGutter />
          ) : (
            <Text variant="bodyLarge">There is no size chart for this product.</Text>
          )}
        </Box>
      </ScrollView>
    </SafeAreaView>
  );
}
