import { NotificationStack, type StackNotification } from "@/features/orders/notices/NotificationStack";

/** What the account page has to tell. Nothing mostly. */
export const AccountNotificationStack = ({ notification }: { notification?: StackNotification }) =>
  notification && (
    <NotificationStack
      notifications={[notification]}
      wrapperProps={{ paddingTop: "space-16", marginBottom: "-space-8", testID: "account-notifications" }}
    />
  );
