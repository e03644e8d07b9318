/** What the pharmacy and order screens add to the classic palette. */
export const orderColors = {
  page: "rgba(0, 0, 0, 0.04)",
  spentVoucher: "#CCCCCC",
  spentPill: "#E9E9E9",
  dispatched: "#E78400",
  rejected: "#FF6347",
  statusBadge: "rgba(255, 158, 21, 0.2)",
  alertTint: "rgba(240, 17, 17, 0.15)",
  discountTint: "rgba(255, 186, 37, 0.1)",
  deliveryTint: "rgba(128, 189, 59, 0.1)",
  tagTint: "rgba(0, 0, 102, 0.1)",
  switchOff: "#E0E0E0",
};
