import { t } from "@/core/i18n/translator";
import { useGoHome } from "@/navigation/useGoHome";
import { ErrorView } from "@/shared/components/error-views/ErrorView";

interface Props {
  title?: string;
  description?: string;
}

/** In the place of what the server no longer has. Another try can't bring it back, so the way leads home. */
export function GoneView({ title = t("Feed.Gone.Title"), description = t("Feed.Gone.Description") }: Props) {
  const onPress = useGoHome();
  const label = t("Feed.Gone.CallToAction");
  return (
    <ErrorView title={title} description={description} callToAction={{ label, a11yLabel: label, onPress }} />
  );
}
