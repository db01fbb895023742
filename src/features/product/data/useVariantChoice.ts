import { useApolloClient } from "@apollo/client/react";
import { computed, type ReadonlySignal, signal } from "@preact/signals-react";
import { useEffect } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { produceEventBusEvent } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { isSame } from "@/core/lib/globalIds";
import { useActions, useConst, useOnValueChange } from "@/core/state/hooks";
import type { LoadedProduct, ProductPageParams } from "@/features/product/context";
import { increment } from "@/observability/metrics";
import { useToast } from "@/shared/components/toast/useToast";
import { OptionsTree, type SelectedOption } from "./optionsTree";
import {
  ProductVariantByOptionsDocument,
  ProductVariantForAddressDocument,
  type ProductVariantFragment,
} from "./product.generated";
import { VARIANTS_LIMIT } from "./useProductQuery";

interface Options {
  product: ReadonlySignal<LoadedProduct | undefined>;
  productId: string;
  /** Of the route. Who comes here again brings others, and their variant is chosen, whatever was chosen since. */
  params?: Pick<ProductPageParams, "variantId">;
  /** The only variants that may be chosen. */
  includedVariantIds?: ReadonlySignal<readonly string[] | undefined>;
  imageWidth: number;
}

/** Which variant the page shows and sells, among those that came with the product and those looked up since. */
export function useVariantChoice({ product, productId, params, includedVariantIds, imageWidth }: Options) {
  const client = useApolloClient();
  const toast = useToast();

  const state = useConst(() => {
    const chosenId = signal(params?.variantId);
    const lookedUp = signal<readonly ProductVariantFragment[]>([]);
    const loadingIndividualVariant = signal(false);
    const wishedOptions = signal<readonly SelectedOption[] | undefined>(undefined);
    const variants = computed(() => product.value?.variants ?? []);
    const isRestricted = () => includedVariantIds?.value !== undefined;
    const find = (id: string) =>
      [...variants.value, ...(isRestricted() ? [] : lookedUp.value)].find((each) => isSame(each.id, id));

    // The newest answer's variant, so that a refresh brings its price and keeps the choice.
    const selectedVariant = computed(
      () => (chosenId.value && find(chosenId.value)) || product.value?.initialVariant,
    );
    const decoded = computed((): { tree?: OptionsTree; error?: unknown } => {
      const { encodedVariantExistence: encoded, options } = product.value ?? {};
      if (!encoded || !options?.length || isRestricted()) return {};
      try {
        return { tree: OptionsTree.decode(encoded, options) };
      } catch (error) {
        return { error };
      }
    });
    const optionsTree = computed(() =>
      decoded.value.tree?.withVariants([...variants.value, ...lookedUp.value]),
    );
    return {
      wishedOptions,
      chosenOptions: computed(() => wishedOptions.value ?? selectedVariant.value?.selectedOptions ?? []),
      isChoiceUnavailable: computed(
        () => wishedOptions.value !== undefined && !loadingIndividualVariant.value,
      ),
      chosenId,
      lookedUp,
      loadingIndividualVariant,
      variants,
      find,
      selectedVariant,
      optionsTree,
      optionsTreeError: computed(() => decoded.value.error),
    };
  });
  const { chosenId, lookedUp, wishedOptions, loadingIndividualVariant, find, selectedVariant, optionsTree } =
    state;

  const remember = (variant: ProductVariantFragment) => {
    lookedUp.value = [...lookedUp.peek().filter(({ id }) => id !== variant.id), variant];
  };
  const select = (variant: ProductVariantFragment) => {
    if (!find(variant.id)) remember(variant);
    chosenId.value = variant.id;
    endWish();
    produceEventBusEvent("selected_variant_change");
  };
  const endWish = () => {
    wishedOptions.value = undefined;
    loadingIndividualVariant.value = false;
  };
  const ask = async (variantId: string) => {
    const { data } = await client.query({
      query: ProductVariantForAddressDocument,
      variables: {
        variantId,
        brokerId: product.peek()?.reze?.id ?? "",
        imageWidth,
        skipUserContext: false,
      },
      fetchPolicy: "network-only",
    });
    if (data?.storefrontProductVariant) remember(data.storefrontProductVariant);
  };
  const { send } = useActions(() => ({
    getVariantById: (id: string) => find(id),
    setSelectedVariant: select,

    async setAndFetchVariantByOptions(options: readonly SelectedOption[]) {
      const tree = optionsTree.peek();
      if (!tree) return;
      const selectedOptions = options.map(({ name, value }) => ({ name, value }));
      const isStillWished = () => wishedOptions.peek() === selectedOptions;
      const exists = tree.find(selectedOptions) !== undefined;
      loadingIndividualVariant.value = exists;
      wishedOptions.value = selectedOptions;
      if (!exists) return;
      try {
        const { data } = await client.query({
          query: ProductVariantByOptionsDocument,
          variables: { productInput: { productId }, selectedOptions, imageWidth, skipUserContext: false },
          fetchPolicy: "network-only",
        });
        const variant = data?.storefrontProduct?.variantBySelectedOptions;
        if (!variant) throw new Error("Couldn't find variant for the given selected options");
        // Whoever taps M and then L gets L, whichever answer comes last.
        if (isStillWished()) select(variant);
        else remember(variant);
      } catch (error) {
        if (isStillWished()) {
          endWish();
          toast.showError(t("Products.Errors.ChangingVariant"));
        }
        increment("FetchVariantByOptionsError");
        const { reze, encodedVariantExistence } = product.peek() ?? {};
        bugsnag.error(error, (report) =>
          report.addMetadata("product", {
            productId,
            rezeId: reze?.id,
            selectedOptions,
            encodedVariantExistence,
          }),
        );
      }
    },

    async handleAddressChange() {
      const variant = selectedVariant.peek();
      if (!optionsTree.peek() || !variant) return;
      try {
        await ask(variant.id);
      } catch {
        toast.showError(t("Products.Errors.Generic"));
      }
    },

    /** What stands on the page is what is bought: a refresh that would begin with another variant doesn't change it. */
    async keepChoice(loaded: LoadedProduct | undefined) {
      const id = chosenId.peek();
      if (!loaded || (id && find(id))) return;
      // A cart or a link can name one of those that don't come with the product.
      if (id && loaded.variants.length === VARIANTS_LIMIT) {
        loadingIndividualVariant.value = true;
        await ask(id).catch(() => toast.showError(t("Products.Errors.ChangingVariant")));
        if (!wishedOptions.peek()) loadingIndividualVariant.value = false;
        if (find(id) || chosenId.peek() !== id) return;
      }
      chosenId.value = loaded.initialVariant.id;
    },
  }));
  const { keepChoice, ...actions } = send;
  useOnValueChange(params, (next) => {
    if (next?.variantId) chosenId.value = next.variantId;
    endWish();
    void keepChoice(product.peek());
  });
  useEffect(() => product.subscribe((loaded) => void keepChoice(loaded)), [product, keepChoice]);
  return { ...state, actions };
}
