export default {
  Handoff: { Default: { Title: "Continue in Tovo" } },
};
