import type { SampleMini } from "../places.mts";

type Part = { optionName: string; optionValues: string; optionInventories?: string };
type Bundle = {
  parts: Part[] | string;
  /** Which parts belong together. */
  groups?: string[][];
};

const bundles: Record<string, Bundle> = {
  // What the merchant typed can't be read.
  "102005": { parts: "Shade: paper, silk" },
  "102006": {
    parts: [
      {
        optionName: "Blanket",
        optionValues: "Ink plain, Moss check, Sand stripe",
        optionInventories: "0,4,7",
      },
      { optionName: "Plates", optionValues: "Enamel, Bamboo", optionInventories: "12," },
      { optionName: "Flask", optionValues: "0.5 l, 1 l" },
    ],
    groups: [["Blanket"], ["Plates", "Flask"]],
  },
  // No saucer is left.
  "102007": {
    parts: [
      { optionName: "Saucer", optionValues: "Terracotta, Slate", optionInventories: "0,0" },
      { optionName: "Plant", optionValues: "Fern, Ivy" },
    ],
  },
};

const mini: SampleMini = {
  handle: "quenvik",
  name: "Quenvik",
  description: "Sets of your own choice",
  icon: { hue: 176, object: "puzzle" },
  blocks({ product }) {
    const bundle = product && bundles[product.id];
    if (!bundle) return {};
    const { parts, groups } = bundle;
    return {
      "tovo.product.variants.render-before": {
        product: {
          variantOptions: { value: typeof parts === "string" ? parts : JSON.stringify({ parts }) },
          variantOptionsV2: groups ? { value: JSON.stringify({ groups }) } : null,
        },
      },
    };
  },
};
export default mini;
