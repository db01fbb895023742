import { ApolloLink } from "@apollo/client";
import { Observable, type Subscriber, tap } from "rxjs";
import { addDebuggingEvent } from "@/core/eventLog";

const LONGEST_GATING = 5000;
const TIME_BETWEEN_RELEASES = 20;

interface HeldOperation {
  operation: ApolloLink.Operation;
  forward: ApolloLink.ForwardFunction;
  caller: Subscriber<ApolloLink.Result>;
}

/**
 * Lets the operations of the app's start go first: all others wait until the gating one has answered, then leave
 * one by one.
 */
export class AppBootPriorityLink extends ApolloLink {
  private state: "gated" | "ungated" | "timedout" = "gated";
  private operationQueue: HeldOperation[] = [];
  private emergencyDeadlockTimeout?: ReturnType<typeof setTimeout>;

  constructor(private readonly names: { gatingOperationName: string; allowedOperationNames: string[] }) {
    super();
  }

  ungateImmediately() {
    if (this.state !== "gated") return;
    this.state = "ungated";
    this.processQueue();
  }

  /** Holds operations again, for the next start. */
  gate() {
    this.state = "gated";
  }

  timeoutUngateImmediately() {
    if (this.state !== "gated") return;
    this.state = "timedout";
    this.processQueue({ timedout: true });
  }

  override request(operation: ApolloLink.Operation, forward: ApolloLink.ForwardFunction) {
    if (this.state !== "gated") return forward(operation);
    this.emergencyDeadlockTimeout ??= setTimeout(() => this.timeoutUngateImmediately(), LONGEST_GATING);
    const { operationName = "" } = operation;
    if (operationName === this.names.gatingOperationName) {
      return forward(operation).pipe(tap(() => this.ungateImmediately()));
    }
    if (this.names.allowedOperationNames.includes(operationName)) return forward(operation);
    return new Observable<ApolloLink.Result>((caller) => {
      this.operationQueue.push({ operation, forward, caller });
    });
  }

  private processQueue({ timedout = false } = {}) {
    clearTimeout(this.emergencyDeadlockTimeout);
    this.emergencyDeadlockTimeout = undefined;
    const held = this.operationQueue;
    this.operationQueue = [];
    const names = held.map(({ operation }) => operation.operationName).join(", ");
    addDebuggingEvent({
      type: "apollo",
      title: timedout ? "😨 App Boot Priority Link Timed Out" : "😌 App Boot Priority Link Ungated",
      event: { [`pendingOperations (${held.length})`]: names },
    });
    held.forEach((entry, index) => {
      setTimeout(() => release(entry), index * TIME_BETWEEN_RELEASES);
    });
  }
}

/** Sends the operation also when nobody waits for its answer any more: it can be a change that the user made. */
function release({ operation, forward, caller }: HeldOperation) {
  const subscription = forward(operation).subscribe({
    next: (result) => caller.next(result),
    error: (error) => caller.error(error),
    complete: () => caller.complete(),
  });
  if (!caller.closed) caller.add(subscription);
}

export const appBootPriorityLink = new AppBootPriorityLink({
  gatingOperationName: "HomeFeed",
  allowedOperationNames: [
    "AppDidStart",
    "CurrentUser",
    "Accounts",
    "AccountsAvatar",
    "AccountDetails",
    "EnabledFlags",
    "RefreshAccessToken",
    "BootAssets",
    "OrderByToken",
    "OrderOSPInfo",
    "UserWithLastOrder",
    "UserOnboardingStepComplete",
    "UserLogout",
    "UserSetAttribution",
    "GuestUserAccountEmailUpdate",
    "ShoppingEvents",
    "ShoppingPreferencesSet",
    "UserJourneyStepComplete",
    "UserAttributionCreate",
    "SignInWithEmailInitiate",
    "SignInWithEmailComplete",
    "SignInAsGuest",
    "SignInWithGoogle",
    "SignInWithMicrosoft",
    "SignInWithWebSessionInitiate",
    "SignInWithWebSessionComplete",
    "LinkGmailAccount",
    "LinkOutlookAccount",
    "WebauthnLoginInitiate",
    "WebauthnLoginComplete",
    "WebauthnRegistrationInitiate",
    "WebauthnRegistrationComplete",
    "FeedSection",
    "CurrentJurisdiction",
    "UserPrivacySettingsQuery",
  ],
});

/** A push that the user follows asks for other things than the home feed: nothing waits for it any more. */
export const setAppOpenTriggeredExternally = () => appBootPriorityLink.ungateImmediately();
