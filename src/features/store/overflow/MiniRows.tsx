import { useMemo } from "react";
import type { EntryPointOf } from "@/features/mini-entry-points/context";
import { EntryPointImpressionTrackingPixel } from "@/features/mini-entry-points/EntryPointImpressionTrackingPixel";
import { EntryPointProvider } from "@/features/mini-entry-points/EntryPointProvider";
import { useOpenByPress } from "@/features/mini-entry-points/useOpenByPress";
import type { StoreMenuRezeFragment } from "@/features/store/menu/storeMenu.generated";
import { ListRow } from "@/shared/components/lists/ListRow";
import type { DismissModal } from "@/shared/components/modal/types";
import { entryPointOwnerToEntryPointParams } from "@/shop/minis/entry-points/openingOf";

type Link = EntryPointOf<"MiniLinkEntryPoint">;

interface Props {
  reze: StoreMenuRezeFragment;
  dismiss: DismissModal;
}

/** What the minis know of the store, as rows of its menu. */
export function MiniRows({ reze, dismiss }: Props) {
  const params = useMemo(() => entryPointOwnerToEntryPointParams(reze), [reze]);
  const links = (reze.minisEntryPointsV2?.nodes ?? []).filter(
    (each): each is Link => each.__typename === "MiniLinkEntryPoint" && !!each.actionText,
  );
  return links.map((link, position) => (
    <EntryPointProvider
      key={`${link.mini?.handle}-${link.actionText}`}
      // The row lies in a menu, but the mini was opened from the store.
      location="STORE_PAGE"
      entryPoint={link}
      temporaryEntryPointParams={params}
    >
      <EntryPointImpressionTrackingPixel position={position}>
        <MiniRow text={link.actionText ?? ""} dismiss={dismiss} />
      </EntryPointImpressionTrackingPixel>
    </EntryPointProvider>
  ));
}

function MiniRow({ text, dismiss }: { text: string; dismiss: DismissModal }) {
  const open = useOpenByPress();
  return (
    <ListRow
      text={text}
      iconName="minis"
      iconSize="xl"
      onPress={() => {
        if (dismiss()) open();
      }}
    />
  );
}
