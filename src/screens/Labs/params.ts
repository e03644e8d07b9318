import type { ServerId } from "@/model/flags";
import type { OrderedFromLab, PaymentType } from "@/model/lab";
import type { MedicineSuccessParams } from "@/model/medicine";
import type { PatientRecord } from "@/model/patient";
import type { PickedFile } from "@platform/pickers/types";

export type ServiceMode = "LAB_VISIT" | "HOME_SAMPLE";

export interface LabBookingSuccessParams {
  orderId?: ServerId;
  isUploadPrescription?: boolean;
  /** The gateway has said so. The server may hear of it later. */
  paidOnGateway?: boolean;
  /** Shown when the order has no code of its own. */
  discountCode?: string;
  labTestIds?: ServerId[];
  items?: { label: string }[];
  lab?: { name: string };
  subtotal?: number;
  discount?: number;
  walletDeduction?: number;
  total?: number;
}

export interface ClassicLabSuccessParams {
  patientname?: string;
  isUploadPrescriptionSuccess?: boolean;
  ordered?: OrderedFromLab;
  selectedPayment?: PaymentType;
  totalAmount?: number;
  /** Includes what came out of the wallet or the plan. */
  paidAmount?: number;
  /** The online payment did not go through; the order stands. */
  isFailed?: boolean;
}

/** Without the two records of the newer confirmation, a lab order ends on the classic one. */
export interface LabPaymentWebViewParams extends Omit<ClassicLabSuccessParams, "isFailed"> {
  paymentUrl: string;
  orderId?: ServerId;
  /** Marks a medicine order. */
  screen?: "PharmacyOrder";
  successParams?: MedicineSuccessParams;
  /** The order cannot be paid at the lab instead. */
  isPrePayRequired?: boolean;
  successParamsRedesigned?: LabBookingSuccessParams;
  cashSuccessParams?: LabBookingSuccessParams;
  cashTotalAmount?: number;
}

type CheckoutMode = { isUploadPrescription?: boolean } | undefined;

declare module "@/navigation/routeParams" {
  interface RouteParams {
    /** What its callers pass has no effect. */
    AvaiableLabsList: object | undefined;
    LabsLocation: undefined;
    /** From a link, `labId` is any text. */
    TestListing: { labId: ServerId; labName?: string; homeSampleCollection?: number };
    AllLabtestBundle: undefined;
    LabbundleDetails: { bundleID: ServerId };
    LabTestBundleListing: undefined;
    ConfirmLabTest: CheckoutMode;
    LabTestBookSuccessFully: ClassicLabSuccessParams;
    selectedTest: { isCashless?: boolean; is_covered?: boolean } | undefined;
    ConfirmLabTestRedesigned: CheckoutMode;
    LabPaymentRedesigned: {
      patient?: PatientRecord;
      serviceMode: ServiceMode;
      prescriptions: PickedFile[];
      isUploadPrescription?: false;
    };
    LabPaymentWebView: LabPaymentWebViewParams;
    LabTestBookSuccessFullyRedesigned: LabBookingSuccessParams;
    ReceiptDetails: { receiptUrl?: string };
  }
}
