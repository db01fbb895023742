export default {
  Products: {
    Drops: {
      GeoGate: {
        CheckLocation: {
          Title: "Are you here?",
          TitleChecking: "Looking for you…",
          Description: "This drop sells only at one place. Show the store that you’re there.",
          CTA: "Check my location",
          CTAChecking: "Checking…",
        },
        NotInZone: {
          Title: "You’re not there yet",
          Description: "Go to the place of the drop and try again.",
          CTA: "Try again",
        },
        LocationDisabled: {
          Title: "We can’t see where you are",
          Description: "Allow Tovo to use your location, and check again.",
          CTA: "Open settings",
          /** Where no settings can be opened, such as in a browser. */
          CTAWithoutSettings: "Check again",
        },
        ComeBackLater: {
          Title: "Nothing to buy right now",
          Description: "This drop isn’t open at the moment. Have a look at its times.",
        },
        LocationFailed: "We couldn’t find out where you are. Please try again.",
        Debug: {
          Title: "Debug",
          Location: "Location : ",
          BeaconsToMonitor: "Beacons to monitor : ",
          FoundBeacons: "Found beacons : ",
        },
      },
    },
  },
};
