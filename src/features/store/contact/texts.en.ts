export default {
  Reze: { Profile: { EmailCopied: "Address copied" } },
  Store: {
    ContactSheet: {
      Header: "Contact %{store}",
      CopyEmailA11yLabel: "Copy the address",
    },
    Contact: {
      Chat: "Chat",
      ContactUrl: "Contact form",
      Email: "Email",
      Facebook: "Facebook",
      Instagram: "Instagram",
      Phone: "Call",
      Pinterest: "Pinterest",
      Twitter: "Twitter",
      Website: "Website",
      Youtube: "YouTube",
    },
  },
};
