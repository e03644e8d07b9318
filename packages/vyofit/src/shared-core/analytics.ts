/*
 * Builds analytics events and hands them to the host app through `triggerAction`. `logScreenView`
 * and `logClick` shape two kinds of event, one with a screen name and category and one with an
 * action and entity, and both go out through `logGa4AndWebeventsToMainApp`. Both carry where the
 * user came from as `source_of_action`.
 */
import { type FitAnalyticsEvent, triggerAction } from "../hostBridge";

export const FitUserActionTypes = {
  ADD: "add",
  EDIT: "edit",
  DELETE: "delete",
  BOOKED_APPOINTMENT: "booked_appointment",
  CLICK: "click",
  LOGGED_IN_OTP: "logged-in-using-OTP",
  LOGGED_IN_PASSWORD: "logged-in-using-password",
  SIGNED_UP: "signed up",
} as const;

/**
 * Several keys share one text: three of them send "Fit Home" and two send "Food Scanned Screen".
 * Events sent under such keys cannot be told apart by this value alone.
 */
export const FitScreenViewCategories = {
  Fit: {
    APP_AND_DEVICES_SCREEN: "App and Devices",
    FIT_HOME_WITH_SKIP_SCREEN: "Fit Home",
    FIT_HOME_WITH_PAIR_SCREEN: "Select Brand",
    CONFIRMATION_BRAND_BOTTOM_SHEET: "Bottom Sheet",
    DEVICE_CONNECTED_SCREEN: "Device Connected",
    CONNECTED_FIT_HOME_SCREEN: "Fit Home",
    IMAGE_CAPTURED_SCREEN: "Image Captured",
    ADDITIONAL_ACTIVITY_METRICS_SCREEN: "Additional Activity Metrics",
    MANAGE_HEALTH_CARDS_SCREEN: "Manage Health Cards",
    FOOD_SCANNED_SCREEN: "Food Scanned Screen",
    FIT_HOME_WITH_MANAGE_HEALTH_CARD_SCREEN: "Fit Home",
    FOOD_SCANNED_RESULTS_SCREEN: "Food Scanned Screen",
    MEAL_TYPE_BOTTOM_SHEET: "Meal Type Screen",
    NUTRIENTS_SCREEN: "Nutrients Details Screen",
    EDIT_INGREDIENTS_SCREEN: "Edit Ingredients",
    MEAL_LOGGED_POPUP: "pop-up",
    LOGGED_MEAL_RESULTS_SCREEN: "Logged Meal Results",
    LIST_OF_MEALS: "List of Meals",
    SCAN_MEAL_DIALOG: "Scan Your Meal Dialog",
    MANAGE_HEALTH_CARDS_DIALOG: "Manage Health Cards Dialog",
    MANAGE_YOUR_DEVICE_DIALOG: "Manage Your Device Dialog",
    ADD_METRIC_DIALOG: "Add A Metric Dialog",
    NUTRITION_DETAILS_SCREEN: "Nutrition Detail Screen",
    LOGGED_MEAL_RESULTS: "Logged Meal Results",
    ACTIVITY_DETAILS_SCREEN: "Activity Detail Screen",
    CALORIES_BALANCE_DETAILS_SCREEN: "Calories Balance Detail Screen",
    SLEEP_INSIGHTS_DETAILS_SCREEN: "Sleep Insights Detail Screen",
    STRESS_CHECK_DETAILS_SCREEN: "Stress Check Detail Screen",
    NUTRATION_CARD_CLICKED: "Nutritions Card",
    ACTIVITY_CARD_CLICKED: "Activity Card",
    SLEEP_CARD_CLICKED: "Sleep Insights Card",
    STRESS_CARD_CLICKED: "Stress Check Card",
    CALORIES_BALANCE_CARD_CLICKED: "Calories Balance Card",
  },
} as const;

/** The module has no analytics of its own: the host logs these, and they are dropped while it does not listen. */
export const logGa4AndWebeventsToMainApp = (payload: FitAnalyticsEvent) =>
  triggerAction({ name: "LOG_GA4_AND_WEBENGAGE_EVENTS_FIT_SDK", payload });

/**
 * `extra` is spread last, so a `source_of_action` inside it replaces the `source` argument.
 */
export const logScreenView = (
  screenName: string,
  category: string,
  source: string | undefined,
  extra?: FitAnalyticsEvent["data"],
) => logGa4AndWebeventsToMainApp({ screenName, category, data: { source_of_action: source, ...extra } });

/**
 * Without a `source` the screen counts as its own source: `logClick("card", "steps", "Fit Home")`
 * sends "Fit Home" as both `screen_name` and `source_of_action`.
 */
export const logClick = (entityType: string, entity: string | undefined, screen: string, source = screen) =>
  logGa4AndWebeventsToMainApp({
    actionName: FitUserActionTypes.CLICK,
    entityType,
    data: { entity_name: entity, screen_name: screen, source_of_action: source },
  });
