import { FeatureFlagType } from "@app/schema";
import snakeCase from "es-toolkit/compat/snakeCase";
import { EMPTY_ENABLED_FLAGS, useEffectiveFeatureFlagState } from "./flagState";
import { Experiment, FeatureFlag, Variant } from "./ids";
import { storedOverrides } from "./overrides";

/** A flag or an experiment as staff see it in the developer tools. */
export interface MasterFlagState {
  name: string;
  identifier: string;
  type: FeatureFlagType;
  description: string;
  enabled: boolean;
  overridden: boolean;
  slackChannels?: string[];
  /** Whether this device may choose the variant. */
  clientAware: boolean;
  variants: string[];
  variantIdentifiers: string[];
  selectedVariant: string;
}

// The app does not read these, but the server does, and follows what this device overrides.
const SERVER_FLAGS = [
  ...["f_bbf1865f", "f_6ba3cdc2", "f_0d128f24", "f_3f1a5309", "f_1453ff94", "f_9cacaad2"],
  ...["f_b42a5939", "f_69b8317a", "f_09b6e130", "f_98a671d6", "f_8e034b6c", "f_2d3ed9bf", "f_51403c48"],
  ...["f_10a8f7bf", "f_ea704073", "f_17710483", "f_a0359195", "f_85ae1915", "f_ce3c27fc", "f_8142c7a3"],
  ...["f_9fabb34b", "f_9f6da881", "f_d07f5a57", "f_e6f0be97", "f_a424d5d3", "f_c0b14bc4", "f_12148192"],
  ...["f_ccdee0d0", "f_8b573d8a"],
];
const SERVER_EXPERIMENTS = [
  ...["e_98cbf550", "e_b198714e", "e_c470b94f", "e_a66a14f8", "e_426643b3", "e_d195c46c", "e_1c00c082"],
  ...["e_273a6425", "e_4b8cb216", "e_61fed4f6"],
];

const { Control, Treatment, TreatmentA, TreatmentB, DealsPrefetchA, DealsPrefetchB } = Variant;
/** The variants of experiments that have others than the usual two. */
const VARIANTS: Record<string, string[]> = {
  [Experiment.DealsFeedPrefetch]: [Control, DealsPrefetchA, DealsPrefetchB],
  [Experiment.TrackingTab]: [Control, TreatmentA],
  [Experiment.PasskeySheet]: [Control, Treatment, TreatmentA, TreatmentB],
  e_98cbf550: [Control, TreatmentA, TreatmentB],
  e_4b8cb216: [Control, TreatmentA, TreatmentB],
  e_273a6425: [Control, "v_5dfc2606", "v_10391950", "v_007a3ca3"],
};

const keyOf = (ids: Record<string, string>, id: string) => Object.keys(ids).find((key) => ids[key] === id);

/** Every flag and experiment, as it stands on this device. */
export function useMasterFeatureList(): MasterFlagState[] {
  const { features, experiments } = useEffectiveFeatureFlagState() ?? EMPTY_ENABLED_FLAGS;
  const overrides = storedOverrides.value;

  const flags = [...Object.values(FeatureFlag), ...SERVER_FLAGS].map((id) => ({
    name: snakeCase(keyOf(FeatureFlag, id)) || id,
    identifier: id,
    type: FeatureFlagType.flag,
    description: "",
    enabled: features.includes(id),
    overridden: id in overrides,
    clientAware: true,
    variants: [],
    variantIdentifiers: [],
    selectedVariant: "",
  }));

  const tests = [...Object.values(Experiment), ...SERVER_EXPERIMENTS].map((id) => {
    const name = snakeCase(keyOf(Experiment, id));
    const variants = VARIANTS[id] ?? [Control, Treatment];
    const [, selected = Control] = experiments.find((it) => it.startsWith(`${id}=`))?.split("=") ?? [];
    return {
      name: name ? `${name}_experiment` : id,
      identifier: id,
      type: FeatureFlagType.exp_experiment,
      description: "",
      enabled: selected !== Control,
      overridden: id in overrides,
      clientAware: true,
      variants: variants.map((variant) => snakeCase(keyOf(Variant, variant)) || variant),
      variantIdentifiers: variants,
      selectedVariant: selected,
    };
  });
  return [...flags, ...tests];
}
