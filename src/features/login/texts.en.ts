export default {
  Account: {
    AccountLogin: {
      Title: "Login and security",
      Email: "Email",
      Phone: "Phone",
      Name: "Name",
      EditName: {
        FirstName: "First name",
        LastName: "Last name",
        Save: "Save",
        Missing: "Enter your name.",
        Characters: "Leave out digits, emoji and signs such as # or ©.",
      },
      LogOutEverywhere: {
        Row: "Log out everywhere",
        Explanation: "Ends your sessions on all devices.",
        Title: "Log out everywhere?",
        Message: "You’ll be signed out on every device, this one included.",
        Confirm: "Log out",
      },
    },
  },
  Modals: {
    EditAccountField: {
      FullName: "%{firstName} %{lastName}",
      TitleAdd: "Add %{field}",
      TitleUpdate: "Update %{field}",
    },
  },
};
