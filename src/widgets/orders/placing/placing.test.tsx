/*
 * Places orders through the app's screens against a sandbox server, and checks that goods are
 * neither sold twice nor lost from the cart. The entries of `CHECKOUTS` tell how to open a form
 * and what to expect of it, and one suite runs over all of them; later tests cover lost lab
 * orders, balances and prescriptions. Replies are held, lost or failed on purpose. Results are
 * then read from the sandbox's orders, the store and the alerts.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";

import { DOMAIN } from "@/api/core/bases";
import { pricedNow } from "@/model/cartPrice";
import { itemNameOf } from "@/model/lab";
import { navigateToSpecificTab } from "@/navigation/NavigationHelpers";
import { openDestination, screenInView } from "@/navigation/NavigationService";
import { AppStorageKeys } from "@/state/AppStorageKeys";
import { clearAccountData } from "@/state/clearAccountData";
import { getData, setData } from "@/state/KeyValueStorage";
import { addToCart, clearCart, renewMedicines } from "@/state/slices/cart";
import { addSelectedLabTest, renewItems, renewSelectedLab, resetSelectedTests } from "@/state/slices/labTest";
import { store } from "@/state/store";
import * as pickers from "@platform/pickers";
import { patientsOf } from "@sandbox/accounts/account";
import { seededAccount } from "@sandbox/accounts/seed";
import { DROP_HEADER } from "@sandbox/core/faults";
import { LABS } from "@sandbox/labs/catalogue";
import { payOrder } from "@sandbox/orders/placeOrder";
import { seedOrders } from "@sandbox/orders/seed";
import { holdReply } from "@test/holdReply";
import { press } from "@test/interact";
import { loseReplyTo } from "@test/loseReply";
import { currentRoute, openRoute } from "@test/openRoute";
import { phone } from "@test/phone";
import { replyOnce } from "@test/replyOnce";
import { sandbox } from "@test/sandbox";
import { labCart } from "@test/screens/labs";
import { cartOf } from "@test/screens/pharmacy";

const account = () => seededAccount(sandbox.world.accounts, "regular");
/**
 * Cuts off the seeded orders by their number. This relies on new orders being appended, so that
 * index 0 is the first one that the test has placed.
 */
const newOrders = () => sandbox.world.orders.slice(seedOrders().length);
const arriveAt = (name: string) => waitFor(() => expect(currentRoute()?.name).toBe(name));
/**
 * Looks at the latest alert, and answered ones stay in the list. A test that expects a second
 * question must wait for the number of alerts instead, or it passes on the old one.
 */
const question = () => waitFor(() => expect(phone.alerts.at(-1)?.title).toBe("Order again?"));
const enterAddress = () => fireEvent.changeText(screen.getByPlaceholderText(/complete home address/), "House 1");

/** The reply to the next such request is lost while the server is still at work. Gives the way to let it finish. */
function stall(match: string) {
  const answer = sandbox.app.request;
  // Until the request has come, finishing does nothing. The function returned below reads `finish`
  // when it is called, so it gets the later value.
  let finish: () => unknown = () => undefined;
  sandbox.app.request = async (address, ...rest) => {
    if (typeof address !== "string" || !address.includes(match)) return answer(address, ...rest);
    // The normal handler is put back before the reply, so just one matching request stalls and a
    // second try gets through.
    sandbox.app.request = answer;
    // The server's work is put off until the test asks for it. Until then the app has seen a 504
    // and the sandbox holds no such order.
    finish = () => answer(address, ...rest);
    return new Response(null, { status: 504 });
  };
  return () => finish();
}

async function ageNotes(minutes: number) {
  const notes = (await getData(AppStorageKeys.SENT_ORDERS)) ?? [];
  // Moves the notes back in time and leaves the clock alone. A test whose orders have to age as
  // well shifts their `placedAt` by the same amount.
  const aged = notes.map((note) => ({ ...note, sentAt: note.sentAt - minutes * 60_000 }));
  await setData(AppStorageKeys.SENT_ORDERS, aged);
}

/** What a restart brings back. */
const cartNow = () => {
  const { cart, labTestReducer } = store.getState();
  return { cart, labTestReducer };
};

/**
 * The order of the entries matters: single tests reach in by index, 0 for the lab checkout and 2
 * for the medicine form.
 */
const CHECKOUTS = [
  {
    name: "lab checkout",
    request: "lab-booking",
    texts: { cash: "Cash at Lab", online: "JazzCash", confirm: "Proceed" },
    success: "LabTestBookSuccessFullyRedesigned",
    // This route is given its patient as a parameter. A name that is not among the account's
    // patients gets the holder's id.
    async open(name = "Ayesha Khan", state: object = labCart()) {
      const { id } = patientsOf(account()).find((person) => person.name === name) ?? account().holder;
      const patient = { patient_id: id, profile_name: name, patient_phone: "03000000001" };
      const params = { patient, serviceMode: "LAB_VISIT" as const, prescriptions: [] };
      await openRoute("LabPaymentRedesigned", params, { as: "regular", state });
    },
  },
  {
    name: "classic lab checkout",
    request: "lab-booking",
    texts: { cash: "Pay Cash at Lab", online: "Pay Online Now", confirm: "Confirm Booking" },
    success: "LabTestBookSuccessFully",
    // This form has its patient chosen on the screen, under the label for a mother, so another
    // relative's name would not be found.
    async open(name?: string, state: object = labCart()) {
      await openRoute("ConfirmLabTest", {}, { as: "regular", state });
      await screen.findByText("Me");
      if (!name) return;
      await press("Me");
      await press(`Mother (${name})`);
    },
  },
  {
    name: "medicine form",
    request: "medicine-booking",
    texts: { cash: "Cash on Delivery", online: "Pay Online Now", confirm: "Confirm Order" },
    success: "MedicineBookingSuccess",
    async open(name?: string, state: object = cartOf(DOMAIN.slice(0, -1))) {
      await openRoute("PharmacyOrder", { from: "MedicineCart" }, { as: "regular", state });
      await screen.findByText("Pay Online Now");
      enterAddress();
      if (name) fireEvent.changeText(screen.getByPlaceholderText("Jon Doe"), name);
    },
  },
];

beforeEach(() => {
  // The medicine cart comes to 1,480, so with 100 in the wallet its form shows Rs. 1,380. Later
  // tests wait for that amount.
  account().wallet = 100;
});

describe.each(CHECKOUTS)("the $name", ({ request, texts, success, open }) => {
  async function order(method: "cash" | "online") {
    await press(texts[method]);
    await press(texts.confirm);
  }

  // The form opens with its default state, so the cart is filled anew, while the stored notes of
  // sent orders remain. A test that needs the cart as it was passes `cartNow()` to `open`.
  async function restart() {
    screen.unmount();
    await open();
  }

  test("reopens an unpaid order after a restart, and tells of it before ordering on other terms", async () => {
    await open();
    await order("online");
    await arriveAt("LabPaymentWebView");
    await restart();
    // Same goods on the same terms: the note still has the payment link, so this press goes back
    // to the first order's payment and books nothing.
    await order("online");
    await arriveAt("LabPaymentWebView");

    await restart();
    // Cash makes the terms differ, so `unfinishedOrder` gives nothing and the patient has to be
    // asked.
    await order("cash");
    await question();
    expect(phone.alerts.at(-1)?.message).toContain(`order #${newOrders()[0]?.id}, which still awaits its payment`);
    await phone.pressAlertButton("Not now");
    expect(newOrders()).toHaveLength(1);

    await press(texts.confirm);
    // `question()` would pass at once on the first alert, so the number of alerts is awaited.
    await waitFor(() => expect(phone.alerts).toHaveLength(2));
    // The new order does reach the server. Its reply is lost, but the look-up in `send` finds it,
    // and the form still gets to its success page.
    loseReplyTo(request);
    await phone.pressAlertButton("Order again");
    await arriveAt(success);
    expect(newOrders().map(({ paysOnline }) => paysOnline)).toEqual([true, false]);
  });

  test("reaches Home's cards once, when it stands", async () => {
    await open();
    const loads = () => sandbox.requestsTo("home/cards").length;
    // Cards may have been loaded before the order, so only the difference counts.
    const before = loads();
    // Holding the reply separates sending from standing. The count must not move while the reply
    // is out, and must rise by exactly one afterwards.
    const answer = holdReply(request);
    await order("cash");
    expect(loads()).toBe(before);
    await answer();
    await arriveAt(success);
    // `inCart` is a const declared further down. That works because test bodies run after the
    // whole describe block has been evaluated.
    await waitFor(() => expect(inCart()).toEqual([]));
    expect(loads()).toBe(before + 1);
  });

  test("leads to the payment beneath what a link has opened meanwhile", async () => {
    await open();
    const answer = holdReply(request);
    await order("online");
    // The link's screen opens while the booking is still waiting, and the late reply must not push
    // the payment on top of it.
    await act(async () => openDestination({ name: "FavDoctors" }));
    await answer();
    expect(currentRoute()?.name).toBe("FavDoctors");

    // Going back has to be enough to reach the payment. The count at the end shows that no second
    // order was made for it.
    phone.pressBack();
    await arriveAt("LabPaymentWebView");
    const page = await screen.findByLabelText("Payment page");
    await act(async () => fireEvent(page, "navigationStateChange", { url: "https://pay.example/booking-success" }));
    await arriveAt(success);
    expect(newOrders()).toHaveLength(1);
  });

  test("tells of an order whose form has been closed, and leaves none of it in the cart", async () => {
    await open();
    const answer = holdReply(request);
    await order("cash");
    // Changing tabs closes the form while the reply is out, so the patient hears of the order by
    // the toast from `whenClosed`.
    await act(async () => navigateToSpecificTab(screenInView(), "Appointments"));
    await answer();
    await screen.findByText("Your order has been placed successfully.");
    expect(currentRoute()?.name).toBe("AppointmentListings");
    const { cart, labTestReducer } = store.getState();
    expect(request === "lab-booking" ? labTestReducer.selectedLabTest : cart.items).toEqual([]);
  });

  const isLab = request === "lab-booking";
  // Reduces either kind of cart to the names of its items, so that the same checks serve all the
  // forms.
  const inCart = () => {
    const { cart, labTestReducer } = store.getState();
    return isLab ? labTestReducer.selectedLabTest.map(itemNameOf) : cart.items.map(({ name }) => name);
  };
  // A lab cart notes the patient's id and a medicine cart the name, as `patientInCart` does. Tests
  // therefore compare two readings instead of naming a value.
  const orderedFor = () => {
    const { cart, labTestReducer } = store.getState();
    return isLab ? labTestReducer.orderedFor : cart.orderedFor;
  };
  // These are the names that `addMore` puts in. Anything left of the original goods makes the
  // check fail.
  const holdsOnlyWhatWasAdded = () =>
    waitFor(() => expect(inCart()).toEqual([isLab ? "Lipid Profile" : "Cetirizine 10 mg"]));

  // Both kinds of goods are added whatever the form, and the checks look at the kind that belongs
  // to it.
  function addMore() {
    const lab = store.getState().labTestReducer.selectedLab ?? undefined;
    const added = [
      addSelectedLabTest(pricedNow({ test_id: 2, test_name: "Lipid Profile", lab })),
      addToCart(pricedNow({ id: 102, name: "Cetirizine 10 mg", price: 160, quantity: 1 })),
    ];
    act(() => added.forEach((item) => store.dispatch(item)));
  }

  // Dispatched once the form is open, so that it changes the state the form was opened with.
  const requirePrepayment = () =>
    act(() => void store.dispatch(renewSelectedLab([{ id: LABS.usual.id, prepayment_required: 1 }])));

  // Leaving takes the back key and then "Go Back". The wait at the end keeps the next press from
  // coming while the payment page is still there.
  async function leaveGateway() {
    await arriveAt("LabPaymentWebView");
    phone.pressBack();
    await press("Go Back");
    await waitFor(() => expect(currentRoute()?.name).not.toBe("LabPaymentWebView"));
  }

  // Pays the first new order on the server alone, so the app learns of it only when it next asks.
  // With no new order, `slice` leaves nothing to pay.
  const payElsewhere = () =>
    newOrders()
      .slice(0, 1)
      .forEach((placed) => payOrder(placed, account()));

  /** Orders, leaves the payment page, and adds something to the cart. */
  async function leaveUnpaid(name?: string) {
    await open(name);
    requirePrepayment();
    await order("online");
    await leaveGateway();
    addMore();
  }

  /** Neither the order's reply nor the look-up that follows arrives. */
  async function loseOrder(method: "cash" | "online") {
    // The order itself is placed. The fault below fails a single look-up, so a later one can find
    // the order.
    loseReplyTo(request);
    sandbox.faults = [{ match: "/orders?", mode: "http-500", times: 1 }];
    await order(method);
    await screen.findByTestId("error-toast");
  }

  async function openBooking() {
    // This is the same order that `payElsewhere` pays.
    const [placed] = newOrders();
    const params = { appointmentId: String(placed?.id), type: placed?.kind };
    await act(async () => openDestination({ name: "AppointmentDetailRedesigned", params }));
  }

  test("leaves nothing in the cart of an order that is paid from the bookings, and all that was added since", async () => {
    await leaveUnpaid();
    await openBooking();
    await press("Pay Now");
    const page = await screen.findByLabelText("Payment page");
    // The server has the payment before the page reports it, so the booking is already paid when
    // it is shown again.
    payElsewhere();
    await act(async () =>
      fireEvent(page, "shouldStartLoadWithRequest", { url: "https://pay.example/booking-success" }),
    );
    await arriveAt("AppointmentDetailRedesigned");
    await holdsOnlyWhatWasAdded();
    expect(orderedFor()).toBeUndefined();
  });

  test("keeps the patient of a larger order when an earlier one is paid", async () => {
    await leaveUnpaid("Nasreen Khan");
    const patient = orderedFor();
    expect(patient).toBeDefined();
    // The cart has grown, so this press books a second, larger order. When the first is paid, its
    // goods leave the cart, but the patient must stay for the order that still waits.
    await press(texts.confirm);
    await leaveGateway();
    payElsewhere();
    await openBooking();
    await holdsOnlyWhatWasAdded();
    expect(orderedFor()).toBe(patient);
  });

  test.each(["filled anew", "ordered for somebody else"])(
    "keeps the goods of a cart that has since been %s when an order is paid",
    async (change) => {
      await open();
      requirePrepayment();
      await order("online");
      await leaveGateway();
      const goods = inCart();
      screen.unmount();
      // In both cases the cart holds the same goods as the paid order without being that order's
      // any more: one was filled afresh, the other was last sent for somebody else.
      if (change === "filled anew") await open();
      else {
        await open("Nasreen Khan", cartNow());
        await order("online");
        await leaveGateway();
      }
      payElsewhere();
      await openBooking();
      // Waits until the booking has loaded. Checked sooner, the cart would still be full even if
      // the payment were about to empty it.
      await screen.findByText("Payment Summary");
      expect(inCart()).toEqual(goods);
    },
  );

  test("notes whom a payment that is opened again is for", async () => {
    async function orderForMother() {
      await open("Nasreen Khan");
      requirePrepayment();
      await order("online");
      await arriveAt("LabPaymentWebView");
      const { cart, labTestReducer } = store.getState();
      return isLab ? labTestReducer.orderedFor : cart.orderedFor;
    }
    const mother = await orderForMother();
    expect(mother).toBeDefined();
    screen.unmount();
    // The form starts from a fresh state here, so the patient has to be noted again although the
    // order is only reopened and not sent.
    expect(await orderForMother()).toBe(mother);
    expect(newOrders()).toHaveLength(1);
  });

  test("does not sell again what has been paid for since its payment page was left", async () => {
    await leaveUnpaid();
    payElsewhere();
    // `confirmDespiteOthers` finds that the earlier order has been paid. The press is refused, so
    // that the patient sees what is left in the cart before anything is sent.
    await press(texts.confirm);
    await screen.findByText(/An earlier order has gone through/);
    await holdsOnlyWhatWasAdded();
    expect(newOrders()).toHaveLength(1);
  });

  test("shows a lost order that is paid from the bookings at once, and leaves nothing of it in the cart", async () => {
    await open();
    requirePrepayment();
    await loseOrder("online");
    addMore();
    payElsewhere();
    // The look-up is held back, so the booking has to appear without it. The cart is checked once
    // it has been answered.
    const lookUp = holdReply("/orders?");
    await openBooking();
    await screen.findByText("Payment Summary");
    await lookUp();
    await holdsOnlyWhatWasAdded();
  });

  test("does not sell again what a lost order holds, even after a restart", async () => {
    await open();
    await loseOrder("cash");
    screen.unmount();
    // `cartNow()` is read before `open` sets the state, so the form gets the cart just as it was
    // left.
    await open(undefined, cartNow());
    addMore();
    // One more failed look-up leaves the lost order in doubt, so the form can only ask. At the
    // next press the look-up works, and the order is found.
    sandbox.faults = [{ match: "/orders?", mode: "http-500", times: 1 }];
    await order("cash");
    await question();
    await phone.pressAlertButton("Not now");

    await press(texts.confirm);
    await screen.findByText(/An earlier order has gone through/);
    await holdsOnlyWhatWasAdded();
    expect(newOrders()).toHaveLength(1);
    await press(texts.confirm);
    await arriveAt(success);
    // Only the added item was left to sell, so the second order has a single line.
    expect(newOrders()[1]?.lines).toHaveLength(1);
  });

  test("keeps what was put into the cart after a larger order took an unpaid one's place", async () => {
    await leaveUnpaid();
    const before = inCart();
    await press(texts.confirm);
    const page = await screen.findByLabelText("Payment page");
    await act(async () => fireEvent(page, "navigationStateChange", { url: "https://pay.example/booking-success" }));
    await arriveAt(success);
    await waitFor(() => expect(inCart()).toEqual([]));
    await restart();
    payElsewhere();
    await openBooking();
    await screen.findByText("Payment Summary");
    // `before` ends with the added item, while the reopened form holds the original goods alone.
    // These must stay, though the order that has now been paid consisted of the same ones.
    expect(inCart()).toEqual(before.slice(0, -1));
  });

  test("keeps the goods of a repeated order when the first one is seen to be paid", async () => {
    await open();
    await order("cash");
    await arriveAt(success);
    payElsewhere();
    await restart();
    requirePrepayment();
    const before = inCart();
    await order("online");
    await question();
    await phone.pressAlertButton("Order again");
    await leaveGateway();
    // This is the first order, which is paid. `send` rewrote its note without `inCart` when the
    // repeat was booked, so its payment no longer has a claim on the cart.
    await openBooking();
    await screen.findByText("Payment Summary");
    expect(inCart()).toEqual(before);
  });

  test("keeps the goods of a repeated order that is left unpaid after the first one was paid", async () => {
    account().wallet = 0;
    await open();
    requirePrepayment();
    await order("online");
    await leaveGateway();
    payElsewhere();
    const before = inCart();
    await press(texts.confirm);
    await question();
    await phone.pressAlertButton("Order again");
    await leaveGateway();
    // The note of these goods now tells of the second order, so this press reopens its payment. A
    // third order would show in the count below.
    await press(texts.confirm);
    await arriveAt("LabPaymentWebView");
    expect(inCart()).toEqual(before);
    expect(newOrders()).toHaveLength(2);
  });

  /** As if the cart had been filled two minutes ago, at other prices. */
  function keepCart() {
    const { cart, labTestReducer } = store.getState();
    // At a price of 10, the shop's current prices are bound to differ from what the form shows.
    const old = { price: 10, discounted_price: 10, online_discounted_price: 10, pricedAt: Date.now() - 120_000 };
    act(() => {
      // Both carts are aged whatever the form, and the fields other than prices and age are kept.
      store.dispatch(renewMedicines(cart.items.map((item) => ({ ...item, ...old }))));
      store.dispatch(renewItems(labTestReducer.selectedLabTest.map((item) => ({ ...item, ...old }))));
    });
  }

  test("charges a kept cart's new prices only once they have been shown", async () => {
    await open();
    keepCart();
    // It takes three presses. The first fails with the dropped search, the second finds new prices
    // and refuses while showing them, and the third orders at the prices now on the screen.
    sandbox.faults = [{ match: "common/search", mode: "drop", times: 1 }];
    await order("cash");
    await screen.findByTestId("error-toast");
    await press(texts.confirm);
    await screen.findByText(/The price of your cart has changed/);
    expect(newOrders()).toEqual([]);
    await press(texts.confirm);
    await arriveAt(success);
    expect(newOrders()).toHaveLength(1);
  });

  test("sells a kept cart though its prices cannot be looked up", async () => {
    await open();
    keepCart();
    // Without `times` the fault stays. A server that answers with an error lets the order go on at
    // the kept prices, whereas the dropped connection in the test above stops it.
    sandbox.faults = [{ match: "common/search", mode: "http-500" }];
    await order("cash");
    await arriveAt(success);
  });

  test("closes once its goods have been paid for elsewhere", async () => {
    await open();
    await act(async () => openDestination({ name: "WalletScreen" }));
    // The carts are emptied while the form lies beneath another screen. On the way back there is
    // nothing left to order, and the patient ends up at Home.
    act(() => [resetSelectedTests(), clearCart()].forEach((action) => store.dispatch(action)));
    phone.pressBack();
    await arriveAt("HomeScreen");
  });

  test("orders the same for another patient without a question", async () => {
    await open();
    await order("cash");
    await arriveAt(success);
    screen.unmount();
    // The patient is part of the text that `contentOf` is given, so the same goods for another
    // person have a note of their own. A question would keep the form from its success page.
    await open("Nasreen Khan");
    await order("cash");
    await arriveAt(success);
    expect(newOrders().map(({ patientName }) => patientName)).toEqual(["Ayesha Khan", "Nasreen Khan"]);
  });

  test("reopens no payment that has been made, nor that of an order that has lapsed or was turned down", async () => {
    await open();
    await order("online");
    await arriveAt("LabPaymentWebView");
    for (const placed of newOrders()) payOrder(placed, account());
    // Sets the balance back to what the first order was made with, so that the amounts are the
    // same again.
    account().wallet = 100;
    await restart();
    await order("online");
    await question();
    // This answer declines the repeat as well, so the number of orders stays at one.
    await phone.pressAlertButton("View order");
    await arriveAt("AppointmentDetailRedesigned");
    expect(newOrders()).toHaveLength(1);

    // Both endings must lead to a new order without a question: one order stands already, and one
    // is added for each ending, which makes three.
    for (const end of [{ dueAt: 0 }, { rejected: true }]) {
      for (const placed of newOrders()) Object.assign(placed, end);
      await restart();
      await order("online");
      await arriveAt("LabPaymentWebView");
    }
    expect(newOrders()).toHaveLength(3);
  });

  test("goes on with an order whose reply was lost, and asks only while it cannot be looked up", async () => {
    await open();
    loseReplyTo(request);
    // The first failure hits the look-up after the lost reply, the second the one at the next
    // press, which can then only ask. After that the order is found, and a single booking request
    // has been sent.
    sandbox.faults = [{ match: "/orders?", mode: "http-500", times: 2 }];
    await order("online");
    await screen.findByTestId("error-toast");
    await press(texts.confirm);
    await question();
    await phone.pressAlertButton("Not now");

    await restart();
    await order("online");
    await arriveAt("LabPaymentWebView");
    expect(sandbox.requestsTo(request)).toHaveLength(1);
  });

  test("asks while the server may still be at work, and goes on with that order once it is listed", async () => {
    await open();
    const finish = stall(request);
    await order("cash");
    await screen.findByTestId("error-toast");
    await press(texts.confirm);
    // The 504 leaves the outcome open and the order is not listed yet, so the decision is the
    // patient's.
    await question();
    await phone.pressAlertButton("Not now");

    // Now the server carries out the stalled request. The next press finds the order by its note
    // and leads on to success without booking again.
    await finish();
    await press(texts.confirm);
    await arriveAt(success);
    expect(newOrders()).toHaveLength(1);
  });

  test("sends an order that the server failed on again without a question, and forgets it at sign-out", async () => {
    await open();
    // A 500 counts as a failure of the order, unlike a lost reply or a 504, so the next press
    // sends at once.
    sandbox.faults = [{ match: request, mode: "http-500", times: 1 }];
    await order("cash");
    await screen.findByTestId("error-toast");
    await press(texts.confirm);
    await arriveAt(success);
    expect(newOrders()).toHaveLength(1);

    screen.unmount();
    await clearAccountData();
    // Null shows that the stored entry itself is gone, not just emptied.
    expect(await getData(AppStorageKeys.SENT_ORDERS)).toBeNull();
  });
});

describe("a lost lab order", () => {
  async function order(before?: () => unknown) {
    await CHECKOUTS[0]?.open();
    await press("Cash at Lab");
    // Runs once the form has loaded and the payment is chosen. Faults that are set here are not
    // used up by the requests of opening the form.
    before?.();
    await press("Proceed");
  }
  // Unlike `loseReplyTo`, this leaves no order on the server.
  const drop = () => (sandbox.faults = [{ match: "lab-booking", mode: "drop", times: 1 }]);
  const booked = () => arriveAt("LabTestBookSuccessFullyRedesigned");

  test("is remembered when the connection went on its way", async () => {
    const answer = sandbox.app.request;
    let cutOff: ((reply: Response) => void) | undefined;
    await order(() => {
      // The booking request hangs until `cutOff` is called, which lets the phone go offline while
      // it is under way.
      sandbox.app.request = (address, ...rest) =>
        typeof address === "string" && address.includes("lab-booking")
          ? new Promise((done) => (cutOff = done))
          : answer(address, ...rest);
    });
    await waitFor(() => expect(cutOff).toBeDefined());
    sandbox.app.request = answer;
    phone.setConnected(false);
    cutOff?.(new Response(null, { headers: { [DROP_HEADER]: "1" } }));
    await screen.findByTestId("error-toast");
    phone.setConnected(true);
    screen.unmount();
    // The request had left before the connection went, so the server may have the order. Being
    // offline at the end must not pass for never having sent it.
    await order();
    await question();
  });

  test("is told of before the patient pays another lab", async () => {
    await order(() => {
      loseReplyTo("lab-booking");
      sandbox.faults = [{ match: "/orders?", mode: "http-500", times: 1 }];
    });
    await screen.findByTestId("error-toast");
    screen.unmount();
    const patient = { patient_id: account().holder.id, profile_name: "Ayesha Khan", patient_phone: "03000000001" };
    const params = { patient, serviceMode: "LAB_VISIT" as const, prescriptions: [] };
    // Another lab means another note, so the lost order comes up through `confirmDespiteOthers`.
    // It is refused once, and the next press books.
    await openRoute("LabPaymentRedesigned", params, { as: "regular", state: labCart(LABS.partner) });
    await press("Cash at Lab");
    await press("Proceed");
    await screen.findByText(/An earlier order has gone through/);
    expect(newOrders()).toHaveLength(1);
    await press("Proceed");
    await booked();
  });

  test("is sent again unasked once it is long overdue", async () => {
    await order(drop);
    await screen.findByTestId("error-toast");
    screen.unmount();
    // After eleven minutes without a trace on the server, the order counts as over and no question
    // is asked.
    await ageNotes(11);
    await order();
    await booked();
  });

  test("is not mistaken for the same order from another phone a minute before", async () => {
    await order();
    await booked();
    screen.unmount();
    // Without its note, the first order looks to this phone like one that was sent from elsewhere.
    await setData(AppStorageKeys.SENT_ORDERS, []);
    // The order is now a minute older than the next sending. The look-up after the drop must not
    // take it for the new one, so an error is expected instead of success.
    for (const placed of newOrders()) placed.placedAt -= 60_000;
    await order(drop);
    await screen.findByTestId("error-toast");
  });

  test("is not taken for the one that was sent in its place on other terms", async () => {
    await CHECKOUTS[0]?.open();
    await press("JazzCash");
    loseReplyTo("lab-booking");
    sandbox.faults = [{ match: "/orders?", mode: "http-500", times: 2 }];
    await press("Proceed");
    await screen.findByTestId("error-toast");
    await press("Cash at Lab");
    await press("Proceed");
    await question();
    // The second sending never becomes an order, so the sandbox holds just the first one, which
    // was made on other terms.
    drop();
    await phone.pressAlertButton("Order again");
    await waitFor(() => expect(sandbox.requestsTo("lab-booking")).toHaveLength(2));
    // The earlier order was in doubt and had no known id, so `send` marked the new note with
    // `hasTwin`. The form must ask again instead of passing the first order off as the second.
    await press("Proceed");
    await waitFor(() => expect(phone.alerts).toHaveLength(2));
    expect(newOrders()).toHaveLength(1);
  });

  test("does not pass for a new one the next day", async () => {
    const finish = stall("lab-booking");
    await order();
    await screen.findByTestId("error-toast");
    screen.unmount();
    await finish();
    await ageNotes(24 * 60);
    // Note and order are aged by the same day, so they still match. The order is found but no
    // longer recent, and `unfinishedOrder` leaves the decision to the patient.
    for (const placed of newOrders()) placed.placedAt -= 24 * 60 * 60_000;
    await order();
    await question();
  });
});

test("an order is not sent if the same goods were ordered while it waited", async () => {
  async function confirm() {
    await screen.findByText("Rs. 1,380");
    await act(async () => enterAddress());
    await press("Confirm Order");
  }
  await CHECKOUTS[2]?.open();
  await screen.findByText("Rs. 1,380");
  // Holds up the balance check of the first confirmation, so that its order waits just before it
  // is sent.
  const answer = holdReply("hv/user");
  await confirm();
  await act(async () => navigateToSpecificTab(screenInView(), "Appointments"));
  await act(async () => openDestination({ name: "PharmacyOrder", params: { from: "MedicineCart" } }));
  await confirm();
  await arriveAt("LabPaymentWebView");
  // The first checkout goes on, reads its note once more and sees another `sentAt`. It starts over
  // and comes upon the unpaid order instead of sending a second one. Its form is closed, so a
  // toast tells of it.
  await answer();
  await screen.findByText(/It awaits its payment/);
  expect(newOrders()).toHaveLength(1);
});

test.each([
  {
    form: "lab",
    route: "ConfirmLabTestRedesigned",
    choose: ["Family Member", "Nasreen Khan"],
    order: ["Proceed", "JazzCash", "Proceed"],
  },
  {
    form: "classic lab",
    route: "ConfirmLabTest",
    choose: ["Me", "Mother (Nasreen Khan)"],
    order: ["Pay Online Now", "Confirm Booking"],
  },
  { form: "medicine", route: "PharmacyOrder", choose: [], order: ["Pay Online Now", "Confirm Order"] },
] as const)("the $form form returns to an unpaid order's patient after a restart", async ({ route, choose, order }) => {
  async function open(state: object) {
    const params = route === "PharmacyOrder" ? { from: "MedicineCart" } : undefined;
    await openRoute(route, params, { as: "regular", state });
    if (route !== "PharmacyOrder") return;
    await screen.findByText("Pay Online Now");
    enterAddress();
  }
  async function pressOn() {
    for (const text of order) await press(text);
    await arriveAt("LabPaymentWebView");
  }
  const state = { ...labCart(), ...cartOf(DOMAIN.slice(0, -1)) };
  // Set before the state is handed to `openRoute`, so the lab asks for prepayment from the start.
  Object.assign(state.labTestReducer.selectedLab, { prepayment_required: 1 });
  await open(state);
  for (const text of choose) await press(text);
  if (route === "PharmacyOrder") fireEvent.changeText(screen.getByPlaceholderText("Jon Doe"), "Nasreen Khan");
  await pressOn();

  screen.unmount();
  // Nobody is chosen this time, so the patient has to come from the kept cart. If the form fell
  // back on the account's holder, a second name would appear in the list below.
  await open(cartNow());
  await pressOn();
  expect(newOrders().map(({ patientName }) => patientName)).toEqual(["Nasreen Khan"]);
});

test("a medicine order leaves the cart even when its reply names no order", async () => {
  await CHECKOUTS[2]?.open();
  // The reply succeeds without an order id. The cart must be emptied all the same, or the goods
  // would be ordered again.
  replyOnce("medicine-booking", { status: true, data: { is_paid: 0 } });
  await press("Cash on Delivery");
  await press("Confirm Order");
  await arriveAt("MedicineBookingSuccess");
  await waitFor(() => expect(store.getState().cart.items).toEqual([]));
});

test.each(["Cash on Delivery", "Pay Online Now"])(
  "a lost order by %s that needs no payment leaves the cart once the patient hears of it",
  async (method) => {
    // The balance covers the cart's 1,480, so nothing is left to pay even with "Pay Online Now".
    account().wallet = 10_000;
    loseReplyTo("medicine-booking");
    sandbox.faults = [{ match: "/orders?", mode: "http-500", times: 1 }];
    await CHECKOUTS[2]?.open();
    await press(method);
    await press("Confirm Order");
    await screen.findByTestId("error-toast");
    await ageNotes(11);
    // Aged together with its note, the order is still found but is not recent any more, so the
    // form asks instead of going on with it.
    for (const placed of newOrders()) placed.placedAt -= 11 * 60_000;
    await press("Confirm Order");
    await question();
    // Declining settles the order that was found. Its goods leave the cart, and the form closes,
    // as it has nothing left to sell.
    await phone.pressAlertButton("Not now");
    await arriveAt("HomeScreen");
    expect(store.getState().cart.items).toEqual([]);
  },
);

test.each([
  { change: "grown", wallet: 400, due: "Rs. 1,080" },
  { change: "shrunk", wallet: 50, due: "Rs. 1,430" },
])("an order stops when the balance has $change since it was shown", async ({ wallet, due }) => {
  await CHECKOUTS[2]?.open();
  await screen.findByText("Rs. 1,380");
  // The form still shows 1,380, which was worked out with 100. The amount due becomes 1,480 less
  // the new balance: 1,080 with 400, or 1,430 with 50.
  account().wallet = wallet;
  // The first press fails because the balance cannot be fetched. The second fetches it, finds it
  // changed and refuses, so neither places an order.
  sandbox.faults = [{ match: "hv/user", mode: "drop", times: 1 }];
  await press("Confirm Order");
  await screen.findByTestId("error-toast");
  await press("Confirm Order");
  await screen.findByText(/Your balance has changed/);
  await screen.findByText(due);
  expect(newOrders()).toEqual([]);
});

test.each([
  { event: "been spent", plans: [{ opdBalance: 100 }], total: /^Rs. 1,380$/, offer: "Use OPD balance" },
  { event: "ended", plans: [], total: /^Rs. 1,480$/, offer: "Use wallet balance" },
])("an order stops when the health plan has $event since its balance was shown", async ({ plans, total, offer }) => {
  const insured = Object.assign(seededAccount(sandbox.world.accounts, "insured"), { wallet: 2000 });
  await openRoute("PharmacyOrder", { from: "MedicineCart" }, { as: "insured", state: cartOf(DOMAIN.slice(0, -1)) });
  await screen.findByText("Rs. 24,500");
  enterAddress();
  // Keeps just the plans that have an entry at the same index. `[{ opdBalance: 100 }]` lowers the
  // first plan's balance and removes the others, and an empty list removes them all.
  insured.plans = insured.plans.flatMap((plan, index) => (plans[index] ? { ...plan, ...plans[index] } : []));
  await press("Confirm Order");
  await screen.findByText(/Your balance has changed/);
  // With 100 left on the plan, 1,480 comes down to 1,380. Without a plan the full 1,480 is due,
  // and the wallet is offered in its place.
  await screen.findAllByText(total);
  await screen.findByText(offer);
  expect(newOrders()).toEqual([]);
});

describe.each([
  { route: "ConfirmLabTest", attach: "Upload Prescripton", confirm: "Confirm Booking", to: "LabTestBookSuccessFully" },
  { route: "Pharmacy", attach: "Upload Prescription", confirm: "Confirm Order", to: "OrderSuccess" },
] as const)("a prescription on $route", ({ route, attach, confirm, to }) => {
  async function order(lose: (match: string) => unknown = loseReplyTo) {
    // Each call makes an array of its own. `draftsByFiles` goes by identity, so after a restart
    // only the stored note can tell of the earlier draft.
    jest.spyOn(pickers, "pickPictures").mockResolvedValue([{ name: "a", uri: "a", type: "image/png", size: 1 }]);
    const params = route === "Pharmacy" ? undefined : { isUploadPrescription: true };
    await openRoute(route, params, { as: "regular", state: labCart() });
    await press(attach);
    await press("Upload from gallery");
    await screen.findByLabelText("a");
    if (route === "Pharmacy") await act(async () => enterAddress());
    // Only the `finalize` request is hit, so the draft and its files still get through. By default
    // the server does its work and the reply is lost; `stall` puts off the work itself.
    lose("finalize");
    await press(confirm);
  }

  test("is confirmed though the last reply was lost", async () => {
    await order();
    // `placeDraftOnce` finds the draft's id among the listed orders and goes on as if the reply
    // had come.
    await arriveAt(to);
    expect(newOrders()).toMatchObject([{ prescriptions: [expect.anything()] }]);
  });

  test("is not ordered again unasked while the server may still be at work", async () => {
    await order(stall);
    await screen.findByTestId("error-toast");
    screen.unmount();
    // The stalled draft is not listed, but it was sent so recently that it may still appear, so
    // the patient is asked first.
    await order();
    await question();
  });

  test("is not ordered again unasked after a restart", async () => {
    // The order exists, but the look-up that would confirm it fails, so its note stays. After the
    // restart the order is found listed and the question comes up.
    sandbox.faults = [{ match: "/orders?", mode: "drop", times: 1 }];
    await order();
    await screen.findByTestId("error-toast");
    screen.unmount();
    await order();
    await question();
    // Ordering again starts a new draft, which makes two orders. Its `finalize` reply is lost too,
    // but this time the look-up works and the form reaches its end.
    await phone.pressAlertButton("Order again");
    await arriveAt(to);
    expect(newOrders()).toHaveLength(2);
  });
});
