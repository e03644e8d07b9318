/*
 * Renders several small pressable views inside a `Container`, one per case, and checks that each
 * is found by its role and name and reports a press with the expected arguments. All cases share
 * the `report` mock, which is cleared after each one.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";

import { HelivaGoldBadge } from "@/widgets/badges/HelivaGoldBadge";
import { BottomOptionsList } from "@/widgets/records/BottomOptionsList";

import { Component } from "./fields/Component";
import { Container } from "./layout/Container";
import { DashComponent } from "./layout/DashComponent";
import { TwoButtonsModule } from "./options/TwoButtonsModule";
import { DrawableTextView } from "./text/DrawableTextView";

const report = jest.fn();
afterEach(() => report.mockClear());

const attachments = [{ attachment_label: "PRESCRIPTION" }, { attachment_label: "X_RAY" }];

// `told` lists the arguments of the callback. An empty list means it is called with none, so a
// press event must not leak through.
test.each([
  { name: "GOLD", role: "button", view: <HelivaGoldBadge goldBadgePressed={report} />, told: [] },
  { name: "Today", role: "button", view: <DrawableTextView onPress={report}>Today</DrawableTextView>, told: [] },
  {
    name: "Show password",
    role: "button",
    view: <Component.Input secureTextEntry showSecureToggle onSecureToggle={report} />,
    told: [false],
  },
  {
    name: "Other # 2",
    role: "button",
    view: <BottomOptionsList data={attachments} onItemClick={report} />,
    told: [attachments[1]],
  },
  {
    name: "Female",
    role: "radio",
    view: <TwoButtonsModule values={["Male", "Female"]} selectedIndex={0} getValue={report} />,
    told: ["Female", 1],
  },
])("on a card, the $role $name reports its press", ({ name, role, view, told }) => {
  render(
    <Container>
      {view}
      <DashComponent />
    </Container>,
  );
  fireEvent.press(screen.getByRole(role, { name }));
  // Comparing the whole call list also proves that the press was reported exactly once. For
  // `Female`, that is a single call with the value and position 1.
  expect(report.mock.calls).toEqual([told]);
});
