import { Refusal, failureBody } from "@/api/core/failures";
import type { Token } from "@/api/core/headers";
import { fetchDoctorDetail } from "@/api/doctors";
import type { ProfileDoctor } from "@/model/doctorProfile";
import { type ServerId, isSameId } from "@/model/flags";
import { useAppDispatch, useToken } from "@/state/hooks";
import { setDoctorSelection } from "@/state/slices/booking";
import { useLoad } from "@foundation/loading/useLoad";
import { log } from "@platform/log";

import { logProfileScreenView } from "./profileView";

interface Options {
  doctorId: ServerId | undefined;
  /** Once the profile has loaded, this practice location and its doctor become the booking's. */
  hospitalId?: ServerId;
  /** Shown until the reply arrives, and wherever the reply lacks a field. */
  initialDoctor?: Partial<ProfileDoctor>;
}

async function loadProfile(doctorId: ServerId, token: Token) {
  const reply = await fetchDoctorDetail(doctorId, token);
  if (!reply?.doc) throw new Refusal({ message: "Doctor details not found" });
  return { doctor: { ...reply.doc, hospitals: reply.hospitals ?? [] }, profile: reply.profile };
}

function errorText(failure: unknown) {
  const message = failureBody(failure)?.message;
  return typeof message === "string" && message ? message : "Failed to fetch doctor details";
}

/** Loads a doctor's profile. A reply for a closed screen or an earlier doctor never reaches the booking. */
export function useDoctorDetail({ doctorId = "", hospitalId, initialDoctor }: Options) {
  const token = useToken();
  const dispatch = useAppDispatch();
  const { data, error, loading, reload } = useLoad(() => loadProfile(doctorId, token), [String(doctorId)], {
    enabled: Boolean(doctorId),
    onSuccess({ doctor }) {
      logProfileScreenView(doctor, doctorId);
      const hospital = doctor.hospitals.find((place) => isSameId(place.hospital_id, hospitalId));
      if (hospital) dispatch(setDoctorSelection({ doctor, hospital }));
    },
    onError: (failure) => log.debug("Error fetching doctor details:", errorText(failure)),
  });

  const held = data ? { ...initialDoctor, ...data.doctor } : initialDoctor;
  const doctor: ProfileDoctor | undefined = held && { ...held, worker: held.worker ?? doctorId };
  const failure = loading ? undefined : error;
  const text = failure ? errorText(failure) : undefined;

  return {
    doctor,
    profile: data ? data.profile : initialDoctor?.profile,
    stickyButtons: data?.doctor.sticky_buttons ?? [],
    loading,
    /** The failure itself, and its text. */
    failure,
    error: doctorId ? text : "Doctor ID or token is missing",
    refetch: reload,
  };
}
