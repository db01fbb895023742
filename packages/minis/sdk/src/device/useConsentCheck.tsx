import { useActions } from "@/core/state/hooks";
import { checkPermission, type DevicePermission } from "@/platform/imagePicker/permissions";
import { useMinisParams } from "../host/MinisParamsProvider";
import { useReportInteraction } from "../host/useReportInteraction";
import { useSheet } from "../modal/useSheet";
import { useInternalAsyncStorage } from "../storage/useAsyncStorage";
import { Text } from "../views/Text";
import { type Consent, ConsentStatus, type DeviceConsent, deviceConsents } from "./consent";
import { PermissionSheet } from "./PermissionSheet";

type Answer = typeof ConsentStatus.Granted | typeof ConsentStatus.Dismissed;

/**
 * Gives the function that asks the shopper whether this mini may use a device. Who has allowed it isn't asked again.
 * The phone itself asks later, when the device is used for the first time.
 */
export function useConsentCheck() {
  const { miniName } = useMinisParams();
  const { getItem, setItem } = useInternalAsyncStorage();
  const reportInteraction = useReportInteraction();
  const showSheet = useSheet();

  const { send } = useActions(() => ({
    async check({ type }: { type: Consent }): Promise<Answer> {
      const permission = deviceConsents[type];
      if (!permission) throw new Error(`Nobody can be asked for "${type}"`);
      if ((await getItem({ key: type })) === ConsentStatus.Granted) return ConsentStatus.Granted;
      const status = await checkPermission(permission.device);
      try {
        const answer = await send.ask(type, permission, status);
        await setItem({ key: type, value: answer });
        return answer;
      } catch {
        // What can't be asked or remembered counts as not allowed.
        return ConsentStatus.Dismissed;
      }
    },

    /** Answers when the sheet has gone: phones close their own pickers together with what lies beneath. */
    ask: (type: Consent, permission: DeviceConsent, permissionStatus: DevicePermission) =>
      new Promise<Answer>((resolve) => {
        let answer: Answer = ConsentStatus.Dismissed;
        showSheet(
          (dismissSheet) => (
            <PermissionSheet
              {...{ miniName, permission, permissionStatus }}
              onGrant={() => {
                if (answer === ConsentStatus.Granted) return;
                answer = ConsentStatus.Granted;
                reportInteraction({ interactionType: "consent_granted", interactionValue: type });
                dismissSheet();
              }}
            />
          ),
          {
            gap: "space-16",
            HeaderComponent: () => (
              <Text variant="subtitle" accessibilityRole="header">
                {`${miniName || "This Mini"} ${permission.title}`}
              </Text>
            ),
            onCancel() {
              if (answer === ConsentStatus.Dismissed) {
                reportInteraction({ interactionType: "consent_dismissed", interactionValue: type });
              }
              resolve(answer);
            },
          },
        );
      }),
  }));
  return send.check;
}
