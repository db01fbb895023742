import { ConferrableScopeEnum } from "@app/schema";
import { t } from "@/core/i18n/translator";
import type { IconName } from "@/shared/components/icons/types";

const families: readonly (readonly [beginning: string, icon: IconName])[] = [
  ["shops", "reze"],
  ["product", "tag"],
  ["pay", "credit-card"],
  ["user", "profile-circle"],
  ["favorites", "favorites"],
];
const singles = new Map<string, IconName>([
  ["PROFILE", "profile-circle"],
  ["EMAIL", "email"],
  ["PHONE", "phone"],
  ["ORDERS", "order"],
]);

/** Stands for the kind of data that a scope opens. */
export function getScopeIcon(scope: string | null | undefined): IconName {
  const name = scope?.toLowerCase() ?? "";
  const family = families.find(([beginning]) => name.startsWith(beginning));
  return family?.[1] ?? singles.get(scope ?? "") ?? "privacy-shield";
}

interface SharedData {
  iconName: IconName;
  title: string;
  details: string[];
}

/** What a connection shares, a row for each kind of data. */
export function sharedDataOf(scopes: readonly string[]): SharedData[] {
  const kinds = new Map<IconName, Set<string>>();
  for (const scope of scopes) {
    const icon = getScopeIcon(scope);
    const details = kinds.get(icon) ?? new Set();
    // A scope that is newer than the app has no text.
    if (Object.hasOwn(ConferrableScopeEnum, scope)) {
      details.add(t(`Account.AccountConnections.Scopes.${scope}`));
    }
    kinds.set(icon, details);
  }
  return [...kinds].map(([iconName, details]) => ({
    iconName,
    title: t(`Account.AccountConnections.SharedData.${iconName}`),
    details: [...details],
  }));
}
