import { useMinisParams, usePartnerAnswer } from "@app/minis-legacy-sdk";
import { PARTNERS } from "@app/minis-platform/partners";

export interface Faq {
  question: string;
  /** HTML. */
  answer: string;
}

interface FaqCategory {
  category: string;
  faqs: (Faq & { _id: string })[];
}

const isFaq = (entry: unknown): entry is Faq => typeof (entry as Faq | null)?.question === "string";
const areFaqs = (answer: unknown): answer is Faq[] => Array.isArray(answer) && answer.every(isFaq);
const areCategories = (answer: unknown): answer is FaqCategory[] =>
  Array.isArray(answer) && answer.every((entry) => areFaqs(entry?.faqs));

const request = {
  method: "GET",
  headers: { Accept: "application/json", "Content-Type": "application/json" },
};
const api = `${PARTNERS.kettrowe}/api`;

export function useStoreFaqs() {
  const { rezeDomain } = useMinisParams().entryPointParams ?? {};
  const url = rezeDomain && `${api}/tovo-mini-store-faqs?reze=${rezeDomain}&locale=en`;
  return usePartnerAnswer(url, { isAnswer: areCategories, request });
}

export function useProductFaqs() {
  const { rezeDomain, productGID } = useMinisParams().entryPointParams ?? {};
  const productId = productGID?.split("/Product/")[1];
  const url =
    rezeDomain &&
    productId &&
    `${api}/tovo-mini-product-faqs?reze=${rezeDomain}&productId=${productId}&locale=en`;
  return usePartnerAnswer(url || undefined, { isAnswer: areFaqs, request });
}
