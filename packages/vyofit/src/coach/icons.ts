/*
 * Binds each icon used by the coach to a default size, colour and fill, so that most callers need
 * pass nothing. A caller can still give its own size and colour, as the voice indicator does with
 * MicIcon.
 */
import MessageCircle from "lucide-react-native/icons/message-circle";
import Mic from "lucide-react-native/icons/mic";
import Pause from "lucide-react-native/icons/pause";
import Play from "lucide-react-native/icons/play";
import SendHorizontal from "lucide-react-native/icons/send-horizontal";
import Sparkles from "lucide-react-native/icons/sparkles";

import { content } from "../shared-core/tokens/FitColors";
import { iconOf } from "../shared-core/ui/icons";

/**
 * Sized for the pill's badge, a disc of 14, which leaves 2.5 around it.
 */
export const AiStarIcon = iconOf(Sparkles, 9, content.primary.default, { filled: true });
export const ChatIcon = iconOf(MessageCircle, 20, content.primary.default);
export const SendIcon = iconOf(SendHorizontal, 20, content.gray.white);
export const MicIcon = iconOf(Mic, 20, content.gray.white);
export const PlayIcon = iconOf(Play, 16, content.gray.white, { filled: true });
export const PauseIcon = iconOf(Pause, 16, content.gray.white, { filled: true });
