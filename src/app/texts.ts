// Joins the texts of every room. A feature adds one line.
import { addTexts } from "@/core/i18n/translator";

addTexts("en", {});
