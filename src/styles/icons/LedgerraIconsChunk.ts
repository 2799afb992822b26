/*
 * Builds the full map of named icons and looks icons up in it by name. The map joins the start-up
 * set, the icons defined here and the empty-state illustrations, and `getLedgerraIcon` reads from
 * the joined result. Glyphs are wrapped by `lineIcon`, while initials tiles and logos come from
 * `ownIcons`. All glyph imports are static, so importing a value from this module pulls in the
 * whole set at once; one such import from start-up code would undo the loading on demand. Keys are
 * the app's own words, so a glyph can be swapped without touching the places that ask for it.
 */
import AppleGlyph from 'lucide-react-native/icons/apple';
import ArrowDownGlyph from 'lucide-react-native/icons/arrow-down';
import ArrowRightLeftGlyph from 'lucide-react-native/icons/arrow-right-left';
import ArrowUpGlyph from 'lucide-react-native/icons/arrow-up';
import BadgePercentGlyph from 'lucide-react-native/icons/badge-percent';
import BanknoteGlyph from 'lucide-react-native/icons/banknote';
import BedDoubleGlyph from 'lucide-react-native/icons/bed-double';
import BellGlyph from 'lucide-react-native/icons/bell';
import BinocularsGlyph from 'lucide-react-native/icons/binoculars';
import BirdGlyph from 'lucide-react-native/icons/bird';
import BookmarkGlyph from 'lucide-react-native/icons/bookmark';
import BriefcaseGlyph from 'lucide-react-native/icons/briefcase';
import BriefcaseBusinessGlyph from 'lucide-react-native/icons/briefcase-business';
import CalculatorGlyph from 'lucide-react-native/icons/calculator';
import CalendarGlyph from 'lucide-react-native/icons/calendar';
import CalendarDaysGlyph from 'lucide-react-native/icons/calendar-days';
import CameraGlyph from 'lucide-react-native/icons/camera';
import CarGlyph from 'lucide-react-native/icons/car';
import ChevronUpGlyph from 'lucide-react-native/icons/chevron-up';
import CircleAlertGlyph from 'lucide-react-native/icons/circle-alert';
import CircleCheckGlyph from 'lucide-react-native/icons/circle-check';
import CircleDollarSignGlyph from 'lucide-react-native/icons/circle-dollar-sign';
import CircleUserRoundGlyph from 'lucide-react-native/icons/circle-user-round';
import ClipboardGlyph from 'lucide-react-native/icons/clipboard';
import ClockGlyph from 'lucide-react-native/icons/clock';
import ClockFadingGlyph from 'lucide-react-native/icons/clock-fading';
import CloudUploadGlyph from 'lucide-react-native/icons/cloud-upload';
import CoinsGlyph from 'lucide-react-native/icons/coins';
import CreditCardGlyph from 'lucide-react-native/icons/credit-card';
import CreditCardXGlyph from 'lucide-react-native/icons/credit-card-x';
import DownloadGlyph from 'lucide-react-native/icons/download';
import FilePlusGlyph from 'lucide-react-native/icons/file-plus';
import FileTextGlyph from 'lucide-react-native/icons/file-text';
import FileXGlyph from 'lucide-react-native/icons/file-x';
import FilesGlyph from 'lucide-react-native/icons/files';
import FlagGlyph from 'lucide-react-native/icons/flag';
import FolderGlyph from 'lucide-react-native/icons/folder';
import FullscreenGlyph from 'lucide-react-native/icons/fullscreen';
import GlobeGlyph from 'lucide-react-native/icons/globe';
import HamburgerGlyph from 'lucide-react-native/icons/hamburger';
import HashGlyph from 'lucide-react-native/icons/hash';
import HeartGlyph from 'lucide-react-native/icons/heart';
import HistoryGlyph from 'lucide-react-native/icons/history';
import HourglassGlyph from 'lucide-react-native/icons/hourglass';
import HouseGlyph from 'lucide-react-native/icons/house';
import ImageGlyph from 'lucide-react-native/icons/image';
import InfoGlyph from 'lucide-react-native/icons/info';
import KeyGlyph from 'lucide-react-native/icons/key';
import KeyRoundGlyph from 'lucide-react-native/icons/key-round';
import KeyboardGlyph from 'lucide-react-native/icons/keyboard';
import LandmarkGlyph from 'lucide-react-native/icons/landmark';
import LightbulbGlyph from 'lucide-react-native/icons/lightbulb';
import ListGlyph from 'lucide-react-native/icons/list';
import ListTodoGlyph from 'lucide-react-native/icons/list-todo';
import LockGlyph from 'lucide-react-native/icons/lock';
import LockOpenGlyph from 'lucide-react-native/icons/lock-open';
import LogOutGlyph from 'lucide-react-native/icons/log-out';
import LuggageGlyph from 'lucide-react-native/icons/luggage';
import MailGlyph from 'lucide-react-native/icons/mail';
import MapPinGlyph from 'lucide-react-native/icons/map-pin';
import Maximize2Glyph from 'lucide-react-native/icons/maximize-2';
import MegaphoneGlyph from 'lucide-react-native/icons/megaphone';
import MenuGlyph from 'lucide-react-native/icons/menu';
import MessageCircleGlyph from 'lucide-react-native/icons/message-circle';
import MessageCircleMoreGlyph from 'lucide-react-native/icons/message-circle-more';
import MessageCirclePlusGlyph from 'lucide-react-native/icons/message-circle-plus';
import MessageCircleReplyGlyph from 'lucide-react-native/icons/message-circle-reply';
import MessagesSquareGlyph from 'lucide-react-native/icons/messages-square';
import MonitorGlyph from 'lucide-react-native/icons/monitor';
import MoonGlyph from 'lucide-react-native/icons/moon';
import PaperclipGlyph from 'lucide-react-native/icons/paperclip';
import PauseGlyph from 'lucide-react-native/icons/pause';
import PercentGlyph from 'lucide-react-native/icons/percent';
import PlaneGlyph from 'lucide-react-native/icons/plane';
import PlayGlyph from 'lucide-react-native/icons/play';
import PodcastGlyph from 'lucide-react-native/icons/podcast';
import PrinterGlyph from 'lucide-react-native/icons/printer';
import ReceiptGlyph from 'lucide-react-native/icons/receipt';
import ReceiptTextGlyph from 'lucide-react-native/icons/receipt-text';
import RefreshCwGlyph from 'lucide-react-native/icons/refresh-cw';
import RotateCcwGlyph from 'lucide-react-native/icons/rotate-ccw';
import RotateCwGlyph from 'lucide-react-native/icons/rotate-cw';
import RssGlyph from 'lucide-react-native/icons/rss';
import ScanEyeGlyph from 'lucide-react-native/icons/scan-eye';
import ScanLineGlyph from 'lucide-react-native/icons/scan-line';
import SendHorizontalGlyph from 'lucide-react-native/icons/send-horizontal';
import SettingsGlyph from 'lucide-react-native/icons/settings';
import ShapesGlyph from 'lucide-react-native/icons/shapes';
import SheetGlyph from 'lucide-react-native/icons/sheet';
import ShieldCheckGlyph from 'lucide-react-native/icons/shield-check';
import ShoppingCartGlyph from 'lucide-react-native/icons/shopping-cart';
import SlidersHorizontalGlyph from 'lucide-react-native/icons/sliders-horizontal';
import SmartphoneGlyph from 'lucide-react-native/icons/smartphone';
import SmileGlyph from 'lucide-react-native/icons/smile';
import SparklesGlyph from 'lucide-react-native/icons/sparkles';
import SplitGlyph from 'lucide-react-native/icons/split';
import SproutGlyph from 'lucide-react-native/icons/sprout';
import SquareArrowOutUpRightGlyph from 'lucide-react-native/icons/square-arrow-out-up-right';
import SquareLetterFGlyph from 'lucide-react-native/icons/square-letter-f';
import SquareLetterNGlyph from 'lucide-react-native/icons/square-letter-n';
import SquareLetterQGlyph from 'lucide-react-native/icons/square-letter-q';
import SquareLetterSGlyph from 'lucide-react-native/icons/square-letter-s';
import SquareLetterXGlyph from 'lucide-react-native/icons/square-letter-x';
import StarGlyph from 'lucide-react-native/icons/star';
import SunGlyph from 'lucide-react-native/icons/sun';
import TableGlyph from 'lucide-react-native/icons/table';
import TagGlyph from 'lucide-react-native/icons/tag';
import ThumbsDownGlyph from 'lucide-react-native/icons/thumbs-down';
import ThumbsUpGlyph from 'lucide-react-native/icons/thumbs-up';
import TimerGlyph from 'lucide-react-native/icons/timer';
import TrainFrontGlyph from 'lucide-react-native/icons/train-front';
import UploadGlyph from 'lucide-react-native/icons/upload';
import UserGlyph from 'lucide-react-native/icons/user';
import UserCheckGlyph from 'lucide-react-native/icons/user-check';
import UserLockGlyph from 'lucide-react-native/icons/user-lock';
import UserPlusGlyph from 'lucide-react-native/icons/user-plus';
import UserXGlyph from 'lucide-react-native/icons/user-x';
import UsersGlyph from 'lucide-react-native/icons/users';
import VaultGlyph from 'lucide-react-native/icons/vault';
import VideoOffGlyph from 'lucide-react-native/icons/video-off';
import VolleyballGlyph from 'lucide-react-native/icons/volleyball';
import Volume1Glyph from 'lucide-react-native/icons/volume-1';
import Volume2Glyph from 'lucide-react-native/icons/volume-2';
import VolumeOffGlyph from 'lucide-react-native/icons/volume-off';
import WalletGlyph from 'lucide-react-native/icons/wallet';
import WorkflowGlyph from 'lucide-react-native/icons/workflow';
import WrenchGlyph from 'lucide-react-native/icons/wrench';
import ZapGlyph from 'lucide-react-native/icons/zap';
import ZapOffGlyph from 'lucide-react-native/icons/zap-off';
import ZoomInGlyph from 'lucide-react-native/icons/zoom-in';
import {emptyStateIllustrations} from '../illustrations/emptyStates';
import {LedgerraIcons} from './LedgerraIcons';
import {lineIcon} from './lineIcon';
import {
    GoogleLogo,
    Instagram,
    IntacctSquare,
    LedgerraLogoNew,
    Linkedin,
    MicrosoftDynamicsSquare,
    NetSuiteSquare,
    OracleSquare,
    QBDSquare,
    QBOSquare,
    SapSquare,
    Uber,
    XeroSquare,
} from './ownIcons';
import type {VectorAsset} from './types';

/** The icons that are loaded on demand, in one piece. Import this module only through the loader. */
const lazyIcons = {
    Accounting: lineIcon(() => CalculatorGlyph),
    AppleLogo: lineIcon(() => AppleGlyph),
    ArrowDownLong: lineIcon(() => ArrowDownGlyph),
    ArrowUpLong: lineIcon(() => ArrowUpGlyph),
    Attachment: lineIcon(() => PaperclipGlyph),
    Bank: lineIcon(() => LandmarkGlyph),
    Bed: lineIcon(() => BedDoubleGlyph),
    Bell: lineIcon(() => BellGlyph),
    Binoculars: lineIcon(() => BinocularsGlyph),
    Bookmark: lineIcon(() => BookmarkGlyph),
    Briefcase: lineIcon(() => BriefcaseGlyph),
    Calendar: lineIcon(() => CalendarGlyph),
    CalendarSolid: lineIcon(() => CalendarDaysGlyph),
    Bolt: lineIcon(() => ZapGlyph),
    BoltSlash: lineIcon(() => ZapOffGlyph),
    Camera: lineIcon(() => CameraGlyph),
    Car: lineIcon(() => CarGlyph),
    CarWithKey: lineIcon(() => KeyRoundGlyph),
    Cart: lineIcon(() => ShoppingCartGlyph),
    Cash: lineIcon(() => BanknoteGlyph),
    ChatBubble: lineIcon(() => MessageCircleGlyph),
    ChatBubbleAdd: lineIcon(() => MessageCirclePlusGlyph),
    ChatBubbleReply: lineIcon(() => MessageCircleReplyGlyph),
    ChatBubbleUnread: lineIcon(() => MessageCircleMoreGlyph),
    ChatBubbles: lineIcon(() => MessagesSquareGlyph),
    CheckCircle: lineIcon(() => CircleCheckGlyph),
    CircularArrowBackwards: lineIcon(() => RotateCcwGlyph),
    Clipboard: lineIcon(() => ClipboardGlyph),
    Clock: lineIcon(() => ClockGlyph),
    Coins: lineIcon(() => CoinsGlyph),
    CreditCard: lineIcon(() => CreditCardGlyph),
    CreditCardExclamation: lineIcon(() => CreditCardXGlyph),
    CreditCardHourglass: lineIcon(() => ClockFadingGlyph),
    Document: lineIcon(() => FileTextGlyph),
    DocumentPlus: lineIcon(() => FilePlusGlyph),
    Download: lineIcon(() => DownloadGlyph),
    Emoji: lineIcon(() => SmileGlyph),
    Exclamation: lineIcon(() => CircleAlertGlyph),
    Exit: lineIcon(() => LogOutGlyph),
    Expand: lineIcon(() => Maximize2Glyph),
    Facebook: lineIcon(() => SquareLetterFGlyph),
    Feed: lineIcon(() => RssGlyph),
    Filters: lineIcon(() => SlidersHorizontalGlyph),
    Flag: lineIcon(() => FlagGlyph),
    Folder: lineIcon(() => FolderGlyph),
    Fullscreen: lineIcon(() => FullscreenGlyph),
    Gallery: lineIcon(() => ImageGlyph),
    Gear: lineIcon(() => SettingsGlyph),
    Globe: lineIcon(() => GlobeGlyph),
    GoogleLogo,
    Hamburger: lineIcon(() => HamburgerGlyph),
    Hashtag: lineIcon(() => HashGlyph),
    Heart: lineIcon(() => HeartGlyph),
    History: lineIcon(() => HistoryGlyph),
    Home: lineIcon(() => HouseGlyph),
    Hourglass: lineIcon(() => HourglassGlyph),
    Info: lineIcon(() => InfoGlyph),
    Instagram,
    IntacctSquare,
    InvoiceGeneric: lineIcon(() => ReceiptTextGlyph),
    Key: lineIcon(() => KeyGlyph),
    Keyboard: lineIcon(() => KeyboardGlyph),
    LedgerraLogoNew,
    Lightbulb: lineIcon(() => LightbulbGlyph),
    Linkedin,
    List: lineIcon(() => ListGlyph),
    Location: lineIcon(() => MapPinGlyph),
    Lock: lineIcon(() => LockGlyph),
    LockOpen: lineIcon(() => LockOpenGlyph),
    Luggage: lineIcon(() => LuggageGlyph),
    Mail: lineIcon(() => MailGlyph),
    MakeAdmin: lineIcon(() => ShieldCheckGlyph),
    Megaphone: lineIcon(() => MegaphoneGlyph),
    Menu: lineIcon(() => MenuGlyph),
    MoneyCircle: lineIcon(() => CircleDollarSignGlyph),
    Monitor: lineIcon(() => MonitorGlyph),
    Moon: lineIcon(() => MoonGlyph),
    Mute: lineIcon(() => VolumeOffGlyph),
    NetSuiteExport: lineIcon(() => SquareLetterNGlyph),
    NetSuiteSquare,
    NewWindow: lineIcon(() => SquareArrowOutUpRightGlyph),
    Pause: lineIcon(() => PauseGlyph),
    PeaceSign: lineIcon(() => ShapesGlyph),
    Percent: lineIcon(() => PercentGlyph),
    Phone: lineIcon(() => SmartphoneGlyph),
    Plane: lineIcon(() => PlaneGlyph),
    Plant: lineIcon(() => SproutGlyph),
    Play: lineIcon(() => PlayGlyph),
    Podcast: lineIcon(() => PodcastGlyph),
    Printer: lineIcon(() => PrinterGlyph),
    Profile: lineIcon(() => CircleUserRoundGlyph),
    QBDSquare,
    QBOExport: lineIcon(() => SquareLetterQGlyph),
    MicrosoftDynamicsSquare,
    OracleSquare,
    SapSquare,
    QBOSquare,
    Receipt: lineIcon(() => ReceiptGlyph),
    ReceiptPlus: lineIcon(() => FilePlusGlyph),
    ReceiptScan: lineIcon(() => ScanLineGlyph),
    ReceiptStack: lineIcon(() => FilesGlyph),
    ReceiptSlash: lineIcon(() => FileXGlyph),
    Refresh: lineIcon(() => RefreshCwGlyph),
    RemoveMembers: lineIcon(() => UserXGlyph),
    Rotate: lineIcon(() => RotateCwGlyph),
    SageIntacctExport: lineIcon(() => SquareLetterSGlyph),
    Send: lineIcon(() => SendHorizontalGlyph),
    SoccerBall: lineIcon(() => VolleyballGlyph),
    Sparkles: lineIcon(() => SparklesGlyph),
    Split: lineIcon(() => SplitGlyph),
    SpreadsheetComputer: lineIcon(() => SheetGlyph),
    Star: lineIcon(() => StarGlyph),
    Stopwatch: lineIcon(() => TimerGlyph),
    Suitcase: lineIcon(() => BriefcaseBusinessGlyph),
    Sun: lineIcon(() => SunGlyph),
    Sync: lineIcon(() => RefreshCwGlyph),
    Table: lineIcon(() => TableGlyph),
    Tag: lineIcon(() => TagGlyph),
    Task: lineIcon(() => ListTodoGlyph),
    Tax: lineIcon(() => BadgePercentGlyph),
    ThumbsDown: lineIcon(() => ThumbsDownGlyph),
    ThumbsUp: lineIcon(() => ThumbsUpGlyph),
    Train: lineIcon(() => TrainFrontGlyph),
    Transfer: lineIcon(() => ArrowRightLeftGlyph),
    TreasureChest: lineIcon(() => VaultGlyph),
    Twitter: lineIcon(() => BirdGlyph),
    Uber,
    UpArrow: lineIcon(() => ChevronUpGlyph),
    Upload: lineIcon(() => UploadGlyph),
    UploadAlt: lineIcon(() => CloudUploadGlyph),
    User: lineIcon(() => UserGlyph),
    UserCheck: lineIcon(() => UserCheckGlyph),
    UserEye: lineIcon(() => ScanEyeGlyph),
    UserLock: lineIcon(() => UserLockGlyph),
    UserPlus: lineIcon(() => UserPlusGlyph),
    Users: lineIcon(() => UsersGlyph),
    VideoSlash: lineIcon(() => VideoOffGlyph),
    VolumeHigh: lineIcon(() => Volume2Glyph),
    VolumeLow: lineIcon(() => Volume1Glyph),
    Wallet: lineIcon(() => WalletGlyph),
    Workflows: lineIcon(() => WorkflowGlyph),
    Wrench: lineIcon(() => WrenchGlyph),
    XeroExport: lineIcon(() => SquareLetterXGlyph),
    XeroSquare,
    Zoom: lineIcon(() => ZoomInGlyph),
} as const satisfies Record<string, VectorAsset>;

/**
 * The start-up icons are spread in as the same component objects, so `icons.Close` is
 * `LedgerraIcons.Close`, and switching from one to the other does not make React remount the icon.
 * On an equal key the later spread wins without a compile error: an illustration named `Bank`
 * would replace the landmark icon. The first two maps share no key, so check a new name against
 * all three. The merchant category icons are not merged in and have to be read from their own map.
 */
export const icons = {...LedgerraIcons, ...lazyIcons, ...emptyStateIllustrations};

/**
 * Covers the joined map, so start-up names such as `Close` are valid here too, not just those
 * loaded on demand. The union follows the keys: adding an entry widens it, and renaming one turns
 * typed uses of the old name into compile errors. As a type it can be brought in with `import
 * type`, which is erased on build and so does not load the icons.
 */
export type LazyLedgerraIconName = keyof typeof icons;

/** The icon of that name, or nothing. Names also come from data, so any text may be asked for. */
export function getLedgerraIcon(name: string): VectorAsset | undefined {
    // The own-key check has to come before the index, because a plain object also answers to
    // inherited names. For 'constructor' a bare `icons[name]` would return the built-in Object
    // function, which a caller would then try to draw as an icon; with the check it gives
    // undefined. Case counts: 'Bank' finds the landmark icon, 'bank' finds nothing. The cast holds
    // only because of the check, since the compiler does not narrow `name` from it. Callers have
    // to handle undefined themselves.
    return Object.hasOwn(icons, name) ? icons[name as LazyLedgerraIconName] : undefined;
}
