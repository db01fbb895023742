// Joins the texts of every room. A feature adds one line.
import core from "@/core/i18n/texts.en";
import { addTexts } from "@/core/i18n/translator";
import accessibility from "@/shared/components/accessibility/texts.en";
import avatar from "@/shared/components/avatar/texts.en";

addTexts("en", core);
addTexts("en", accessibility);
addTexts("en", avatar);
