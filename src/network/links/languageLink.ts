import { currentLanguageTag } from "@/core/i18n/translator";
import { headersLink } from "./headersLink";

export const languageLink = headersLink(() => ({ "Accept-Language": currentLanguageTag }));
