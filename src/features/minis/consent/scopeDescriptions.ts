import { Scope } from "@app/minis-platform/vocabulary";
import { toSentence } from "@/core/i18n/toSentence";
import { t } from "@/core/i18n/translator";
import type { IconName } from "@/shared/components/icons/types";

const keys: { readonly [scope in Scope]: string } = {
  [Scope.OPENID]: "OpenID",
  [Scope.USER_SETTINGS_READ]: "UserSettingsRead",
  [Scope.PROFILE]: "Profile",
  [Scope.PRODUCTS_RECENT_READ]: "ProductsRecentRead",
  [Scope.PRODUCTS_RECOMMENDATIONS_READ]: "ProductsRecommendationsRead",
  [Scope.SHOPS_RECENT_READ]: "ShopsRecentRead",
  [Scope.SHOPS_RECOMMENDATIONS_READ]: "ShopsRecommendationsRead",
  [Scope.SHOPS_FOLLOWS]: "ShopsFollows",
  [Scope.SHOPS_FOLLOWS_READ]: "ShopsFollowsRead",
  [Scope.SHOPS_FOLLOWS_WRITE]: "ShopsFollowsWrite",
  [Scope.ORDERS]: "Orders",
  [Scope.PRODUCT_LIST]: "ProductList",
  [Scope.PRODUCT_LIST_READ]: "ProductListRead",
  [Scope.PRODUCT_LIST_WRITE]: "ProductListWrite",
  [Scope.PRODUCT_LIST_ITEM_WRITE]: "ProductListItemWrite",
};

const isKnown = (scope: string): scope is Scope => Object.hasOwn(keys, scope);

/** A scope that is newer than the app stands for itself. */
export const toConsentDescriptionText = (scope: string) =>
  isKnown(scope) ? t(`MinisPlatform.Consent.ScopeDescription.${keys[scope]}`) : scope;

const icons: readonly [start: string, icon: IconName][] = [
  ["orders", "order"],
  ["shops", "reze"],
  ["products", "tag"],
  ["product_list", "favorites"],
];

export const iconOfScope = (scope: string): IconName =>
  icons.find(([start]) => scope.startsWith(start))?.[1] ?? "profile-circle";

/** All that a mini asks for, each thing once. Null for nothing. */
export const generateConsentDescription = (scopes: readonly string[]) =>
  toSentence([...new Set(scopes.map(toConsentDescriptionText))]) || null;

export const formatDescription = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);
