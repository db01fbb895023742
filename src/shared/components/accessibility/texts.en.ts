export default {
  Form: { ErrorA11yAnnouncement: "Some fields need another look." },
  RowActions: { Show: "Show options" },
};
