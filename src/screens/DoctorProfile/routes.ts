import type { DoctorRecord } from "@/model/doctor";
import type { ServerId } from "@/model/flags";
import { identityOf, route } from "@/navigation/routeDefinition";

export interface DoctorDetailParams {
  id?: ServerId;
  title?: string;
  /** What the opener already knows of the doctor, shown while the profile loads. */
  doctor?: Partial<DoctorRecord> & { id?: ServerId; name?: string };
  doc?: DoctorRecord;
  /** A search hit or banner that names the doctor. */
  item?: { id: ServerId };
}

declare module "@/navigation/routeParams" {
  interface RouteParams {
    DoctorDetail: DoctorDetailParams;
    DoctorDetailTwo: DoctorDetailParams;
  }
}

const profile = {
  screen: () => import("./DoctorDetail").then((file) => file.DoctorDetail),
  identity: ({ id }: DoctorDetailParams) => identityOf([id]),
};

const insuredProfile = {
  screen: () => import("./insured/InsuredDoctorDetail").then((file) => file.InsuredDoctorDetail),
  header: { title: "Doctor Profile" },
};

export const doctorProfileRoutes = [
  route("DoctorDetail", { ...profile, insured: insuredProfile }),
  route("DoctorDetailTwo", profile),
];
