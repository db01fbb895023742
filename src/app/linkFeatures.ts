// Joins what features do for links. A feature adds its line, and its TODO in `pending.ts` goes.
import { registerLinkFeatures } from "@/navigation/links/pending";

registerLinkFeatures({
  // useNavigateToMini,
});
