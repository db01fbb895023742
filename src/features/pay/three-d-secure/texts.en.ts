export default {
  Pay: { ThreeDSecure: { Title: "Your bank’s check", CloseA11yLabel: "Cancel the check" } },
};
