import { act, renderHook } from "@testing-library/react-native";

import { type ProfileAnswers, useProfileSetupStore } from "../useProfileSetupStore";
import { weekLabels, weightLabels } from "./trajectory";
import { useProfileSetupLoseWeight } from "./useProfileSetupLoseWeight";

function planFor(weightValue: number, heightValue = 170, answers: Partial<ProfileAnswers> = {}) {
  useProfileSetupStore.setState({
    ...useProfileSetupStore.getInitialState(),
    gender: "Male",
    dob: "1990-07-04",
    weightValue,
    heightValue,
    heightUnit: "cm",
    ...answers,
  });
  return renderHook(useProfileSetupLoseWeight).result;
}

test.each([
  [
    80.4,
    170,
    [78, 76, 74, 72],
    [22, 13, 9],
    { selTarget: 72, selWeeks: 13, stickyZone: "moderate", pace: 0.65, deficit: 715 },
  ],
  [120, 170, [110, 100, 90, 80, 72], [104, 69, 48], { selWeeks: 69 }],
  // The healthy range ends at 71.6 kg.
  [72, 169.6, [70], [5, 3, 2], { selTarget: 70, pace: 0.67 }],
])("the plan proposed for %d kg at %d cm", (kg, cm, standardPills, weeks, rest) => {
  const { current } = planFor(kg, cm);
  expect(current).toMatchObject({ standardPills, ...rest });
  expect(current.chips.map((chip) => chip.weeks)).toEqual(weeks);
});

test("a user who is light already is proposed no plan, but can make one", () => {
  const plan = planFor(50, 165);
  const noPlan = { standardPills: [], customPillValue: undefined, losesWeight: false, deficit: 0, isRisky: false };
  expect(plan.current).toMatchObject(noPlan);
  act(() => plan.current.handleSave());
  expect(useProfileSetupStore.getState().loseTarget).toBeNull();
  act(() => void plan.current.handleCustomTargetSet("49"));
  expect(plan.current).toMatchObject({ losesWeight: true, customPillValue: 49 });
});

test("without a height a plan knows no range, and warns only of its pace", () => {
  const plan = planFor(72, 170, { dob: "" });
  expect(plan.current).toMatchObject({ standardPills: [70], tdee: undefined });
  act(() => void plan.current.handleCustomTargetSet("40"));
  expect(plan.current.isRisky).toBe(false);
});

test("the timeline keeps its pace through a new target, until weeks are typed", () => {
  const plan = planFor(80);
  act(() => plan.current.handleTargetSelect(76));
  expect(plan.current.selWeeks).toBe(6);
  act(() => void plan.current.handleCustomWeeksSet("2.9"));
  act(() => void plan.current.handleCustomTargetSet("65,5kg"));
  expect(plan.current).toMatchObject({ selTarget: 65.5, selWeeks: 2, isDangerous: true, isUnrealistic: false });
});

test("a plan whose target has been reached makes way for a new one", () => {
  const { current } = planFor(70, 170, { loseTarget: 72, loseWeeks: 9 });
  expect(current).toMatchObject({ selTarget: 68, selWeeks: 3, chosenPace: "moderate" });
});

test("a date stands only for the weeks that were counted to it", () => {
  const plan = planFor(80);
  const inTenWeeks = new Date(Date.now() + 70 * 86_400_000);
  act(() => plan.current.handleDateChange(inTenWeeks));
  expect(plan.current).toMatchObject({ selWeeks: 10, selectedDate: inTenWeeks });
  act(() => void plan.current.handleCustomWeeksSet("20"));
  expect(plan.current).toMatchObject({ selWeeks: 20, selectedDate: undefined });
});

test("a plan that leaves too little to eat is not recommended, at any pace", () => {
  const plan = planFor(72, 158, { gender: "Female", dob: "1964-01-01" });
  act(() => plan.current.handleZoneSelect("gentle"));
  expect(plan.current.isRisky).toBe(false);
  act(() => plan.current.handleZoneSelect("faster"));
  expect(plan.current).toMatchObject({ isDangerous: false, isUnrealistic: false, isRisky: true });
});

test("typed values that cannot be used are refused", () => {
  const { current } = planFor(80.4);
  expect(["abc", "-5", "80.4"].map(current.handleCustomTargetSet)).toEqual([
    "",
    "",
    "Target must be less than your current weight (80.4 kg)",
  ]);
  expect(current.handleCustomWeeksSet("105")).toMatch("Maximum is 104 weeks");
});

test("a new weight keeps the plan, unless it has reached the target", () => {
  const plan = planFor(80);
  expect(plan.current.chosenPace).toBe("moderate");
  act(() => plan.current.handleSaveWeight(78));
  expect(plan.current).toMatchObject({ selTarget: 72, selWeeks: 12, pace: 0.5, chosenPace: undefined });
  act(() => plan.current.handleSaveWeight(70));
  expect(plan.current).toMatchObject({ selTarget: 68, selWeeks: 3, stickyZone: "moderate" });
});

test("the chart's axes", () => {
  expect(weightLabels(80.4, 72)).toEqual(["82kg", "78kg", "74kg", "70kg"]);
  expect(weekLabels(13)).toEqual(["Now", "Week 3", "Week 7", "Week 10", "Week 13"]);
});
