/*
 * Shows one memory as a text whose only action, deletion, lies behind a swipe. The action hides
 * the row, then awaits the caller's answer, and a false answer makes the row appear again through
 * the disappearing manager. The text is a component of its own so that it can call the row actions
 * hook from within the swipeable row.
 */
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { useRowActions } from "@/shared/components/accessibility/rowActions";
import { Box } from "@/shared/components/box/Box";
import { useDisappearingManager } from "@/shared/components/disappearing/DisappearingManager";
import { ListRow } from "@/shared/components/lists/ListRow";
import { SwipeableActionRow } from "@/shared/components/swipeable/SwipeableActionRow";
import type { BuyerProfile } from "./useBuyerPreferences";

/**
 * Taken from the profile's own type, so it follows when the shape of the profile's memories
 * changes.
 */
export type Memory = BuyerProfile["memories"][number];

interface Props {
  memory: Memory;
  /** Answers whether the server did it. */
  onDelete: (memory: Memory) => Promise<boolean>;
}

/** A swipe uncovers its deletion. It goes at once, and comes back if it can't be deleted. */
export function MemoryRow({ memory, onDelete }: Props) {
  // Read here, in the component, since a hook can't be called inside the press handler that needs
  // it.
  const row = useDisappearingManager();
  const label = t("AccountV2.BuyerProfilePersonalization.MemoriesSection.Delete");
  return (
    <SwipeableActionRow
      groupId={PageType.BuyerPreferencePersonalization}
      id={memory.handle}
      actions={[
        {
          icon: "delete",
          label,
          accessibilityLabel: label,
          color: "text-fixed-light",
          backgroundColor: "bg-fill-critical",
          hidesRow: true,
          onPress: async () => {
            // A failure has to come as false. If the promise rejected instead, this line would
            // stop at the await and the row would stay hidden. Without a manager or a mounted view
            // the optional calls do nothing.
            if (!(await onDelete(memory))) row?.ref.current?.appear();
          },
        },
      ]}
    >
      <Remembered text={memory.memoryText ?? ""} />
    </SwipeableActionRow>
  );
}

/** There is nothing to press: screen readers find the row's deletion on the text itself. */
function Remembered({ text }: { text: string }) {
  // The label is set on the box because it is one accessible element and hides the parts within
  // from screen readers.
  return (
    <Box
      accessible
      accessibilityLabel={text}
      {...useRowActions({})}
      paddingVertical="space-8"
      paddingHorizontal="screen-margin"
    >
      <ListRow
        hideGutters
        paddingVertical="space-12"
        minHeight={55}
        gap="space-4"
        iconName="navigation-threads-filled"
        iconSize="l"
        text={text}
        textVariant="bodySmall"
      />
    </Box>
  );
}
