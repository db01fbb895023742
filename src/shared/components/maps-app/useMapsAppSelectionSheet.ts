import { Platform } from "react-native";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { hasAppFor, openInOtherApp } from "@/platform/otherApps";
import { useListSheet } from "@/shared/components/sheets/useListSheet";
import { useToast } from "@/shared/components/toast/useToast";

/** The schemes of those that an iPhone can have. Android asks the user itself. */
const APPS = ["maps", "comgooglemaps", "waze"] as const;

/** Where there is no app. */
const webMap = (place: string) => `https://www.google.com/maps/search/?api=1&query=${place}`;

/** Gives what shows an address in an app for maps. The user chooses where there are several. */
export function useMapsAppSelectionSheet() {
  const showListSheet = useListSheet();
  const { showErrorWithNetworkCheck } = useToast();
  const open = (url: string) => openInOtherApp(url).catch(() => showErrorWithNetworkCheck());

  return useActions(() => ({
    async show({ address }: { address: string }) {
      const place = encodeURIComponent(address);
      if (Platform.OS === "android") return open(`geo:0,0?q=${place}`);
      const installed = await Promise.all(APPS.map(hasAppFor));
      const apps = APPS.filter((_, index) => installed[index]);
      const [first = undefined, ...others] = apps;
      if (!others.length) return open(first ? `${first}://?q=${place}` : webMap(place));
      showListSheet(
        apps.map((scheme) => ({
          text: t(`MapsApp.${scheme}`),
          onPress: () => void open(`${scheme}://?q=${place}`),
        })),
        { header: { title: t("MapsApp.Title") } },
      );
    },
  })).send;
}
