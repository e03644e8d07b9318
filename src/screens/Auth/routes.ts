/*
 * Declares the sign-in routes: a nested Auth stack, the health plan screen and the profile screen.
 * Each screen is loaded through a dynamic `import()` when its route asks for it.
 */
import { CustomScreenHeader } from "@/components/navigationHeader";
import { nestedStack, route } from "@/navigation/routeDefinition";
import { userRoute } from "@/navigation/userRoute";

/**
 * Registered both inside the Auth stack and beside it, so both places share one definition. Its
 * empty `headerLeft` leaves no back button in the header.
 */
const insuranceConnect = route("InsuranceConnect", {
  screen: () => import("./healthPlan/InsuranceConnect").then((file) => file.InsuranceConnect),
  header: { headerTitle: CustomScreenHeader, headerLeft: () => null },
});

const AuthStack = nestedStack("Auth", [
  route("CheckPhoneNumber", {
    screen: () => import("./phone/CheckPhoneNumber").then((file) => file.CheckPhoneNumber),
    options: { title: "Login" },
  }),
  insuranceConnect,
  route("AuthScreen", {
    screen: () => import("./verification/AuthScreen").then((file) => file.AuthScreen),
    options: { title: "Login" },
  }),
]);

export const authRoutes = [
  AuthStack,
  insuranceConnect,
  userRoute("CompleteUserProfile", {
    screen: () => import("./profile/CompleteUserProfile").then((file) => file.CompleteUserProfile),
  }),
];
