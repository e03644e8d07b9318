import { render, screen } from "@testing-library/react-native";

import { OrderCardComponent } from "./OrderCardComponent";

test("a medicine without a quantity or a name counts once", () => {
  const items = [
    { product_name: "Cough Syrup", product_discounted_price: "120.00", quantity: null },
    { product_name: null, product_discounted_price: 30, quantity: 2 },
  ];
  render(<OrderCardComponent order={{ id: 1, items }} />);
  for (const text of ["1x Cough Syrup", "Rs. 120", "2x", "Rs. 60"]) expect(screen.getByText(text)).toBeOnTheScreen();
});
