import { Text } from "@app/minis-legacy-sdk";
import { Fragment } from "react";
import { FaqPage } from "./FaqPage";
import { Faqs } from "./Faqs";
import { useStoreFaqs } from "./useFaqs";

export function StoreFaqs() {
  const { answer, ...state } = useStoreFaqs();
  return (
    <FaqPage entries={answer} {...state}>
      {answer?.map(({ category, faqs }, index) => (
        <Fragment key={`${index} ${category}`}>
          <Text accessibilityRole="header" fontSize={20} lineHeight={28} marginTop="xl">
            {category}
          </Text>
          <Faqs faqs={faqs} />
        </Fragment>
      ))}
    </FaqPage>
  );
}
