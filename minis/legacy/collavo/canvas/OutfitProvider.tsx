import { randomUUID, useMinisApolloContext, useMinisDimensions, useTovoActions } from "@app/minis-legacy-sdk";
import {
  createContext,
  type PropsWithChildren,
  useCallback,
  useContext,
  useEffect,
  useMemo,
  useRef,
  useState,
} from "react";
import { useBoardService } from "../backend/useBoardService";
import type { CanvasItem, Transform, Transforms } from "../board";
import { preProcessBackgroundRemoval, useInitiateBackgroundRemoval } from "./backgroundRemoval";
import { moveItemBackwardIntelligently, moveItemForwardIntelligently } from "./layers";
import { findByUrl, type Media, usableMedia } from "./media";
import { CollavoProductMediaDocument } from "./productMedia.generated";
import { canvasOf, type DraftIdentity, recordOf, type SavedBoard } from "./records";
import { centredTransform, fitToCanvas } from "./transforms";
import { useBackgrounds } from "./useBackgrounds";
import { useCanvasStore } from "./useCanvasStore";

const MAX_ITEMS = 30;
export const MAX_MEDIA = 5;

interface Composition {
  /** The first lies undermost. */
  canvasItems: CanvasItem[];
  transforms: Transforms;
  selectedColor: string;
  boardTitle: string;
  isPrivate: boolean;
  /** Tells the backend that a board comes for the second time. */
  key: string;
  /** The draft that it is, or may have become: whoever got no answer saves the same one again. */
  savedAs?: DraftIdentity;
  /** It was sent to be published, and hasn't changed since. */
  isSent?: boolean;
  /** Of the product whose bar is open. */
  focusedId?: string;
}

const emptyComposition: Composition = {
  canvasItems: [],
  transforms: {},
  selectedColor: "#FFFFFF",
  boardTitle: "",
  isPrivate: false,
  key: "",
};

const OutfitContext = createContext<ReturnType<typeof useOutfit> | null>(null);

/** Has the board that the user is making, for the canvas, the picker and the publishing. */
export const OutfitProvider = ({ children }: PropsWithChildren) => (
  <OutfitContext value={useOutfit()}>{children}</OutfitContext>
);

export function useOutfitContext() {
  const outfit = useContext(OutfitContext);
  if (!outfit) throw new Error("useOutfitContext must be used within an OutfitProvider");
  return outfit;
}

function useOutfit() {
  const { width } = useMinisDimensions();
  const { showErrorToast } = useTovoActions();
  const client = useMinisApolloContext()?.minisApolloClient;
  const initiateRemoval = useInitiateBackgroundRemoval();
  const store = useCanvasStore();
  const service = useBoardService();
  useEffect(() => {
    if (service) void store.forgetPublished(service.isPublished);
  }, [service, store]);

  const [composition, setComposition] = useState(emptyComposition);
  /** Late answers change what is there by then. */
  const latest = useRef(composition);
  const show = useCallback((next: Composition) => {
    latest.current = next;
    setComposition(next);
  }, []);
  /** Where the products lie is told in points of a canvas this wide. */
  const fittedWidth = useRef(width);
  const change = useCallback(
    (changes: Partial<Composition>) => {
      show({ ...latest.current, isSent: false, ...changes });
      const { key, savedAs, isSent } = latest.current;
      store.write({ ...recordOf(latest.current, fittedWidth.current), key, savedAs, isSent });
    },
    [show, store],
  );
  useEffect(() => {
    // A phone was unfolded, or a window has another size.
    if (width === fittedWidth.current) return;
    const { canvasItems: items, transforms } = latest.current;
    const canvas = fitToCanvas({ items, transforms, width: fittedWidth.current }, width);
    fittedWidth.current = width;
    // An empty one may be waiting for what is stored.
    if (items.length) show({ ...latest.current, transforms: canvas.transforms });
  }, [width, show]);
  const findItem = useCallback(
    (productId: string) => latest.current.canvasItems.find(({ id }) => id === productId),
    [],
  );
  const updateItem = useCallback(
    (productId: string, update: (item: CanvasItem) => CanvasItem) => {
      const { canvasItems } = latest.current;
      if (!findItem(productId)) return;
      change({ canvasItems: canvasItems.map((item) => (item.id === productId ? update(item) : item)) });
    },
    [change, findItem],
  );

  const { getMediaImageData, toggleProductBackground, rememberCutOuts, isRemovingBackground } =
    useBackgrounds({ findItem, updateItem });
  const [mediaByProduct, setMediaByProduct] = useState<{ readonly [productId: string]: readonly Media[] }>(
    {},
  );

  const actions = useMemo(() => {
    /** Also finds out which of them the product's item shows. */
    async function loadMedia(rezeId: string, productId: string) {
      if (!client) throw new Error("The minis API can't be reached yet");
      const variables = { rezeId, productId, first: MAX_MEDIA };
      const { data } = await client.query({ query: CollavoProductMediaDocument, variables });
      const media = usableMedia(data?.reze?.product?.media.nodes);
      setMediaByProduct((before) => ({ ...before, [productId]: media }));
      const [first] = media;
      if (first && !findItem(productId)?.mediaId) {
        updateItem(productId, (item) => {
          const shown = findByUrl(media, item.imageUrl) ?? first;
          const selectedMediaIndex = media.indexOf(shown);
          return { ...item, selectedMediaIndex, ...getMediaImageData(shown.image.url, shown.id) };
        });
      }
      return media;
    }

    function removeProductFromCanvas(productId: string) {
      const { canvasItems, transforms } = latest.current;
      const { [productId]: _removed, ...others } = transforms;
      change({ canvasItems: canvasItems.filter(({ id }) => id !== productId), transforms: others });
    }

    /** The board is done with: published, saved or thrown away. */
    function discard() {
      store.clearCanvasStore();
      show(emptyComposition);
    }

    return {
      setSelectedColor: (selectedColor: string) => change({ selectedColor }),
      setBoardTitle: (boardTitle: string) => change({ boardTitle }),
      setPrivate: (isPrivate: boolean) => change({ isPrivate }),
      setFocusedProduct: (focusedId?: string) => show({ ...latest.current, focusedId }),
      onTransformChange: (itemId: string, transform: Transform) =>
        findItem(itemId) && change({ transforms: { ...latest.current.transforms, [itemId]: transform } }),

      /** Puts a saved board onto the canvas, or with none the new one as it was left. */
      async openBoard(saved?: SavedBoard) {
        if (saved) {
          store.markAsRestored();
          const { items, transforms } = fitToCanvas(saved.canvas, fittedWidth.current);
          rememberCutOuts(items);
          show({
            canvasItems: items,
            transforms,
            selectedColor: saved.canvas_color,
            boardTitle: saved.title,
            isPrivate: saved.private ?? false,
            key: saved.canvas.key ?? String(saved.id),
            savedAs: saved.created_at ? { id: saved.id, created_at: saved.created_at } : undefined,
          });
          return;
        }
        show({ ...emptyComposition });
        const opened = latest.current;
        const copy = await store.restoreCanvas();
        if (!copy || latest.current !== opened) return;
        const { items, transforms } = fitToCanvas(canvasOf(copy), fittedWidth.current);
        rememberCutOuts(items);
        show({
          ...opened,
          canvasItems: items,
          transforms,
          selectedColor: copy.canvasColor,
          key: copy.key ?? "",
          savedAs: copy.savedAs,
        });
      },
      discard,
      onBoardPublished: discard,
      markAsSent() {
        change({ isSent: true });
        store.writeNow();
      },
      setSavedAs: (savedAs: DraftIdentity) => change({ savedAs }),

      /** In the middle, also when it lies there already. */
      async addProductToCanvas(product: CanvasItem) {
        const { id, rezeId, imageUrl, mediaId } = product;
        const { canvasItems, transforms, key } = latest.current;
        const isThere = !!findItem(id);
        if (!isThere && canvasItems.length >= MAX_ITEMS) {
          void showErrorToast({
            message: "Too many products on the board. Please remove an item before adding more.",
          });
          return;
        }
        const item = mediaId ? { ...product, ...getMediaImageData(imageUrl, mediaId) } : product;
        change({
          canvasItems: isThere ? canvasItems : [...canvasItems, item],
          transforms: { ...transforms, [id]: centredTransform(fittedWidth.current) },
          // A board begins with its first product.
          key: canvasItems.length ? key : randomUUID(),
          focusedId: id,
        });
        if (isThere || mediaId) return;
        try {
          preProcessBackgroundRemoval(id, await loadMedia(rezeId, id), initiateRemoval);
        } catch {
          if (findItem(id)) void showErrorToast({ message: "Error fetching product media." });
        }
      },
      removeProductFromCanvas,
      bringItemForward(productId: string) {
        const { canvasItems, transforms } = latest.current;
        change({ canvasItems: moveItemForwardIntelligently(canvasItems, productId, transforms) });
      },
      sendItemBackward(productId: string) {
        const { canvasItems, transforms } = latest.current;
        change({ canvasItems: moveItemBackwardIntelligently(canvasItems, productId, transforms) });
      },

      /** Brings the pictures that a product can show. One that is sold no more leaves the board. */
      async updateMediaList(rezeId: string, productId: string) {
        try {
          const media = await loadMedia(rezeId, productId);
          if (media.length || !findItem(productId)) return;
          void showErrorToast({ message: "Product no available" });
          removeProductFromCanvas(productId);
        } catch (error) {
          console.error("Error fetching product media:", error);
          if (findItem(productId)) void showErrorToast({ message: "Error fetching product media" });
        }
      },
      updateSelectedMedia: (productId: string, index: number, imageUrl: string, mediaId: string) =>
        updateItem(productId, (item) => ({
          ...item,
          selectedMediaIndex: index,
          ...getMediaImageData(imageUrl, mediaId),
        })),
    };
  }, [
    client,
    showErrorToast,
    initiateRemoval,
    store,
    show,
    change,
    findItem,
    updateItem,
    getMediaImageData,
    rememberCutOuts,
  ]);

  return {
    ...composition,
    ...actions,
    toggleProductBackground,
    isRemovingBackground,
    mediaByProduct,
  };
}
