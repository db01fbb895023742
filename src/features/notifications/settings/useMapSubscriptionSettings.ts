import { useMemo } from "react";
import type { NotificationSettingsFragment } from "./notificationsSettings.generated";

type Source = Partial<Pick<NotificationSettingsFragment, "settings">> | null | undefined;

/** The kinds of notifications as one list of rows. Absent until the server has named any section. */
export function useMapSubscriptionSettings(source: Source) {
  const sections = source?.settings?.sections;
  return useMemo(
    () =>
      sections && {
        settings: sections
          .flatMap(({ settings }) => settings)
          .flatMap(({ type, label, description, push }) =>
            type ? { type, label: label ?? "", description: description ?? "", toggled: !!push } : [],
          ),
      },
    [sections],
  );
}
