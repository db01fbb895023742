// What `src/app/` registers for the blocks in pages. It comes with the first block.
import type { ExtensionInstance } from "@/shop/minis/extensions/blocks";
import { blockOf } from "../catalogue";
import { fetchManifest } from "./manifests";

export { DevelopmentExtensionTarget } from "./DevelopmentExtensionTarget";
export { ProductionExtensionTarget } from "./ProductionExtensionTarget";

export const fetchBlocks = (instances: readonly ExtensionInstance[]) =>
  Promise.allSettled(
    instances.flatMap(({ mini, target }) => {
      const getBlock = mini && blockOf(mini.handle, target);
      // One whose file doesn't come breaks when it is drawn, and only itself.
      return getBlock ? [getBlock.fetchFile?.(), fetchManifest(mini.handle)] : [];
    }),
  );
