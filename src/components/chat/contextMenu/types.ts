import type {ReactNode} from 'react';
import type {GestureResponderEvent} from 'react-native';
import type {PlainTranslationKey} from '@/languages';
import type {ContextMenuAnchor, ShowContextMenuOptions} from '@/libs/ui/ReportActionContextMenu';
import type {ImageAsset, LazyLedgerraIconName} from '@/styles';
import type {ReportAction} from '@/types';

/** What a menu is opened for. */
export type MenuTarget = {
    type: ShowContextMenuOptions['type'];
    /** The link or the address. */
    selection?: string;
    reportID?: string;
    originalReportID?: string;
    reportActionID?: string;
    isThreadReportParentAction?: boolean;
    /** The pressed element is a picture. */
    isOnImage?: boolean;
};

/** The target with what the store says of it at this moment. Entries decide by it whether they are offered. */
export type MenuSubject = MenuTarget & {
    reportAction?: ReportAction;
    /** The expense that the message stands for: its own, or the only one of the report that it previews. */
    moneyRequestAction?: ReportAction;
    /** Defined while the message is being edited. */
    draftMessage?: string;
    isArchivedRoom: boolean;
    isHoravelReport: boolean;
    isHarvestReport: boolean;
    isPinnedChat: boolean;
    isUnreadChat: boolean;
};

export type PressPayload = MenuSubject & {
    event?: GestureResponderEvent;
    /** The entry's own button. */
    anchor?: ContextMenuAnchor;
    openOverflowMenu?: (anchor: ContextMenuAnchor) => void;
    setIsEmojiPickerActive?: (isActive: boolean) => void;
};

type EntryBase = {
    name: string;
    /** Where it stands: by default in the full menu only. */
    place?: 'bar' | 'both';
    shouldShow: (subject: MenuSubject) => boolean;
};

export type RowEntry = EntryBase & {
    textTranslateKey: PlainTranslationKey | 'reportActionContextMenu.editAction' | 'reportActionContextMenu.deleteAction';
    icon: ImageAsset | LazyLedgerraIconName;
    /** Shown for a moment after a press. */
    successIcon?: ImageAsset;
    successTextTranslateKey?: PlainTranslationKey;
    /** A visitor without an account may use it. */
    isAnonymousAction?: boolean;
    getDescription?: (selection: string) => string;
    /** `closePopover` is true in the full menu and false in the bar. */
    onPress: (closePopover: boolean, payload: PressPayload) => void;
};

export type ContentEntry = EntryBase & {renderContent: (closePopover: boolean, payload: PressPayload) => ReactNode};

export type MenuEntry = RowEntry | ContentEntry;
