export default {
  BiometryType: {
    Face: "face unlock",
    FaceID: "Face ID",
    Fingerprint: "your fingerprint",
    Iris: "your iris",
    TouchID: "Touch ID",
  },
  Passkeys: {
    Invitation: {
      Title: "Sign in without a password",
      TitleWith: "Sign in with %{biometry}",
      Body: "Add a passkey and you won’t need a code or a password the next time. It’s kept safe by your phone.",
      Add: "Add passkey",
      NotNow: "Not now",
    },
    Registration: {
      Added: "Passkey added",
      AlreadyRegistered: "This device already has a passkey for your account.",
      NotEligible: "Passkeys can’t be added to this account yet.",
      TooMany: "You can’t have more passkeys. Delete one to add another.",
    },
  },
  Account: {
    Passkeys: { AddPasskey: { ConfirmItsYou: "Confirm it’s you" } },
    AccountLogin: {
      Passkeys: {
        Title: "Passkeys",
        Passkey: "Passkey",
        None: "Sign in with your face, fingerprint or screen lock instead of a code or a password.",
        NotLoaded: "Your passkeys couldn’t be loaded.",
        Retry: "Try again",
        Actions: { Add: "Add" },
        PasskeyDetails: { Created: "Created", LastUsed: "Last used" },
        DeletePasskey: {
          Title: "Delete this passkey?",
          Body: "You won’t be able to sign in with it any more. You can add a new one whenever you like.",
          Destructive: "Delete passkey",
          Cancel: "Keep it",
        },
      },
    },
  },
};
