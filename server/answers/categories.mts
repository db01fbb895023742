import type { Answers } from "../schema.mts";

const addressOf = (icon: string | null, origin: string) => (icon?.startsWith("/") ? origin + icon : icon);

const answers: Answers = {
  ProductCategory: {
    icon: ({ icon }, _, { origin }) => addressOf(icon, origin),
  },
  FilterOption: {
    // A tile's category has its picture with it.
    value: ({ value }, _, { origin }) =>
      value?.icon ? { ...value, icon: addressOf(value.icon, origin) } : value,
  },
};
export default answers;
