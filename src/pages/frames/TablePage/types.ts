import type {ReactNode} from 'react';
import type {IconProps} from '@/components/kit/basics/Icon';
import type {ListItem} from '@/components/kit/lists/SelectionList';
import type {Question} from '@/hooks/overlays/useConfirmModal';
import type {ImageAsset, LazyLedgerraIconName} from '@/styles';
import type {EmptyPageProps} from '../EmptyPage';
import type {PanelPageProps} from '../PanelPage';

export type TableRow = Pick<
    ListItem,
    'alternateText' | 'errors' | 'icons' | 'isDisabled' | 'isDisabledCheckbox' | 'isInteractive' | 'keyForList' | 'pendingAction'
> & {
    text: string;
    /** The key of a row that has been renamed, which keeps its tick. */
    previousKey?: string;
    /** One for each column, in their order. Where there is no room for columns they stand in the second line. */
    values?: readonly string[];
    /** What the row is beside the others, such as an admin. */
    badge?: string;
    /** The state of its switch. Without one the row has none. */
    isOn?: boolean;
    isSwitchDisabled?: boolean;
    /** The switch has a lock. A press goes to `onLocked`, which says why it stays. */
    isSwitchLocked?: boolean;
};

export type Column = {title: string; width?: number /** Its amounts end below each other. */; isAmount?: boolean};

/** The switch at the end of each row, which the menu of the ticked rows has too. */
export type TableSwitches<Row> = {
    /** What a screen reader calls the switch. */
    label: string;
    /** The entry of the menu that switches so many rows on or off. */
    getText: (isOn: boolean, count: number) => string;
    onChange: (keys: string[], isOn: boolean) => void;
    onLocked?: (row: Row) => void;
    /** Why the ticked rows can't be switched together. It is shown in place of the change, and the ticks stay. */
    findObstacle?: (keys: string[], isOn: boolean) => Question | undefined;
};

/** What can be done with the ticked rows. The ticks go with it, unless it gives `false`. */
export type BulkAction = {
    text: string;
    icon: ImageAsset | LazyLedgerraIconName;
    /** Asked before it happens. Give a function where it takes work to find out what to ask; when that gives nothing, nothing happens. */
    question?: Question | (() => Question | undefined);
    onSelect: () => unknown;
};

export type MoreAction = {text: string; icon: ImageAsset | LazyLedgerraIconName; isDisabled?: boolean; onSelect: () => void};

export type TablePageProps<Row extends TableRow> = Omit<PanelPageProps, 'children' | 'controls' | 'shouldUseHeadlineHeader'> & {
    /** What the entries are for, or where they come from. */
    text?: ReactNode;
    /** Settings of the table itself, above its rows. They are there without a row too. */
    settings?: ReactNode;
    /** Nothing while they load. */
    rows: readonly Row[] | undefined;
    /** What stands above the names where there is room for columns. */
    nameTitle?: string;
    columns?: readonly Column[];
    /** Gives the badges a column of their own, the last one. */
    badgeTitle?: string;
    switches?: TableSwitches<Row>;
    searchLabel: string;
    /** Before the first entry. It has the button that adds one. */
    empty: EmptyPageProps;
    add?: {text: string; icon?: IconProps['src']; route?: string; onPress?: () => void};
    /** The settings of the table, and what else there is to do with all of it. */
    more?: readonly MoreAction[];
    /** Further entries for the menu of the ticked rows, above those of the switches. */
    listBulkActions?: (selected: readonly Row[]) => readonly BulkAction[];
    onOpen?: (row: Row) => void;
    onCloseError?: (row: Row) => void;
};
