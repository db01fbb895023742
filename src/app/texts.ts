// Joins the texts of every room. A feature adds one line.
import core from "@/core/i18n/texts.en";
import { addTexts } from "@/core/i18n/translator";
import network from "@/network/hooks/texts.en";
import accessibility from "@/shared/components/accessibility/texts.en";
import avatar from "@/shared/components/avatar/texts.en";
import banner from "@/shared/components/banner/texts.en";
import forms from "@/shared/components/forms/texts.en";
import header from "@/shared/components/header/texts.en";
import sheets from "@/shared/components/sheets/texts.en";
import toast from "@/shared/components/toast/texts.en";

addTexts("en", core);
addTexts("en", accessibility);
addTexts("en", avatar);
addTexts("en", banner);
addTexts("en", forms);
addTexts("en", header);
addTexts("en", sheets);
addTexts("en", toast);
addTexts("en", network);
