import { act, screen } from "@testing-library/react-native";

import { navigate, navigationRef } from "@/navigation/NavigationService";
import { currentRoute, startApp } from "@test/openRoute";

test("the payment page is not left unasked, even before its code has loaded", async () => {
  await startApp({ as: "regular" });
  act(() => navigate("LabPaymentWebView", { paymentUrl: "https://pay.example/1", screen: "PharmacyOrder" }));
  act(() => navigationRef.goBack());
  expect(currentRoute()?.name).toBe("LabPaymentWebView");

  await screen.findByLabelText("Payment page");
  await act(async () => navigationRef.goBack());
  await screen.findByText("Cancel Payment?");
});
