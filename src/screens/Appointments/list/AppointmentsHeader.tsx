/*
 * Puts the title bar above a bookings screen in its dark-background look, with a back handler only
 * on request.
 */
import { useNavigation } from "@react-navigation/native";

import { TitleBar } from "@/components/layout/TitleBar";

export function AppointmentsHeader({ title, showBack = false }: { title: string; showBack?: boolean }) {
  const navigation = useNavigation();

  return <TitleBar look="onDark" title={title} onBack={showBack ? navigation.goBack : undefined} />;
}
