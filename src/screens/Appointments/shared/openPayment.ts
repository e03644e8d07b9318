import { NavigateTo, type ScreenContext } from "@/navigation/NavigationHelpers";
import type { ParamsOf } from "@/navigation/routeParams";

type Payment = Omit<ParamsOf<"Payment">, "previousScreen" | "bookingObj"> & {
  /** "YYYY-MM-DD HH:mm:ss" */
  start: string | null | undefined;
  /** The ids lead to the right doctor's slots if the gateway asks for another time. */
  booking: { doc_id: string; hospital_id: string; doc_name?: string; hospital_name?: string };
};

/** Opens the gateway for an appointment that exists already. */
export function openPayment(screen: ScreenContext, { start, booking, ...params }: Payment) {
  const [date = "", time = ""] = start?.split(" ") ?? [];
  NavigateTo(screen, "Payment", {
    ...params,
    bookingObj: { ...booking, date: { date }, time },
    previousScreen: "Appointments",
  });
}
