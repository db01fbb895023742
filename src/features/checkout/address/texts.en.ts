export default {
  Checkout: {
    Address: {
      Continue: "Continue",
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
        Errors: { Required: "Please fill this in." },
      },
    },
  },
};
