import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";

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

test("a payment is confirmed by the address that loads, even if a form was posted to it", async () => {
  await startApp({ as: "regular" });
  act(() => navigate("LabPaymentWebView", { paymentUrl: "https://pay.example/1", successParamsRedesigned: {} }));
  const page = await screen.findByLabelText("Payment page");
  const url = "https://pay.example/booking-success";

  expect(page.props.onShouldStartLoadWithRequest({ url })).toBe(true);
  expect(currentRoute()?.name).toBe("LabPaymentWebView");
  await act(async () => fireEvent(page, "navigationStateChange", { url }));
  await waitFor(() => expect(currentRoute()?.name).toBe("LabTestBookSuccessFullyRedesigned"));
});
