/*
 * Heads a lab order with two rows split by a divider: the lab with its picture, city and an
 * optional button, then the patient and the booking day. It keeps no state and draws what the
 * order record holds. LabOrderCard uses it with a "Details" button.
 */
import type { LucideIcon } from "lucide-react-native";
import { StyleSheet, View } from "react-native";

import { Button } from "@/components/buttons/Button";
import { Divider } from "@/components/layout/Divider";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import type { OrderRecord } from "@/model/order";
import { formatDate } from "@/services/dates/format";
import { Picture } from "@foundation/pictures/Picture";
import { besideText } from "@foundation/text/enlarged";

import { orderStyles } from "./orderStyles";

type Props = {
  /**
   * Without a city its whole line is left out, so the country never stands alone behind a comma.
   */
  order: OrderRecord;
  /**
   * Handed on to formatDate as it is; when absent, the format is left to that function.
   */
  dateFormat?: string;
  action?: { text: string; icon: LucideIcon; onPress: () => void };
};

/** The lab, the patient and the day of the order. */
export function LabOrderHeading({ order, dateFormat, action }: Props) {
  const room = besideText();

  return (
    <>
      <View style={[orderStyles.spread, room.row]}>
        <Picture source={order.profile_image_url} priority="high" size={58} contentFit="cover" style={styles.logo} />
        <View style={[orderStyles.fill, room.text]}>
          <CustomFontTextView variant="strong" numberOfLines={2}>
            {order.lab_name}
          </CustomFontTextView>
          {Boolean(order.city_name) && (
            <CustomFontTextView variant="muted">{`${order.city_name}, Pakistan`}</CustomFontTextView>
          )}
        </View>
        {action && (
          <Button
            look="navyOutlined"
            size="small"
            icon={action.icon}
            iconSize={15}
            onPress={action.onPress}
            textStyle={styles.action}
          >
            {action.text}
          </Button>
        )}
      </View>
      <Divider />
      <PatientDetail name={order.name} bookedOn={formatDate(order.booked_at, undefined, dateFormat)} />
    </>
  );
}

/**
 * The two details share a row while they fit. On a narrow screen `flexWrap` moves the second below
 * the first, 4 apart.
 */
function PatientDetail({ name, bookedOn }: { name: string | undefined; bookedOn: string }) {
  return (
    <View style={[orderStyles.spread, styles.patient]}>
      <DetailItem label="Patient Name" value={name} />
      <DetailItem label="Booked on" value={bookedOn} />
    </View>
  );
}

/**
 * The value is nested inside the label's text, so both form one run and `numberOfLines` cuts the
 * pair at a single line.
 */
function DetailItem({ label, value }: { label: string; value: string | undefined }) {
  return (
    <CustomFontTextView variant="label" numberOfLines={1}>
      {`${label}: `}
      <CustomFontTextView variant="linkSmall">{value}</CustomFontTextView>
    </CustomFontTextView>
  );
}

/**
 * The radius of 29 is half the picture's size of 58, which makes the logo round.
 */
const styles = StyleSheet.create({
  logo: { borderRadius: 29 },
  action: { fontSize: 12 },
  patient: { flexWrap: "wrap", rowGap: 4 },
});
