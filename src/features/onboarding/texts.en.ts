export default {
  GenderPreferences: {
    Title: "What do you shop for?",
    Message: "We’ll show you more of it. Choose as many as you like.",
    Female: "Women’s",
    Male: "Men’s",
    Neutral: "Unisex",
    Continue: "Continue",
    Skip: "Skip",
  },
  Onboarding: {
    GetStartedCondensed: {
      Disclaimer: "By continuing, you agree to Tovo’s ",
    },
    EnablePushNotifications: {
      Alert: {
        Title: "Go on without notifications?",
        Body: "You won’t hear when your packages are on their way or at your door.",
        Positive: "Turn on",
        Negative: "Go on without",
      },
    },
    UselessLink: "This link doesn’t work any more. Have a new one sent to you.",
    Terms: { TermsOfService: "Terms of Service", And: " and ", PrivacyPolicy: "Privacy Policy", End: "." },
  },
  SmartOnboarding: {
    Welcome: "Welcome",
    Skip: "Not now",
    ProgressA11yLabel: "Progress",
    Automation: {
      Known: {
        Title: "Is this your email?",
        Message:
          "Confirm %{email}, and every order you place with it shows up here. Connect the mailbox to bring in your earlier ones too.",
      },
      Unknown: {
        Title: "See all your orders",
        Message: "Connect your mailbox, and the orders from every store come in by themselves.",
      },
      Sent: {
        Title: "Check your email",
        Message: "We’ve sent a link to %{email}. Open it on this device to go on.",
      },
      Gmail: "Connect Gmail",
      Outlook: "Connect Outlook",
      OpenMail: "Open your mail",
      SendLink: "Email me a link",
      SendAgain: "Send it again",
    },
    Clipboard: {
      Searching: "Looking for your order…",
      Found: "Your order is here",
      Continue: "Continue",
    },
    ConnectGoogle: {
      Header: "Bring in your orders from Gmail",
      Description: "Follow every package in one place, whichever store it comes from.",
      Button: "Connect Gmail",
      Footer: "We only look for emails about your orders.",
      SkipA11yLabel: "Go on without Gmail",
    },
    ConnectOutlook: {
      Header: "Bring in your orders from Outlook",
      Description: "Follow every package in one place, whichever store it comes from.",
      Button: "Connect Outlook",
      Footer: "We only look for emails about your orders.",
      SkipA11yLabel: "Go on without Outlook",
    },
    ConnectSource: {
      Title: "All your orders,\nby themselves",
      Message: "Connect your mailbox, and every package shows up here.",
      Gmail: "Connect Gmail",
      Outlook: "Connect Outlook",
      Connecting: "Connecting…",
      Connected: "Connected",
      Privacy: "We only look for emails about your orders. See our %{policy}.",
      PrivacyPolicy: "Privacy Policy",
    },
    EnablePush: {
      Title: "Know when it arrives",
      Message: "Turn on notifications, and hear when your packages are on their way and at your door.",
      Button: "Turn on notifications",
      Card: { Title: "Your order", TitleWithStore: "Your order from %{store}", Status: "Out for delivery" },
    },
    GetStarted: {
      PoweredBy: "Powered by",
      PoweredByA11yLabel: "Powered by Corvane",
      Button: "Get started",
      Title: "All your shopping,\nin one place",
      Message1: "Discover stores you’ll love.",
      Message2: "Keep track of every order.",
      Message3: "Earn cash back.",
    },
  },
  Toasts: {
    ProcessOrder: {
      Loading: "Getting your order…",
      Success: "Your order is here",
      SuccessWithStore: "Your order from %{store} is here",
      Error: "We couldn’t add your order.",
    },
  },
};
