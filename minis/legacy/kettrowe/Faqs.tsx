import { Accordion, Box, Spacing } from "@app/minis-legacy-sdk";
import { HtmlView } from "@app/minis-sdk/html";
import { useWindowDimensions } from "react-native";
import type { Faq } from "./useFaqs";

/** Questions that open their answers, one at a time. */
export const Faqs = ({ faqs }: { faqs: readonly Faq[] }) => (
  <Accordion
    alwaysOpen={false}
    items={faqs.map(({ question, answer }) => ({ title: question, body: <Answer html={answer} /> }))}
  />
);

function Answer({ html }: { html: string }) {
  const { width } = useWindowDimensions();
  return (
    <Box style={{ paddingTop: 12 }}>
      <HtmlView html={html} width={width - 2 * Number(Spacing.gutter)} />
    </Box>
  );
}
