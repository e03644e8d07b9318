/*
 * Loads a hospital together with its doctors, and keeps the speciality filter and the number of
 * doctors on show. Each page goes through fetchPage, which also hands back the record it came
 * with; the first page then fills the title, the speciality list and the view log. A changed
 * choice changes the list's dependencies, and so what is asked for. Doctors are revealed from
 * those already loaded before another page is fetched.
 */
import { useNavigation } from "@react-navigation/native";
import { useState } from "react";

import { isOffline } from "@/api/core/failures";
import { getHospitalDetail } from "@/api/hospitals";
import type { DoctorRecord } from "@/model/doctor";
import { type ServerId, isSameId } from "@/model/flags";
import type { HospitalRecord, HospitalSpeciality } from "@/model/hospital";
import { GoBack } from "@/navigation/NavigationHelpers";
import type { AppNavigation } from "@/navigation/routeParams";
import { specialtyByKey } from "@/services/doctors/specialties";
import { usePagedList } from "@foundation/loading/usePagedList";

import { logHospitalView } from "./logHospitalView";

export interface HospitalRequest {
  hospitalId: ServerId;
  /** The speciality that a link asks for. */
  slug: string | undefined;
  source: string | undefined;
}

/** Every page of doctors comes with the whole hospital record. */
interface PageOrigin {
  record: HospitalRecord;
  /**
   * The number of doctors loaded before this page; 0 marks a first page.
   */
  offset: number;
}

export type SpecialityFilter = ReturnType<typeof useHospital>["filter"];
export type ShownDoctors = ReturnType<typeof useHospital>["doctors"];

const DOCTORS_PER_PRESS = 3;

/**
 * Compares by id alone, so the linked speciality, built from another source, can match one of the
 * hospital's own.
 */
const isSame = (one: HospitalSpeciality, other: HospitalSpeciality | null | undefined) =>
  isSameId(one.speciality_id, other?.speciality_id);

/** A card books the first of its doctor's locations, which has to be this hospital. */
function bookableHere(doctor: DoctorRecord, hospitalId: ServerId): DoctorRecord {
  const places = doctor.bookable_hospitals ?? [];
  // For places A, B and this hospital the result is this hospital, A, B. If it is not among them
  // the order stays as it was. The spread below makes a new doctor and leaves the loaded one
  // unchanged.
  const here = places.filter(({ hospital_id }) => isSameId(hospital_id, hospitalId));
  return { ...doctor, bookable_hospitals: [...here, ...places.filter((place) => !here.includes(place))] };
}

async function fetchPage(hospitalId: ServerId, specializationId: ServerId | undefined, offset: number) {
  const record = await getHospitalDetail({ hospitalId, offset, specializationId });
  const items = (record.hospital_doctors ?? []).map((doctor) => bookableHere(doctor, hospitalId));
  // A full page suggests another. With a limit of 10, ten doctors give true and seven give false.
  // Without a limit the comparison is with Infinity, so the list ends after this page.
  const hasMore = items.length > 0 && items.length >= (record.page_limit ?? Infinity);
  return { items, hasMore, meta: { record, offset } };
}

/** A hospital and its doctors, narrowed to one speciality and revealed a few at a time. */
export function useHospital({ hospitalId, slug, source }: HospitalRequest) {
  const navigation = useNavigation<AppNavigation>();
  const [hospital, setHospital] = useState<HospitalRecord>();
  const [specialities, setSpecialities] = useState<HospitalSpeciality[]>([]);
  // Undefined until a first choice, null once a choice has been let go.
  const [chosen, setChosen] = useState<HospitalSpeciality | null>();
  const [shownCount, setShownCount] = useState(DOCTORS_PER_PRESS);
  // A link's speciality counts only until the first choice. Once a choice is let go, chosen is
  // null and not undefined, so the link does not come back and all doctors are asked for.
  const linked = chosen === undefined ? specialtyByKey(slug) : undefined;

  function showFirstPage(record: HospitalRecord) {
    const listed = record.hospital_specialization ?? [];
    // Filled only while empty, so the records of later, narrowed requests do not replace the list
    // the user chooses from.
    if (specialities.length === 0) setSpecialities(listed);
    navigation.setOptions({ title: record.name });
    logHospitalView(record, hospitalId, source);

    const asked = linked && { speciality_id: linked.id, name: linked.name };
    // The linked speciality shows as selected only if the hospital lists it. Otherwise chosen
    // stays undefined, and linked goes on narrowing the request.
    if (asked && listed.some((speciality) => isSame(speciality, asked))) setChosen(asked);
  }

  // The offset is the count of doctors loaded so far. The dependencies name everything else that
  // the request is built from.
  const list = usePagedList<DoctorRecord, PageOrigin>(
    (_, loaded) => fetchPage(hospitalId, chosen?.speciality_id ?? linked?.id, loaded.length),
    [hospitalId, chosen, linked?.id],
    {
      onSuccess({ meta }) {
        setHospital(meta?.record);
        if (meta?.offset === 0) showFirstPage(meta.record);
      },
      onError(failure) {
        // Offline the screen is left; other failures stay in the list and reach the caller as its
        // error.
        if (isOffline(failure)) GoBack({ navigation });
      },
    },
  );
  const hasHidden = shownCount < list.items.length;

  function showMore() {
    // A press during a fetch is dropped, so the count does not run ahead and no second page is
    // asked for.
    if (list.loadingMore) return;
    setShownCount(shownCount + DOCTORS_PER_PRESS);
    // With 10 loaded and 3 shown, a press shows 6 and fetches nothing. At 12 all ten are visible,
    // so the next press raises the count to 15 and asks for more.
    if (!hasHidden) list.loadMore();
  }

  // An error is held back while the list loads. Retry reloads the whole list if that is what
  // failed, and otherwise asks for the next page again.
  return {
    hospital,
    filter: {
      chosen,
      specialities: specialities.map((speciality) => ({ ...speciality, isSelected: isSame(speciality, chosen) })),
      /** Choosing the chosen speciality again lets it go. */
      toggle: (speciality: HospitalSpeciality) =>
        setChosen((current) => (isSame(speciality, current) ? null : speciality)),
      /** Turns true when the doctors of the latest choice have arrived. */
      isApplied: chosen !== undefined && list.meta !== undefined,
    },
    doctors: {
      items: list.items.slice(0, shownCount),
      loading: list.loading,
      loadingMore: list.loadingMore,
      error: list.loading ? undefined : (list.error ?? list.moreError),
      retry: list.error ? list.reload : list.loadMore,
      hasMore: hasHidden || list.hasMore,
      showMore,
    },
  };
}
