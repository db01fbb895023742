import { t } from "@/core/i18n/translator";
import { log } from "@/observability/metrics";
import { platform, platformVersion } from "@/platform/device";
import { findMailApps, type MailApp } from "@/platform/mailApps";
import { useListSheet } from "@/shared/components/sheets/useListSheet";
import { useToast } from "@/shared/components/toast/useToast";

/** Gives what leads to the user's mail. Who has several apps for it chooses one. */
export function useOpenEmailApp() {
  const showListSheet = useListSheet();
  const { showError } = useToast();

  const open = (app: MailApp) =>
    app.open().catch((cause) => {
      log(new Error("Error opening email app", { cause }), { platform, platformVersion });
      showError(t("EmailForwarding.NoEmailClient"));
    });

  return async function openEmailApp() {
    const apps = await findMailApps();
    const [first] = apps;
    if (!first) return showError(t("EmailForwarding.NoEmailClient"));
    if (apps.length === 1) return open(first);
    showListSheet(
      apps.map((app) => ({ text: app.name, onPress: () => void open(app) })),
      { header: { title: t("EmailForwarding.MultiEmailClientMessage") } },
    );
  };
}
