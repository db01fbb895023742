import { FaqPage } from "./FaqPage";
import { Faqs } from "./Faqs";
import { useProductFaqs } from "./useFaqs";

export function ProductFaqs() {
  const { answer, ...state } = useProductFaqs();
  return (
    <FaqPage entries={answer} headingGap={8} {...state}>
      <Faqs faqs={answer ?? []} />
    </FaqPage>
  );
}
