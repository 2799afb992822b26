import ArrowLeftGlyph from 'lucide-react-native/icons/arrow-left';
import ArrowLeftRightGlyph from 'lucide-react-native/icons/arrow-left-right';
import ArrowRightGlyph from 'lucide-react-native/icons/arrow-right';
import Building2Glyph from 'lucide-react-native/icons/building-2';
import CheckGlyph from 'lucide-react-native/icons/check';
import ChevronDownGlyph from 'lucide-react-native/icons/chevron-down';
import ChevronRightGlyph from 'lucide-react-native/icons/chevron-right';
import CircleQuestionMarkGlyph from 'lucide-react-native/icons/circle-question-mark';
import CircleSlashGlyph from 'lucide-react-native/icons/circle-slash';
import CloudOffGlyph from 'lucide-react-native/icons/cloud-off';
import CopyGlyph from 'lucide-react-native/icons/copy';
import DeleteGlyph from 'lucide-react-native/icons/delete';
import EllipsisVerticalGlyph from 'lucide-react-native/icons/ellipsis-vertical';
import EyeGlyph from 'lucide-react-native/icons/eye';
import EyeOffGlyph from 'lucide-react-native/icons/eye-off';
import GripVerticalGlyph from 'lucide-react-native/icons/grip-vertical';
import InboxGlyph from 'lucide-react-native/icons/inbox';
import LinkGlyph from 'lucide-react-native/icons/link';
import LocateFixedGlyph from 'lucide-react-native/icons/locate-fixed';
import MapGlyph from 'lucide-react-native/icons/map';
import Minimize2Glyph from 'lucide-react-native/icons/minimize-2';
import PencilGlyph from 'lucide-react-native/icons/pencil';
import PinGlyph from 'lucide-react-native/icons/pin';
import PlusGlyph from 'lucide-react-native/icons/plus';
import QrCodeGlyph from 'lucide-react-native/icons/qr-code';
import ReceiptTextGlyph from 'lucide-react-native/icons/receipt-text';
import SearchGlyph from 'lucide-react-native/icons/search';
import ShieldGlyph from 'lucide-react-native/icons/shield';
import Trash2Glyph from 'lucide-react-native/icons/trash-2';
import XGlyph from 'lucide-react-native/icons/x';
import {lineIcon} from './lineIcon';
import {Clear, DotIndicator, DotIndicatorUnfilled, FallbackAvatar, FallbackWorkspaceAvatar} from './ownIcons';
import type {VectorAsset} from './types';

/** Icons that nearly every screen shows. They are there from the start; every other icon is fetched when first wanted. */
export const LedgerraIcons = {
    ArrowCollapse: lineIcon(() => Minimize2Glyph),
    ArrowRight: lineIcon(() => ChevronRightGlyph),
    ArrowRightLong: lineIcon(() => ArrowRightGlyph),
    ArrowsLeftRight: lineIcon(() => ArrowLeftRightGlyph),
    BackArrow: lineIcon(() => ArrowLeftGlyph),
    Backspace: lineIcon(() => DeleteGlyph),
    Building: lineIcon(() => Building2Glyph),
    Checkmark: lineIcon(() => CheckGlyph),
    Clear,
    Close: lineIcon(() => XGlyph),
    ClosedSign: lineIcon(() => CircleSlashGlyph),
    Copy: lineIcon(() => CopyGlyph),
    Crosshair: lineIcon(() => LocateFixedGlyph),
    DotIndicator,
    DotIndicatorUnfilled,
    DownArrow: lineIcon(() => ChevronDownGlyph),
    DragHandles: lineIcon(() => GripVerticalGlyph),
    Eye: lineIcon(() => EyeGlyph),
    EyeDisabled: lineIcon(() => EyeOffGlyph),
    FallbackAvatar,
    FallbackWorkspaceAvatar,
    Inbox: lineIcon(() => InboxGlyph),
    LinkCopy: lineIcon(() => LinkGlyph),
    MagnifyingGlass: lineIcon(() => SearchGlyph),
    Map: lineIcon(() => MapGlyph),
    OfflineCloud: lineIcon(() => CloudOffGlyph),
    Pencil: lineIcon(() => PencilGlyph),
    Pin: lineIcon(() => PinGlyph),
    Plus: lineIcon(() => PlusGlyph),
    QrCode: lineIcon(() => QrCodeGlyph),
    QuestionMark: lineIcon(() => CircleQuestionMarkGlyph),
    ReceiptMultiple: lineIcon(() => ReceiptTextGlyph),
    Shield: lineIcon(() => ShieldGlyph),
    ThreeDots: lineIcon(() => EllipsisVerticalGlyph),
    Trashcan: lineIcon(() => Trash2Glyph),
} as const satisfies Record<string, VectorAsset>;
