/*
 * Shows the app's overlays in two ways. `ToOpen` is a column of buttons that call the real hooks,
 * so sheets, alerts, toasts and the like appear as they would over a screen. `Standing` draws many
 * of the same components directly in the page, with handlers that do nothing, to be looked at
 * without opening them. Both halves take their texts from shared constants, so a change to one of
 * those shows in both.
 */
import { useState } from "react";
import { ScrollView } from "react-native";
import { CDN_ORIGIN } from "@/core/endpoints";
import { AndroidRatingModal } from "@/features/orders/rating/AndroidRatingModal";
import { ScreenshotShareCard } from "@/features/store/screenshot/ScreenshotShareCard";
import { AlertBox } from "@/shared/components/alert/AlertBox";
import { useAlert } from "@/shared/components/alert/useAlert";
import { useBlockingOverlay } from "@/shared/components/blocking-overlay/useBlockingOverlay";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { VStack } from "@/shared/components/layout/Stack";
import { DraggableOverlaidBox } from "@/shared/components/modal/DraggableOverlaidBox";
import { BottomSheetHandle } from "@/shared/components/sheets/BottomSheetHandle";
import { SheetCard } from "@/shared/components/sheets/SheetCard";
import { useConfirmationSheet } from "@/shared/components/sheets/useConfirmationSheet";
import { useListSheet } from "@/shared/components/sheets/useListSheet";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { SnackBar } from "@/shared/components/snack-bar/SnackBar";
import { useSnackBar } from "@/shared/components/snack-bar/useSnackBar";
import { Text } from "@/shared/components/text/Text";
import { TextInput } from "@/shared/components/text/TextInput";
import { ToastView } from "@/shared/components/toast/ToastView";
import type { ToastContent } from "@/shared/components/toast/toastDescription";
import { useToast } from "@/shared/components/toast/useToast";

/** What rises over a screen: to open, and below as it looks when it stands. */
export default function OverlaysGallery() {
  return (
    <>
      <ToOpen />
      <Standing />
    </>
  );
}

/**
 * Fills in where a handler is wanted but nothing should happen. It has to be defined above
 * `saved`, which reads it as soon as the module loads.
 */
const nothing = () => undefined;
/**
 * Enough rows to give the sheet's `ScrollView` something to scroll; a size is also its row's key,
 * so none may repeat.
 */
const sizes = ["36", "37", "38", "39", "40", "41", "42", "43", "44", "45", "46", "47"];

/**
 * The hooks are called up here because the openers run on press, when hooks can't be called.
 */
function ToOpen() {
  const showSheet = useSheet();
  const openListSheet = useListSheet();
  const { showConfirmationSheet } = useConfirmationSheet();
  const { showAlert } = useAlert();
  const { showSnackBar } = useSnackBar();
  const { showBlockingOverlay, hideBlockingOverlay } = useBlockingOverlay();
  const toast = useToast();
  // The window to drag has no hook that opens it. It is drawn by this component while this is
  // true, and its `onClose` sets it back to false, which unmounts it.
  const [showsWindow, setShowsWindow] = useState(false);

  // Pairs of a button's text and what a press on it does. The text is the React key as well, so it
  // must be unique. Adding a pair is enough to get another button.
  const openers: [name: string, open: () => void][] = [
    [
      "Sheet with buttons",
      () =>
        showSheet(() => <SheetText />, {
          header: { title: "Choose a size", subtitle: "Two are left" },
          footer: { primaryButton: { text: "Add to cart", dismissModalOnPress: true } },
        }),
    ],
    [
      "Sheet with a long list",
      () =>
        showSheet(
          () => (
            <ScrollView>
              <VStack padding="screen-margin" gap="space-32">
                {sizes.map((size) => (
                  <Text key={size}>{size}</Text>
                ))}
              </VStack>
            </ScrollView>
          ),
          { header: { title: "All sizes" } },
        ),
    ],
    [
      "Sheet with a form",
      () =>
        showSheet(
          () => (
            <Box padding="screen-margin">
              <TextInput autoFocus placeholder="Your name" />
            </Box>
          ),
          { header: { title: "Your profile" }, avoidKeyboard: true },
        ),
    ],
    [
      "List sheet",
      () =>
        openListSheet(
          [
            { text: "Share", iconName: "native-share", onPress: () => toast.showFeedback("Shared") },
            { text: "Archive", iconName: "archived-order", onPress: nothing, disabled: true },
            {
              text: "Delete",
              iconName: "delete",
              color: "text-critical",
              iconColor: "text-critical",
              // Leads from one overlay to the next: the row in the list sheet opens an alert, and
              // that alert's destructive button shows a toast. `onDestructive` is added to a copy,
              // so the plain “Alert” button, which passes `deletion` itself, shows no toast.
              onPress: () => showAlert({ ...deletion, onDestructive: () => toast.showInfo("Deleted") }),
            },
          ],
          { header: { title: "More" } },
        ),
    ],
    [
      "Confirmation",
      () =>
        showConfirmationSheet({
          title: deletion.title,
          body: deletion.message,
          destructive: true,
          onConfirm: nothing,
        }),
    ],
    ["Alert", () => showAlert(deletion)],
    ["Toast", () => toast.showCta({ text: "Archived", ctaText: "Undo", onCta: nothing })],
    ["Snack bar", () => showSnackBar(saved)],
    [
      "Blocked for two seconds",
      () => {
        // Nothing else in this entry takes the overlay away, so the timer has to. It isn't tied to
        // the component and fires after 2000 ms even if the gallery has been left by then.
        showBlockingOverlay({ loadingSpinner: true });
        setTimeout(hideBlockingOverlay, 2000);
      },
    ],
    ["Window to drag", () => setShowsWindow(true)],
  ];
  return (
    <VStack padding="screen-margin" gap="space-8" backgroundColor="bg">
      {openers.map(([name, open]) => (
        <Button key={name} text={name} variant="tertiary" size="l" onPress={open} />
      ))}
      {showsWindow && (
        <DraggableOverlaidBox title="Memory" width={300} height={200} onClose={() => setShowsWindow(false)}>
          <Text>212 MB</Text>
        </DraggableOverlaidBox>
      )}
    </VStack>
  );
}

/**
 * Asks the same question in several forms: as an alert, opened by its own button or from the list
 * sheet, as a standing `AlertBox`, and as a confirmation sheet. The last names its fields
 * differently and takes `message` as its `body`.
 */
const deletion = {
  title: "Delete this order?",
  message: "It disappears from your history. The shop keeps its own record.",
  cancelText: "Keep",
  destructiveText: "Delete",
};

/**
 * Goes to the hook and to the standing `SnackBar` alike, so its fields must suit both.
 */
const saved = {
  title: "Saved to Summer",
  body: "Linen shirt with short sleeves",
  ctaText: "View",
  onCtaPress: nothing,
};

/**
 * The key is the toast's type, and the `Record` demands an entry for each type it names.
 * `Standing` goes through the keys and puts them back in as `type`: “cta-error” becomes a toast
 * with the text “No connection”, the button “Try again” and `type: "cta-error"`.
 */
const toasts: Record<"info" | "feedback" | "error" | "cta" | "cta-error", ToastContent> = {
  info: { text: "Copied" },
  feedback: { text: "Marked as delivered" },
  error: { text: "Something went wrong. Please try again." },
  cta: { text: "Your jacket is back", subtext: "In all sizes, from €89.00", ctaText: "View" },
  "cta-error": { text: "No connection", ctaText: "Try again" },
};

/**
 * Content for the sheet that opens and for two of the standing cards, so that they can be
 * compared.
 */
const SheetText = () => (
  <Box paddingHorizontal="screen-margin">
    <Text>Runs small. Most people take one size up.</Text>
  </Box>
);

/**
 * Pressing a button to close something here leaves it in place, since `nothing` is what it calls.
 * The cards cover different cases: two footer buttons with a caption, a floating footer over
 * contents of a fixed height of 160, and an empty header with no footer. The alert boxes likewise
 * differ in which of their buttons have a text.
 */
function Standing() {
  // These have a text but no handler; the cards only need them to be seen.
  const primaryButton = { text: "Add to cart" };
  const secondaryButton = { text: "Not now" };
  return (
    <VStack backgroundColor="bg" paddingVertical="section-gap" gap="section-gap">
      <SheetCard
        dismissModal={nothing}
        headerProps={{ title: "Choose a size", subtitle: "Two are left" }}
        footerProps={{ primaryButton, secondaryButton, supportingCaption: "Free returns for 30 days" }}
      >
        <SheetText />
      </SheetCard>
      <SheetCard
        dismissModal={nothing}
        headerProps={{ title: "Nordlys Outdoor", subtitle: "4.8 stars", avatarImage: { url: "" } }}
        footerProps={{ primaryButton }}
        floatingFooter
        contentsStyle={{ height: 160 }}
      >
        <SheetText />
      </SheetCard>
      <SheetCard dismissModal={nothing} headerProps={{}}>
        <ScreenshotShareCard
          product={{ title: "Trail runner with a wide toe box" }}
          rezeName="Nordlys Outdoor"
          variantImageUrl={`${CDN_ORIGIN}/cdn/category-3`}
          onPress={nothing}
        />
      </SheetCard>
      <BottomSheetHandle toggleBottomSheet={nothing} />
      <AlertBox {...deletion} />
      <AlertBox title="No store nearby" positiveText="All right" />
      <AlertBox title="No code yet?" cancelText="Cancel" negativeText="Later" positiveText="Resend" />
      <AndroidRatingModal
        rezeName="Ottilie & Wrenfield"
        onRateNow={nothing}
        onGiveFeedback={nothing}
        onGetHelp={nothing}
        onDismiss={nothing}
      />
      <VStack gap="space-12" paddingHorizontal="screen-margin">
        {(Object.keys(toasts) as (keyof typeof toasts)[]).map((type) => (
          <ToastView key={type} toast={{ ...toasts[type], type, isMiniAppToast: false }} />
        ))}
        <SnackBar {...saved} onActedOn={nothing} />
      </VStack>
    </VStack>
  );
}
