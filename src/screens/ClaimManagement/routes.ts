/*
 * Declares the parameters of the claim routes and builds the routes themselves. The claim flow
 * lives in a nested stack, while the listing and the details are registered a second time at the
 * root with a smaller title. Both registrations share one loader per screen, so they show the same
 * component.
 */
import { headerTitleStyle } from "@/components/navigationHeader";
import type { ClaimRecord, ReimbursementMedium, MediumKind } from "@/model/claim";
import type { ServerId } from "@/model/flags";
import { nestedStack } from "@/navigation/routeDefinition";
import { userRoute } from "@/navigation/userRoute";

/**
 * The draft travels as a route parameter, so the type checker rejects opening a later step of the
 * flow without it.
 */
interface DraftParams {
  claim_data: ClaimRecord;
}

/** Openers also pass the claim's addresses. They are not read: the user's token would go wherever they point. */
interface ClaimDetailsParams {
  claim_id: ServerId;
}

/**
 * Merges into the app-wide route table; `undefined` marks a route that takes no parameters.
 */
declare module "@/navigation/routeParams" {
  interface RouteParams {
    ClaimManagement: undefined;
    FileClaim: undefined;
    UploadAttachments: DraftParams;
    /** The claim flow offers banks only. An opener that names a kind of medium also gets the choice between the two. */
    BankSelection: DraftParams & { selected_toggle_button?: MediumKind };
    AccountInfo: DraftParams & { bank: ReimbursementMedium & { is_bank: boolean } };
    ClaimSuccess: undefined;
    ClaimListing: undefined;
    ClaimDetails: ClaimDetailsParams;
  }
}

/**
 * The `as const` keeps "left" a literal type; otherwise it would widen to string.
 */
const titled = (title: string) => ({ title, headerTitleAlign: "left" as const });
const rootTitled = (title: string) => ({
  title,
  headerTitleStyle: [headerTitleStyle, { fontSize: 14, lineHeight: 24 }],
});

/**
 * The import runs when the function is called, not when the routes are built.
 */
const listing = () => import("./status/ClaimListing").then((file) => file.ClaimListing);
const details = () => import("./status/ClaimDetails").then((file) => file.ClaimDetails);

const claimManagementStack = [
  userRoute("FileClaim", {
    screen: () => import("./draft/FileClaim").then((file) => file.FileClaim),
    header: titled("File Claim"),
  }),
  userRoute("BankSelection", {
    screen: () => import("./payout/BankSelection").then((file) => file.BankSelection),
    header: titled("Refund in Bank"),
  }),
  userRoute("ClaimDetails", { screen: details, header: titled("Claim Details") }),
  userRoute("ClaimListing", { screen: listing, header: titled("Claim Status") }),
  userRoute("UploadAttachments", {
    screen: () => import("./documents/UploadAttachments").then((file) => file.UploadAttachments),
    header: titled("Upload Attachments"),
  }),
  userRoute("ClaimSuccess", {
    // With the gesture off, a finished claim can't be swiped back into the steps before it.
    screen: () => import("./payout/ClaimSuccess").then((file) => file.ClaimSuccess),
    options: { gestureEnabled: false },
  }),
  userRoute("AccountInfo", {
    // Returning null leaves the header without a title text.
    screen: () => import("./payout/AccountInfo").then((file) => file.AccountInfo),
    header: { headerTitle: () => null },
  }),
];

const ClaimManageNavigator = nestedStack("ClaimManagement", claimManagementStack);

/**
 * The stack comes first, then the two screens that can also be opened outside it.
 */
export const claimRoutes = [
  ClaimManageNavigator,
  userRoute("ClaimListing", { screen: listing, header: rootTitled("Claim Status") }),
  userRoute("ClaimDetails", { screen: details, header: rootTitled("Claim details") }),
];
