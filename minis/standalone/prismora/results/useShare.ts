/*
 * Turns a title and a link into one message for the phone's share sheet. Failures are logged and
 * not passed on, and onClose runs after either outcome.
 */
import { useShare as useShareSheet } from "@app/minis-sdk";

interface SharedSeason {
  title: string;
  link: string;
  /** However the sheet was left. */
  onClose?: () => void;
}

export function useShare() {
  const { share } = useShareSheet();
  return {
    sharePaletteSeason({ title, link, onClose }: SharedSeason) {
      share({ message: `Check out my seasonal palette: ${title} ${link}`, failOnCancel: true })
        .catch((error) => console.log("The palette wasn't shared:", error))
        .finally(onClose);
    },
  };
}
