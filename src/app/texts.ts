import { addTexts } from "@/core/i18n/translator";
import * as rooms from "./roomTexts";

for (const texts of Object.values(rooms)) addTexts("en", texts);
