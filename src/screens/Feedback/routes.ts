/*
 * Registers the feedback screens with the navigator. Two of the routes share the visit form and
 * differ only in header and identity, while the video call and app feedback screens have modules
 * of their own. Every screen sits behind a dynamic import, so its module is requested when the
 * `screen` function is called.
 */
import { navigatorHeaderStyles } from "@/components/navigationHeader";
import { identityOf, nestedStack } from "@/navigation/routeDefinition";
import { userRoute } from "@/navigation/userRoute";

const feedbackScreen = () => import("./visit/FeedbackScreen").then((file) => file.FeedbackScreen);

export const feedbackRoutes = [
  userRoute("Feedback", {
    screen: feedbackScreen,
    header: { title: "Feedback", headerTitleStyle: navigatorHeaderStyles.headertitleText },
    // A route opened with only an appointment id has no `apptHash`, so its identity is undefined
    // here; FeedbackTwo goes by the id instead.
    identity: ({ apptHash }) => apptHash,
  }),
  userRoute("FeedbackTwo", {
    screen: feedbackScreen,
    header: { title: "Appointment Feedback" },
    identity: ({ appointmentId }) => identityOf([appointmentId]),
  }),
  userRoute("VideoConsultationFeedback", {
    screen: () => import("./call/VideoConsultationFeedback").then((file) => file.VideoConsultationFeedback),
    identity: ({ appointmentId }) => identityOf([appointmentId]),
  }),
  nestedStack("AppFeedbackStack", [
    userRoute("FeedbackOption", { screen: () => import("./app/FeedbackOption").then((file) => file.FeedbackOption) }),
    userRoute("AppFeedback", { screen: () => import("./app/AppFeedback").then((file) => file.AppFeedback) }),
  ]),
];

/** The last screen of the classic call's stack. */
export const appointmentFeedbackRoute = userRoute("AppointmentFeedback", {
  screen: () => import("./call/AppointmentFeedback").then((file) => file.AppointmentFeedback),
});
