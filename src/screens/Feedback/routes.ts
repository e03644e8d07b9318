import { navigatorHeaderStyles } from "@/components/navigationHeader";
import { identityOf, nestedStack, route } from "@/navigation/routeDefinition";

const feedbackScreen = () => import("./visit/FeedbackScreen").then((file) => file.FeedbackScreen);

export const feedbackRoutes = [
  route("Feedback", {
    screen: feedbackScreen,
    header: { title: "Feedback", headerTitleStyle: navigatorHeaderStyles.headertitleText },
    identity: ({ apptHash }) => apptHash,
  }),
  route("FeedbackTwo", {
    screen: feedbackScreen,
    header: { title: "Appointment Feedback" },
    identity: ({ appointmentId }) => identityOf([appointmentId]),
  }),
  route("VideoConsultationFeedback", {
    screen: () => import("./call/VideoConsultationFeedback").then((file) => file.VideoConsultationFeedback),
  }),
  nestedStack("AppFeedbackStack", [
    route("FeedbackOption", { screen: () => import("./app/FeedbackOption").then((file) => file.FeedbackOption) }),
    route("AppFeedback", { screen: () => import("./app/AppFeedback").then((file) => file.AppFeedback) }),
  ]),
];

/** The last screen of the classic call's stack. */
export const appointmentFeedbackRoute = route("AppointmentFeedback", {
  screen: () => import("./call/AppointmentFeedback").then((file) => file.AppointmentFeedback),
});
