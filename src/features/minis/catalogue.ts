// The minis that come with the app. No other file reaches into their folders. Each is there at once on phones, and a
// file of its own in the browser.
import type { MiniManifest } from "@app/minis-platform";
import type { ComponentType } from "react";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";

interface BuiltInMini {
  /** The whole mini: `lazyScreen(() => import("../../../minis/standalone/quiz"), "ViewerRoot")`. */
  ViewerRoot: () => ComponentType;
  manifest: () => Promise<{ manifest: MiniManifest }>;
  /**
   * What it draws into the app's pages, by place: as above, with `null` while it loads. Phones get them at once only
   * with the `import` inside.
   */
  targets?: { readonly [extensionTarget: string]: GetBlock };
}

// biome-ignore lint/suspicious/noExplicitAny: each block takes the data that its mini asks for.
type GetBlock = (() => ComponentType<any>) & {
  /** In the browser, where it is in a file of its own. */
  fetchFile?: () => Promise<unknown>;
};

/** By handle, in alphabetical order. */
export const miniLoaders: { readonly [handle: string]: BuiltInMini } = {
  "aurenze-velvique-quiz-mini": {
    ViewerRoot: lazyScreen(() => import("../../../minis/legacy/aurenze-velvique-quiz-mini"), "ViewerRoot"),
    manifest: () => import("../../../minis/legacy/aurenze-velvique-quiz-mini/manifest"),
    targets: {
      "tovo.store.block.render": lazyScreen(
        () => import("../../../minis/legacy/aurenze-velvique-quiz-mini/blocks"),
        "StoreBlock",
        null,
      ),
    },
  },
  brantel: {
    ViewerRoot: lazyScreen(() => import("../../../minis/legacy/brantel"), "ViewerRoot"),
    manifest: () => import("../../../minis/legacy/brantel/manifest"),
    targets: {
      "tovo.product.policies.render-after": lazyScreen(
        () => import("../../../minis/legacy/brantel/Render"),
        "Render",
        null,
      ),
    },
  },
  "caldrin-quiz": {
    ViewerRoot: lazyScreen(() => import("../../../minis/legacy/caldrin-quiz"), "ViewerRoot"),
    manifest: () => import("../../../minis/legacy/caldrin-quiz/manifest"),
  },
  collavo: {
    ViewerRoot: lazyScreen(() => import("../../../minis/legacy/collavo"), "ViewerRoot"),
    manifest: () => import("../../../minis/legacy/collavo/manifest"),
  },
  dovetal: {
    ViewerRoot: lazyScreen(() => import("../../../minis/legacy/dovetal"), "ViewerRoot"),
    manifest: () => import("../../../minis/legacy/dovetal/manifest"),
    targets: {
      "tovo.order-management.visit-reze.render-after": lazyScreen(
        () => import("../../../minis/legacy/dovetal/Render"),
        "Render",
        null,
      ),
    },
  },
  ebbick: {
    ViewerRoot: lazyScreen(() => import("../../../minis/legacy/ebbick"), "ViewerRoot"),
    manifest: () => import("../../../minis/legacy/ebbick/manifest"),
  },
  gallimo: {
    ViewerRoot: lazyScreen(() => import("../../../minis/legacy/gallimo"), "ViewerRoot"),
    manifest: () => import("../../../minis/legacy/gallimo/manifest"),
    targets: {
      "tovo.store.block.render": lazyScreen(
        () => import("../../../minis/legacy/gallimo/StoreBlock"),
        "StoreBlock",
        null,
      ),
    },
  },
  glimmet: {
    ViewerRoot: lazyScreen(() => import("../../../minis/standalone/glimmet"), "ViewerRoot"),
    manifest: () => import("../../../minis/standalone/glimmet/manifest"),
  },
  ilvern: {
    ViewerRoot: lazyScreen(() => import("../../../minis/legacy/ilvern"), "ViewerRoot"),
    manifest: () => import("../../../minis/legacy/ilvern/manifest"),
  },
  "instagram-reze-by-bretlow": {
    ViewerRoot: lazyScreen(() => import("../../../minis/legacy/instagram-reze-by-bretlow"), "ViewerRoot"),
    manifest: () => import("../../../minis/legacy/instagram-reze-by-bretlow/manifest"),
  },
  kettrowe: {
    ViewerRoot: lazyScreen(() => import("../../../minis/legacy/kettrowe"), "ViewerRoot"),
    manifest: () => import("../../../minis/legacy/kettrowe/manifest"),
  },
  "lumverra-mirror-mini": {
    ViewerRoot: lazyScreen(() => import("../../../minis/standalone/lumverra-mirror-mini"), "ViewerRoot"),
    manifest: () => import("../../../minis/standalone/lumverra-mirror-mini/manifest"),
  },
  mallesk: {
    ViewerRoot: lazyScreen(() => import("../../../minis/legacy/mallesk"), "ViewerRoot"),
    manifest: () => import("../../../minis/legacy/mallesk/manifest"),
    targets: {
      "tovo.order-management.visit-reze.render-after": lazyScreen(
        () => import("../../../minis/legacy/mallesk/Render"),
        "Render",
        null,
      ),
    },
  },
  marrowby: {
    ViewerRoot: lazyScreen(() => import("../../../minis/legacy/marrowby"), "ViewerRoot"),
    manifest: () => import("../../../minis/legacy/marrowby/manifest"),
  },
  nimbrel: {
    ViewerRoot: lazyScreen(() => import("../../../minis/legacy/nimbrel"), "ViewerRoot"),
    manifest: () => import("../../../minis/legacy/nimbrel/manifest"),
  },
  prismora: {
    ViewerRoot: lazyScreen(() => import("../../../minis/standalone/prismora"), "ViewerRoot"),
    manifest: () => import("../../../minis/standalone/prismora/manifest"),
  },
  quenvik: {
    ViewerRoot: lazyScreen(() => import("../../../minis/legacy/quenvik"), "ViewerRoot"),
    manifest: () => import("../../../minis/legacy/quenvik/manifest"),
    targets: {
      "tovo.product.variants.render-before": lazyScreen(
        () => import("../../../minis/legacy/quenvik/Render"),
        "Render",
        null,
      ),
    },
  },
  sarnet: {
    ViewerRoot: lazyScreen(() => import("../../../minis/legacy/sarnet"), "ViewerRoot"),
    manifest: () => import("../../../minis/legacy/sarnet/manifest"),
    targets: {
      "tovo.order-management.visit-reze.render-after": lazyScreen(
        () => import("../../../minis/legacy/sarnet/Render"),
        "Render",
        null,
      ),
    },
  },
  "search-image": {
    ViewerRoot: lazyScreen(() => import("../../../minis/standalone/search-image"), "ViewerRoot"),
    manifest: () => import("../../../minis/standalone/search-image/manifest"),
  },
  tavrid: {
    ViewerRoot: lazyScreen(() => import("../../../minis/legacy/tavrid"), "ViewerRoot"),
    manifest: () => import("../../../minis/legacy/tavrid/manifest"),
  },
  "test-mini": {
    ViewerRoot: lazyScreen(() => import("../../../minis/legacy/test-mini"), "ViewerRoot"),
    manifest: () => import("../../../minis/legacy/test-mini/manifest"),
    targets: {
      "tovo.product.variants.render-before": lazyScreen(
        () => import("../../../minis/legacy/test-mini/blocks"),
        "ProductBlock",
        null,
      ),
      "tovo.product.policies.render-after": lazyScreen(
        () => import("../../../minis/legacy/test-mini/blocks"),
        "ProductBlock",
        null,
      ),
      "tovo.product.block.render": lazyScreen(
        () => import("../../../minis/legacy/test-mini/blocks"),
        "BuyButtonsBlock",
        null,
      ),
      "tovo.order-confirmation-page.order-details.render-after": lazyScreen(
        () => import("../../../minis/legacy/test-mini/blocks"),
        "OfferBlock",
        null,
      ),
      "tovo.order-management.order-details.render-after": lazyScreen(
        () => import("../../../minis/legacy/test-mini/blocks"),
        "OfferBlock",
        null,
      ),
      "tovo.order-management.visit-reze.render-after": lazyScreen(
        () => import("../../../minis/legacy/test-mini/blocks"),
        "StoreBlock",
        null,
      ),
      "tovo.store.block.render": lazyScreen(
        () => import("../../../minis/legacy/test-mini/blocks"),
        "StoreBlock",
        null,
      ),
    },
  },
  torvick: {
    ViewerRoot: lazyScreen(() => import("../../../minis/legacy/torvick"), "ViewerRoot"),
    manifest: () => import("../../../minis/legacy/torvick/manifest"),
    targets: {
      "tovo.product.variants.render-before": lazyScreen(
        () => import("../../../minis/legacy/torvick/Render"),
        "Render",
        null,
      ),
    },
  },
  "tovo-minis-test-mini-standalone": {
    ViewerRoot: lazyScreen(
      () => import("../../../minis/standalone/tovo-minis-test-mini-standalone"),
      "ViewerRoot",
    ),
    manifest: () => import("../../../minis/standalone/tovo-minis-test-mini-standalone/manifest"),
  },
  tressik: {
    ViewerRoot: lazyScreen(() => import("../../../minis/legacy/tressik"), "ViewerRoot"),
    manifest: () => import("../../../minis/legacy/tressik/manifest"),
  },
  tunelot: {
    ViewerRoot: lazyScreen(() => import("../../../minis/standalone/tunelot"), "ViewerRoot"),
    manifest: () => import("../../../minis/standalone/tunelot/manifest"),
  },
  varrow: {
    ViewerRoot: lazyScreen(() => import("../../../minis/legacy/varrow"), "ViewerRoot"),
    manifest: () => import("../../../minis/legacy/varrow/manifest"),
  },
  velmora: {
    ViewerRoot: lazyScreen(() => import("../../../minis/legacy/velmora"), "ViewerRoot"),
    manifest: () => import("../../../minis/legacy/velmora/manifest"),
  },
  "velmora-pages": {
    ViewerRoot: lazyScreen(() => import("../../../minis/legacy/velmora-pages"), "ViewerRoot"),
    manifest: () => import("../../../minis/legacy/velmora-pages/manifest"),
    targets: {
      "tovo.product.variants.render-before": lazyScreen(
        () => import("../../../minis/legacy/velmora-pages/Render"),
        "Render",
        null,
      ),
    },
  },
  voxiban: {
    ViewerRoot: lazyScreen(() => import("../../../minis/standalone/voxiban"), "ViewerRoot"),
    manifest: () => import("../../../minis/standalone/voxiban/manifest"),
  },
  wardly: {
    ViewerRoot: lazyScreen(() => import("../../../minis/standalone/wardly"), "ViewerRoot"),
    manifest: () => import("../../../minis/standalone/wardly/manifest"),
  },
  wendrix: {
    ViewerRoot: lazyScreen(() => import("../../../minis/legacy/wendrix"), "ViewerRoot"),
    manifest: () => import("../../../minis/legacy/wendrix/manifest"),
  },
  yarrowby: {
    ViewerRoot: lazyScreen(() => import("../../../minis/legacy/yarrowby"), "ViewerRoot"),
    manifest: () => import("../../../minis/legacy/yarrowby/manifest"),
  },
};

/** A bundle that a developer has built, and that the app didn't come with. */
export const isRemoteMini = (handle: string) => handle === "remote";

/** One of the catalogue, whoever made it. */
export const isThirdPartyMini = (handle: string) => Object.hasOwn(miniLoaders, handle);

export const miniExists = (handle: string) => isThirdPartyMini(handle) || isRemoteMini(handle);

/** What the mini draws in this place of a page, if anything. */
export function blockOf(handle: string, extensionTarget: string) {
  const { targets = {} } = isThirdPartyMini(handle) ? (miniLoaders[handle] ?? {}) : {};
  return Object.hasOwn(targets, extensionTarget) ? targets[extensionTarget] : undefined;
}

/** Null for a mini that the app didn't come with. */
export async function loadLegacyMiniManifest(handle: string): Promise<MiniManifest | null> {
  if (!isThirdPartyMini(handle)) return null;
  const file = await miniLoaders[handle]?.manifest();
  return file?.manifest ?? null;
}
