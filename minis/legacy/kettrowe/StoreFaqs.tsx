import { Box, Text } from "@app/minis-legacy-sdk";
import { FaqPage } from "./FaqPage";
import { Faqs } from "./Faqs";
import { useStoreFaqs } from "./useFaqs";

export function StoreFaqs() {
  const { answer, ...state } = useStoreFaqs();
  return (
    <FaqPage entries={answer} {...state}>
      {answer?.map(({ category, faqs }, index) => (
        <Box key={`${index} ${category}`}>
          <Text accessibilityRole="header" fontSize={20} lineHeight={28} marginTop="xl">
            {category}
          </Text>
          <Faqs faqs={faqs} />
        </Box>
      ))}
    </FaqPage>
  );
}
