import { headerTitleStyle } from "@/components/navigationHeader";
import type { ClaimRecord, ReimbursementMedium, MediumKind } from "@/model/claim";
import type { ServerId } from "@/model/flags";
import { nestedStack, route } from "@/navigation/routeDefinition";

interface DraftParams {
  claim_data: ClaimRecord;
}

/** Openers also pass the claim's addresses. They are not read: the user's token would go wherever they point. */
interface ClaimDetailsParams {
  claim_id: ServerId;
}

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

const titled = (title: string) => ({ title, headerTitleAlign: "left" as const });
const rootTitled = (title: string) => ({
  title,
  headerTitleStyle: [headerTitleStyle, { fontSize: 14, lineHeight: 24 }],
});

const listing = () => import("./status/ClaimListing").then((file) => file.ClaimListing);
const details = () => import("./status/ClaimDetails").then((file) => file.ClaimDetails);

const claimManagementStack = [
  route("FileClaim", {
    screen: () => import("./draft/FileClaim").then((file) => file.FileClaim),
    header: titled("File Claim"),
  }),
  route("BankSelection", {
    screen: () => import("./payout/BankSelection").then((file) => file.BankSelection),
    header: titled("Refund in Bank"),
  }),
  route("ClaimDetails", { screen: details, header: titled("Claim Details") }),
  route("ClaimListing", { screen: listing, header: titled("Claim Status") }),
  route("UploadAttachments", {
    screen: () => import("./documents/UploadAttachments").then((file) => file.UploadAttachments),
    header: titled("Upload Attachments"),
  }),
  route("ClaimSuccess", {
    screen: () => import("./payout/ClaimSuccess").then((file) => file.ClaimSuccess),
    options: { gestureEnabled: false },
  }),
  route("AccountInfo", {
    screen: () => import("./payout/AccountInfo").then((file) => file.AccountInfo),
    header: { headerTitle: () => null },
  }),
];

const ClaimManageNavigator = nestedStack("ClaimManagement", claimManagementStack);

export const claimRoutes = [
  ClaimManageNavigator,
  route("ClaimListing", { screen: listing, header: rootTitled("Claim Status") }),
  route("ClaimDetails", { screen: details, header: rootTitled("Claim details") }),
];
