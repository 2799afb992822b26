/*
 * Draws the context menu of a message, a chat or a link in one of two shapes: a scrolling menu
 * with keyboard focus, or a small bar. The target is turned into a subject and the names of the
 * entries that apply to it, and the subject is merged with the caller's handlers into one payload.
 * Rows receive that payload through EntryButton, and entries that draw themselves receive it
 * through renderContent. While the menu is leaving, the last subject and names stay in use, so its
 * content holds still until it has gone.
 */
import {useRef, useState} from 'react';
import {type PressableInstance, View} from 'react-native';
import {CONST} from '@/CONST';
import {getRowText, getSender} from '@/components/chat/rows/rowTexts';
import {Text} from '@/components/kit/basics/Text';
import {ContextMenuItem} from '@/components/kit/menus/ContextMenuItem';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useArrowKeyFocusManager} from '@/hooks/input/useArrowKeyFocusManager';
import {useTypeAhead} from '@/hooks/input/useTypeAhead';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {callFunctionIfActionIsAllowed} from '@/libs/actions/Session';
import {translateLocal} from '@/libs/text/Localize';
import type {ReportAction} from '@/types';
import {MessageToolbar} from './MessageToolbar';
import {getMenuSubject} from './menuSubject';
import {listOfferedEntries, ReportActionMenuEntries} from './ReportActionMenuEntries';
import type {MenuEntry, MenuTarget, PressPayload, RowEntry} from './types';

/**
 * Entries come in two kinds: one with onPress becomes a button, any other draws itself through
 * renderContent.
 */
const isRow = (entry: MenuEntry): entry is RowEntry => 'onPress' in entry;

/**
 * Icons given by name are loaded lazily, so their names are gathered once here. An icon given as
 * an object yields an empty array, which flatMap drops; EntryButton passes such an icon on as it
 * is.
 */
const ICONS = ReportActionMenuEntries.filter(isRow).flatMap(({icon}) => (typeof icon === 'string' ? icon : []));

/**
 * Editing and deleting hand the action to the translation, so their wording can depend on what is
 * edited or deleted. The other keys take no parameters.
 */
function getEntryText({textTranslateKey: key}: RowEntry, action: ReportAction | undefined): string {
    return key === 'reportActionContextMenu.editAction' || key === 'reportActionContextMenu.deleteAction' ? translateLocal(key, {action}) : translateLocal(key);
}

type EntryButtonProps = {entry: RowEntry; payload: PressPayload; isMini?: boolean; isFocused?: boolean; onFocus?: () => void; onBlur?: () => void};

function EntryButton({entry, payload, isMini = false, ...focus}: EntryButtonProps) {
    const {translate} = useLocalize();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const button = useRef<PressableInstance>(null);
    // The first argument of onPress is closePopover: true from the full menu, false from the bar.
    // The button is read from its ref at the moment of the press, when it is mounted, and travels
    // in the payload as the anchor.
    const {icon, successIcon, successTextTranslateKey, isAnonymousAction, getDescription, onPress} = entry;
    return (
        <ContextMenuItem
            {...focus}
            buttonRef={button}
            isMini={isMini}
            icon={typeof icon === 'string' ? icons[icon] : icon}
            text={getEntryText(entry, payload.moneyRequestAction ?? payload.reportAction)}
            description={getDescription?.(payload.selection ?? '')}
            successIcon={successIcon}
            successText={successTextTranslateKey && translate(successTextTranslateKey)}
            isAnonymousAction={isAnonymousAction}
            sentryLabel={`ContextMenu-${entry.name}`}
            onPress={() => callFunctionIfActionIsAllowed(onPress, isAnonymousAction)(!isMini, {...payload, anchor: button.current})}
        />
    );
}

/** The sheet of a phone may cover the message that was pressed, so it repeats its first lines. */
function Quote({action, reportID}: {action: ReportAction; reportID: string | undefined}) {
    const styles = useThemeStyles();
    const {name, text} = useComputed(() => ({name: getSender(action, reportID).name, text: getRowText(action, reportID)}), [action, reportID]);
    return (
        <View style={styles.contextMenuQuote}>
            <Text style={styles.textMicroBold} numberOfLines={1}>
                {name}
            </Text>
            <Text numberOfLines={2}>{text}</Text>
        </View>
    );
}

function FullMenu({entries, payload}: {entries: readonly MenuEntry[]; payload: PressPayload}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isSmallScreenWidth} = useResponsiveLayout();
    // Arrow keys and type-ahead count rows alone, so entries that draw themselves are left out.
    // With 8 rows the indexes run from 0 to 7, and -1 means that no row has the focus.
    const rows = entries.filter(isRow);
    const {focusedIndex, setFocusedIndex} = useArrowKeyFocusManager({maxIndex: rows.length - 1});
    useTypeAhead({
        // These names must match the labels that EntryButton shows and keep the order of the rows,
        // because the index of a match becomes the focused index.
        getNames: () => rows.map((entry) => getEntryText(entry, payload.moneyRequestAction ?? payload.reportAction)),
        focusedIndex,
        isActive: true,
        onMatch: setFocusedIndex,
    });

    // A row that loses the focus resets the index only if the index still points at it. When an
    // arrow key has already moved it from 2 to 3, the blur of row 2 must not set it back to -1.
    return (
        <ScrollView
            style={[styles.flexShrink1, !isSmallScreenWidth && styles.contextMenu]}
            contentContainerStyle={styles.popoverMenuPadding}
            keyboardShouldPersistTaps="handled"
        >
            {isSmallScreenWidth && !!payload.reportAction && <Quote action={payload.reportAction} reportID={payload.originalReportID} />}
            {entries.map((entry) => !isRow(entry) && entry.renderContent(true, payload))}
            <View role={CONST.ROLE.MENU} aria-label={translate('reportActionContextMenu.menu')}>
                {rows.map((entry, index) => (
                    <EntryButton
                        key={entry.name}
                        entry={entry}
                        payload={payload}
                        isFocused={focusedIndex === index}
                        onFocus={() => setFocusedIndex(index)}
                        onBlur={() => focusedIndex === index && setFocusedIndex(-1)}
                    />
                ))}
            </View>
        </ScrollView>
    );
}

export type ReportActionContextMenuListProps = Pick<PressPayload, 'openOverflowMenu' | 'setIsEmojiPickerActive'> & {
    target: MenuTarget;
    /** The bar that a message shows under the pointer. */
    isMini?: boolean;
    /** Entries that are not offered. */
    disabledOptions?: readonly object[];
    /** The menu is on its way out, and keeps the entries that it had. */
    isLeaving?: boolean;
};

/** The entries that apply to a message, a chat or a link: as the full menu, or as the bar. */
export function ReportActionContextMenuList({target, isMini = false, disabledOptions, isLeaving = false, ...handlers}: ReportActionContextMenuListProps) {
    // Subject and names are computed together, so the entries on offer always fit the payload that
    // they receive.
    const current = useComputed(() => {
        const subject = getMenuSubject(target);
        return {subject, names: listOfferedEntries(subject, isMini)};
    }, [target, isMini]);
    const [shown, setShown] = useState(current);
    // Setting state during render makes React render again at once with the new value. It settles
    // because shown then equals current, which needs useComputed to return the same object while
    // nothing has changed. Without the isLeaving check, pinning a chat could swap pin for unpin in
    // a menu that is closing.
    if (!isLeaving && shown !== current) {
        setShown(current);
    }

    // Filtering the full list keeps its order. Disabled options are compared by identity, so a
    // caller must pass the very objects from ReportActionMenuEntries, not copies.
    const entries = ReportActionMenuEntries.filter((entry) => shown.names.includes(entry.name) && !disabledOptions?.includes(entry));
    const payload = {...shown.subject, ...handlers};
    if (!isMini) {
        return <FullMenu entries={entries} payload={payload} />;
    }
    return (
        entries.length > 0 && (
            <MessageToolbar>
                {entries.map((entry) =>
                    isRow(entry) ? <EntryButton key={entry.name} entry={entry} payload={payload} isMini /> : entry.renderContent(false, payload),
                )}
            </MessageToolbar>
        )
    );
}
