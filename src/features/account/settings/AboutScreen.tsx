import { BUILD_IDENTIFIER } from "@/core/build";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { BaseLayout } from "@/navigation/chrome/BaseLayout";
import { ScreenHeader } from "@/navigation/chrome/ScreenHeader";
import { AboutView } from "./AboutView";

export const AboutScreen = () => (
  <>
    <ScreenHeader options={{ title: t("Account.AccountSupport.About") }} />
    <BaseLayout screenName={PageType.About}>
      <AboutView appVersion={{ semanticAppVersion: BUILD_IDENTIFIER }} />
    </BaseLayout>
  </>
);
