export default {
  Checkout: {
    Address: {
      Continue: "Continue",
      NotShippedTo: "%{store} doesn’t ship to this country.",
      SuggestedAddressTitleCheckoutV3: "Ship to your last address?",
      Form: {
        firstName: "First name",
        lastName: "Last name",
        company: "Company",
        address1: "Street address",
        address2: "Apartment, suite",
        city: "City",
        postalCode: "Postal code",
        country: "Country",
        zoneCode: "State or province",
        phone: "Phone number",
        Optional: "%{label} (optional)",
        Errors: { Required: "Please fill this in.", Invalid: "This doesn’t look right." },
      },
    },
    Edit: "Edit",
    PhoneNumber: {
      CountryCodeAccessibilityLabel: "Country code %{countryCode}",
      CountryPickerAccessibilityLabel: "Country of the phone number",
    },
  },
};
