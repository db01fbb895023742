import type { Answers } from "../schema.mts";

const answers: Answers = {
  ProductCategory: {
    icon: ({ icon }, _, { origin }) => (icon?.startsWith("/") ? origin + icon : icon),
  },
};
export default answers;
