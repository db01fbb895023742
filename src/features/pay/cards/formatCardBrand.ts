import type { PaymentCardBrand } from "@app/schema";
import { t } from "@/core/i18n/translator";

const names: Record<PaymentCardBrand, string | undefined> = {
  american_express: "AmericanExpress",
  cartes_bancaires: "CartesBancaires",
  diners_club: "DinersClub",
  discover: "Discover",
  elo: "Elo",
  jcb: "JCB",
  maestro: "Maestro",
  master: "MasterCard",
  unionpay: "UnionPay",
  unknown: undefined,
  visa: "Visa",
};

/** A card brand's name; undefined for one that the app doesn't know. */
export function formatCardBrand(brand: PaymentCardBrand | null | undefined, isShort = false) {
  const name = brand && names[brand];
  return name && t(`${isShort ? "PaymentCardBrandsShort" : "PaymentCardBrands"}.${name}`);
}
