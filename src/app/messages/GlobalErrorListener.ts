import { useEventBusConsumer } from "@/core/eventBus";
import { useToast } from "@/shared/components/toast/useToast";

/** Shows the errors of code that draws nothing itself. */
export function GlobalErrorListener() {
  const { showError } = useToast();
  useEventBusConsumer({
    eventId: "global_error",
    observer: ({ text, details }) => showError({ text, subtext: details }),
  });
  return null;
}
