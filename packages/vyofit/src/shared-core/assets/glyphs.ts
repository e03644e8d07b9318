/*
 * Gives the module's image keys their Lucide icons, so that a drawing can be swapped here without
 * touching the code that asks for it by key. Several keys may share one icon: `gallery` and
 * `ic_gallery` are both `Images`, and `cross` and `cross_icon` are both `X`. Similar keys may also
 * differ, as `noun_calories` shows cutlery but `ic_calories` a flame. `ImageAssets` spreads this
 * table first, so a picture listed there under the same key would replace the glyph. Each icon is
 * imported from its own path, which avoids loading the library's whole index.
 */
import Activity from "lucide-react-native/icons/activity";
import ArrowLeft from "lucide-react-native/icons/arrow-left";
import ArrowRight from "lucide-react-native/icons/arrow-right";
import BadgeCheck from "lucide-react-native/icons/badge-check";
import Bed from "lucide-react-native/icons/bed";
import Camera from "lucide-react-native/icons/camera";
import ChartNoAxesColumnIncreasing from "lucide-react-native/icons/chart-no-axes-column-increasing";
import Check from "lucide-react-native/icons/check";
import ChevronDown from "lucide-react-native/icons/chevron-down";
import ChevronRight from "lucide-react-native/icons/chevron-right";
import ChevronUp from "lucide-react-native/icons/chevron-up";
import CirclePlus from "lucide-react-native/icons/circle-plus";
import Coffee from "lucide-react-native/icons/coffee";
import Download from "lucide-react-native/icons/download";
import Droplet from "lucide-react-native/icons/droplet";
import Drumstick from "lucide-react-native/icons/drumstick";
import Flame from "lucide-react-native/icons/flame";
import Footprints from "lucide-react-native/icons/footprints";
import Ghost from "lucide-react-native/icons/ghost";
import Heart from "lucide-react-native/icons/heart";
import HeartPulse from "lucide-react-native/icons/heart-pulse";
import Images from "lucide-react-native/icons/images";
import Info from "lucide-react-native/icons/info";
import Link from "lucide-react-native/icons/link";
import MessageCircle from "lucide-react-native/icons/message-circle";
import Moon from "lucide-react-native/icons/moon";
import Pencil from "lucide-react-native/icons/pencil";
import Plus from "lucide-react-native/icons/plus";
import Route from "lucide-react-native/icons/route";
import ScanLine from "lucide-react-native/icons/scan-line";
import Search from "lucide-react-native/icons/search";
import Settings from "lucide-react-native/icons/settings";
import SlidersHorizontal from "lucide-react-native/icons/sliders-horizontal";
import Smartphone from "lucide-react-native/icons/smartphone";
import Square from "lucide-react-native/icons/square";
import SquareCheck from "lucide-react-native/icons/square-check";
import Star from "lucide-react-native/icons/star";
import ThumbsUp from "lucide-react-native/icons/thumbs-up";
import Utensils from "lucide-react-native/icons/utensils";
import Watch from "lucide-react-native/icons/watch";
import Weight from "lucide-react-native/icons/weight";
import Wheat from "lucide-react-native/icons/wheat";
import Wind from "lucide-react-native/icons/wind";
import X from "lucide-react-native/icons/x";

/** The small images. Each is a component that takes a size and a colour. */
export const glyphs = {
  // Devices
  ic_use_device: Watch,
  noun_smartwatch: Watch,
  ic_apple_health: Heart,
  ic_google_fit: Activity,
  ic_phone: Smartphone,

  // Metrics, cards and nutrition
  steps: Footprints,
  noun_running: Activity,
  noun_calories: Utensils,
  fire: Flame,
  ic_duration: Moon,
  heart_disease: HeartPulse,
  noun_breathing_rate: Wind,
  noun_blood_oxygen: Droplet,
  distance: Route,
  ic_heart: Heart,
  ic_calories: Flame,
  setup: SlidersHorizontal,
  scale: Weight,
  sleeping: Bed,
  stairs: ChartNoAxesColumnIncreasing,
  noun_spoon_fork: Utensils,
  noun_breakfast: Coffee,
  fork_knife: Utensils,

  // Meals
  qr_code_scanner: ScanLine,
  success: Check,
  camera: Camera,
  ic_gallery: Images,
  gallery: Images,
  checkbox: SquareCheck,
  uncheck: Square,
  certified_check: BadgeCheck,
  ic_edit: Pencil,
  info: Info,
  fatIcon: Droplet,
  carbsIcon: Wheat,
  proteinIcon: Drumstick,

  // Share targets
  download: Download,
  whatsapp: MessageCircle,
  instagram: Camera,
  facebook: ThumbsUp,
  snapchat: Ghost,
  copy_link: Link,

  // Controls
  black_backWard: ArrowLeft,
  forward: ChevronRight,
  rightArrow: ArrowRight,
  ic_upArrow: ChevronUp,
  ic_downArrow: ChevronDown,
  plus: Plus,
  simple_line_icons_plus: CirclePlus,
  cross: X,
  cross_icon: X,
  ic_search: Search,
  ic_setting: Settings,
};

/**
 * A table of its own, which `ImageAssets` does not spread, so these keys are reached only through
 * this export. Two of its icons also stand in `glyphs`: `backArrow` is the `ArrowLeft` of
 * `black_backWard`, and `rightArrow` has the same name and icon in both. The tables are not
 * linked, so changing an arrow in one leaves the other as it was. `Star` is used only here.
 */
export const NavigationIcons = { backArrow: ArrowLeft, rightArrow: ArrowRight, iconStar: Star };
