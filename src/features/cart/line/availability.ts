import { CartLineItemStatusEnum } from "@app/schema";
import { VariantAvailability } from "@/shop/product/variantAvailability";

const availabilities: Record<string, VariantAvailability> = {
  [CartLineItemStatusEnum.available]: VariantAvailability.Available,
  [CartLineItemStatusEnum.loading]: VariantAvailability.Available,
  [CartLineItemStatusEnum.not_enough_in_stock]: VariantAvailability.Available,
  [CartLineItemStatusEnum.out_of_stock]: VariantAvailability.SoldOut,
  [CartLineItemStatusEnum.unavailable]: VariantAvailability.Unavailable,
};

/** Whether a line can still be bought; undefined for a status that is newer than the app. */
export const mapStatusToVariantAvailability = (status: string | null | undefined) =>
  availabilities[status ?? ""];
