export default {
  Store: {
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
