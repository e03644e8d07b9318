import type { LucideIcon } from "lucide-react-native";
import EllipsisVertical from "lucide-react-native/icons/ellipsis-vertical";
import FileText from "lucide-react-native/icons/file-text";
import Folder from "lucide-react-native/icons/folder";
import FolderOpen from "lucide-react-native/icons/folder-open";
import Share2 from "lucide-react-native/icons/share-2";
import User from "lucide-react-native/icons/user";
import Zap from "lucide-react-native/icons/zap";
import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";

import { IconButton } from "@/components/buttons/IconButton";
import { Loader } from "@/components/feedback/Loader";
import { Disc } from "@/components/layout/Disc";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { type UploadingRecord, renderTypeOfRecord } from "@/model/medicalRecord";
import type { MedicalRecordCreatorType, MedicalRecordEntry, RecordsOfType } from "@/model/medicalRecordEntry";
import { GENERAL_DATE_FORMAT } from "@/services/constants";
import { getDesiredFormattedDate } from "@/services/dates/format";
import { RecordGroups } from "@/widgets/records/RecordGroups";
import { Touchable } from "@foundation/press/Touchable";

import { logPageClick } from "../recordEvents";
import { countsOf, matchUpload } from "./entries";

const CREATORS: Partial<Record<MedicalRecordCreatorType, string>> = {
  USER: "Added by you",
  DOCTOR: "Added by doctor",
  STAFF: "Added by doctor",
  LAB: "Added by lab",
  DOCTOR_USER: "Added by doctor and you",
};

type Props = {
  item: MedicalRecordEntry;
  /** The record whose pages are on their way. */
  upload: UploadingRecord | undefined;
  shareButtonPressed: () => void;
  onMenu: (group: RecordsOfType) => void;
};

export function MedicalRecordsListItem({ item, upload, shareButtonPressed, onMenu }: Props) {
  const [expanded, setExpanded] = useState(true);
  const toggle = () => setExpanded(!expanded);
  const { date, info } = item;
  const uploading = matchUpload(item, upload);
  const sharedCount = item.shared_with?.length ?? 0;
  const creator = CREATORS[info.creator_type];
  const day = (pattern: string) => getDesiredFormattedDate(date, GENERAL_DATE_FORMAT, pattern);

  return (
    <View style={styles.card}>
      <View style={styles.summary}>
        <View style={styles.date}>
          <CustomFontTextView variant="heading">{day("DD")}</CustomFontTextView>
          <CustomFontTextView variant="caption">{day("MMM").toUpperCase()}</CustomFontTextView>
        </View>
        <View style={styles.details}>
          <Touchable exactTouchArea aria-expanded={expanded} onPress={toggle} style={styles.lines}>
            <View style={styles.line}>
              <CustomFontTextView variant="titleSmall" style={styles.words}>
                {info.doctor_name || "Doctor name not added"}
              </CustomFontTextView>
              {Number(info.booking_type) === 7 && (
                <Disc size={20} color={ClassicColors.light_orange}>
                  <Zap size={12} color={ClassicColors.app_orange} fill={ClassicColors.app_orange} />
                </Disc>
              )}
            </View>
            {info.primary_speciality ? (
              <CustomFontTextView variant="note">{info.primary_speciality}</CustomFontTextView>
            ) : null}
            <Fact icon={FileText}>{uploading.isLikely ? "Uploading records..." : countsOf(item) || "No pages"}</Fact>
          </Touchable>
          <Touchable exactTouchArea onPress={sharedCount > 0 ? shareButtonPressed : toggle}>
            <Fact icon={Folder}>
              {creator && `${creator} • `}
              {sharedCount > 0 ? (
                <CustomFontTextView variant="linkSmall" style={styles.shared}>
                  {`Shared with ${sharedCount} ${sharedCount === 1 ? "doctor" : "doctors"}`}
                </CustomFontTextView>
              ) : (
                "Not shared with anyone"
              )}
            </Fact>
          </Touchable>
          <Fact icon={User}>
            <CustomFontTextView variant="label">{info.patient_name}</CustomFontTextView>
          </Fact>
          {expanded && (
            <View style={styles.groups}>
              <RecordGroups
                entry={item}
                onPageOpen={logPageClick}
                renderMenu={(group) => (
                  <IconButton
                    icon={EllipsisVertical}
                    size={18}
                    label={`${renderTypeOfRecord(group.type)} options`}
                    onPress={() => onMenu(group)}
                    style={styles.menu}
                  />
                )}
              />
            </View>
          )}
        </View>
      </View>
      <View style={styles.footer}>
        {uploading.isSure ? (
          <Loader size="small" />
        ) : (
          <>
            <FooterButton icon={Share2} text="Share" onPress={shareButtonPressed} />
            <FooterButton icon={expanded ? Folder : FolderOpen} text={expanded ? "Close" : "Open"} onPress={toggle} />
          </>
        )}
      </View>
    </View>
  );
}

const Fact = ({ icon: Icon, children }: { icon: LucideIcon; children: ReactNode }) => (
  <View style={styles.line}>
    <Icon size={14} color={ClassicColors.neutral_Gray} />
    <CustomFontTextView variant="caption" style={styles.words}>
      {children}
    </CustomFontTextView>
  </View>
);

const FooterButton = ({ icon: Icon, text, onPress }: { icon: LucideIcon; text: string; onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.line}>
    <Icon size={16} color={ClassicColors.light_blue} />
    <CustomFontTextView variant="strongSmall" style={styles.action}>
      {text}
    </CustomFontTextView>
  </Touchable>
);

const styles = StyleSheet.create({
  card: { marginBottom: 8, backgroundColor: ClassicColors.white },
  summary: { flexDirection: "row", alignItems: "flex-start", gap: 14, padding: 16 },
  date: {
    width: 50,
    alignItems: "center",
    paddingVertical: 8,
    borderRadius: 6,
    backgroundColor: ClassicColors.aqua_white,
  },
  details: { flex: 1 },
  lines: { gap: 2 },
  line: { flexDirection: "row", alignItems: "center", gap: 8, minHeight: 24 },
  words: { flexShrink: 1 },
  shared: { textDecorationLine: "underline" },
  groups: { gap: 8, paddingTop: 10 },
  menu: { width: 24, height: 24, alignItems: "center", justifyContent: "center" },
  footer: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "flex-end",
    gap: 28,
    height: 44,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: ClassicColors.divider_color,
  },
  action: { color: ClassicColors.light_blue },
});
