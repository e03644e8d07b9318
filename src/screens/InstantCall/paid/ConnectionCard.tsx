/*
 * Renders one of three faces for a paid wait: refused, busy or plain waiting. ConnectionCard picks
 * the face from its props, and each face fills the shared Face layout with its own texts and
 * buttons. Nothing is kept in state here; presses go to the callbacks, and the owner of the wait
 * answers with new props.
 */
import type { LucideIcon } from "lucide-react-native";
import Clock from "lucide-react-native/icons/clock";
import Info from "lucide-react-native/icons/info";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { Button } from "@/components/buttons/Button";
import { AppText } from "@/components/text/AppText";
import { colorScheme } from "@/components/tokens/colorScheme";
import { ScreenViewCategories } from "@/services/analytics/eventTypes";
import { useOnMount } from "@foundation/hooks/useOnMount";

import { connectingEvents, WAITING_1_MIN } from "../instantEvents";
import type { CallRefusal } from "../waitingRoom/useTriggerLoop";

type Props = {
  isBusy: boolean;
  refusal: CallRefusal | undefined;
  showInitialButtons: boolean;
  /** In seconds. */
  leaveCallInterval: number;
  onLeaveCall: () => void;
  onBookSlot: () => void;
  onKeepWaiting: () => void;
  /**
   * Supplied by PaidWaitingRoom, while the other props come from the card that usePaidWait
   * returns.
   */
  onGoHome: () => void;
};

const { AppBlue, instant_danger_color, instant_confirmation_content_color } = colorScheme;

/**
 * Rounds seconds up to whole minutes, so 90 gives 2 and 120 gives 2 as well. Zero, a negative
 * number or NaN gives 2.
 */
const getLeaveCallInterval = (seconds: number) => (seconds > 0 ? Math.ceil(seconds / 60) : 2);

/** How the wait stands, and what can be done about it. */
export function ConnectionCard(props: Props) {
  // A refusal outranks the busy notice, as the requests have stopped by then and offering to keep
  // waiting would mislead.
  if (props.refusal) return <RefusedFace {...props} refusal={props.refusal} />;
  return props.isBusy ? <BusyFace {...props} /> : <WaitFace {...props} />;
}

function WaitFace({ leaveCallInterval, showInitialButtons, onLeaveCall, onBookSlot }: Props) {
  // The upper bound is the same interval plus one minute: 120 seconds reads "2–3", and 150 seconds
  // reads "3–4".
  const minutes = `${getLeaveCallInterval(leaveCallInterval)}–${getLeaveCallInterval(leaveCallInterval + 60)}`;

  return (
    <Face
      icon={Clock}
      title={`Usually this takes ${minutes} minutes to connect with the doctor, please be patient while we are working on it.`}
    >
      {showInitialButtons && (
        <View style={styles.row}>
          <Button look="danger" color={instant_danger_color} size="medium" onPress={onLeaveCall} style={styles.fill}>
            Leave Call
          </Button>
          <Button look="primary" color={AppBlue} size="medium" onPress={onBookSlot} style={styles.fill}>
            Book Time Slot
          </Button>
        </View>
      )}
    </Face>
  );
}

function BusyFace({ onBookSlot, onKeepWaiting }: Props) {
  // The faces are separate components, so this one mounts afresh whenever the card turns busy, and
  // the view is logged once for each such turn rather than on each render.
  useOnMount(() =>
    connectingEvents.view(WAITING_1_MIN, ScreenViewCategories.INSTANT_DOCTOR.INSTANT_CALL_CONNECTING_SCREEN),
  );

  return (
    <Face
      icon={Info}
      title="Doctors are currently busy"
      text="Doctors are busy right now. You can book a confirmed timeslot, or continue waiting for availability."
    >
      <Button look="primary" color={AppBlue} size="medium" onPress={onBookSlot}>
        Book Time Slot
      </Button>
      <Button look="secondary" color={AppBlue} size="medium" onPress={onKeepWaiting}>
        Keep Waiting
      </Button>
    </Face>
  );
}

/** A refund may be refused as well, so there is a way out without one. */
function RefusedFace({ refusal, onLeaveCall, onGoHome }: Props & { refusal: CallRefusal }) {
  // Neither button clears the refusal itself. Leave Call opens the refund sheet, and choosing Keep
  // Waiting there clears it and lets the requests resume.
  return (
    <Face icon={Info} title={refusal.message} text={refusal.description}>
      <View style={styles.row}>
        <Button look="danger" color={instant_danger_color} size="medium" onPress={onLeaveCall} style={styles.fill}>
          Leave Call
        </Button>
        <Button look="secondary" color={AppBlue} size="medium" onPress={onGoHome} style={styles.fill}>
          Back to Home
        </Button>
      </View>
    </Face>
  );
}

type FaceProps = { icon: LucideIcon; title: string; text?: string; children: ReactNode };

/**
 * The title is bold only when a text follows it; alone, as in WaitFace, it is set smaller and
 * lighter.
 */
function Face({ icon: Icon, title, text, children }: FaceProps) {
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Icon size={20} color={AppBlue} />
        <View style={[styles.fill, styles.texts]}>
          <AppText role="status" variant={text ? "body2Bold" : "body3Medium"} color={AppBlue}>
            {title}
          </AppText>
          {text !== undefined && (
            <AppText role="status" color={instant_confirmation_content_color}>
              {text}
            </AppText>
          )}
        </View>
      </View>
      {children}
    </View>
  );
}

/**
 * The card's background appends the alpha digits 0D, 13 of 255 or about 5%, which works only while
 * AppBlue is a six-digit hex colour.
 */
const styles = StyleSheet.create({
  card: { gap: 16, padding: 16, borderRadius: 12, backgroundColor: `${AppBlue}0D` },
  row: { flexDirection: "row", gap: 12 },
  texts: { gap: 6 },
  fill: { flex: 1 },
});
