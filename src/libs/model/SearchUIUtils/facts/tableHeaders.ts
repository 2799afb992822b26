import {CONST} from '@/CONST';
import {isKeyOf} from '@/common/isKeyOf';
import type {PlainTranslationKey} from '@/languages';
import type {ChosenColumn, SearchColumnType} from '@/types';
import {getCustomColumnDefault, getCustomColumns, getSearchColumnTranslationKey, type TitledColumn} from './columns';

const {TABLE_COLUMNS: COLUMN, DATA_TYPES, GROUP_BY} = CONST.SEARCH;

export type SearchColumnConfig<Asset = never> = {
    columnName: SearchColumnType;
    translationKey?: PlainTranslationKey;
    /** In place of a text, above avatars. */
    icon?: Asset;
    /** True when left out. */
    isColumnSortable?: boolean;
};

type HeaderIcons<Asset> = Readonly<Partial<Record<'Profile' | 'CreditCard' | 'Bank', Asset>>>;

/** Columns that have a title only above the table. Every column that can be chosen has one here or there. */
const OWN_TITLES: Readonly<Record<Exclude<ChosenColumn | (typeof TASK_COLUMNS)[number], TitledColumn | typeof COLUMN.AVATAR>, PlainTranslationKey>> = {
    [COLUMN.TYPE]: 'common.type',
    [COLUMN.WITHDRAWAL_ID]: 'common.withdrawalID',
    [COLUMN.IN]: 'common.sharedIn',
    [COLUMN.ASSIGNEE]: 'common.assignee',
};
const UNSORTABLE: readonly SearchColumnType[] = [COLUMN.RECEIPT, COLUMN.TYPE, COLUMN.AVATAR, COLUMN.COMMENTS, COLUMN.IN, COLUMN.EXPORTED_TO, COLUMN.ACTION];
const TASK_COLUMNS = [COLUMN.DATE, COLUMN.TITLE, COLUMN.DESCRIPTION, COLUMN.FROM, COLUMN.IN, COLUMN.ASSIGNEE, COLUMN.EXPORTED_TO, COLUMN.ACTION] as const;
const GROUP_ICONS: Readonly<Record<string, keyof HeaderIcons<unknown>>> = {
    [GROUP_BY.FROM]: 'Profile',
    [GROUP_BY.CARD]: 'CreditCard',
    [GROUP_BY.WITHDRAWAL_ID]: 'Bank',
};

export function buildColumnHeaders<Asset = never>(columns: readonly SearchColumnType[], avatarIcon?: Asset): SearchColumnConfig<Asset>[] {
    return columns.map((columnName) => ({
        columnName,
        ...(columnName === COLUMN.AVATAR
            ? {icon: avatarIcon}
            : {translationKey: isKeyOf(OWN_TITLES, columnName) ? OWN_TITLES[columnName] : getSearchColumnTranslationKey(columnName)}),
        ...(UNSORTABLE.includes(columnName) && {isColumnSortable: false}),
    }));
}

/** Inside a group the amounts stand under the group's total, and are called like it. */
export function getExpenseHeaders(groupBy?: string): SearchColumnConfig[] {
    return buildColumnHeaders(getCustomColumns(DATA_TYPES.EXPENSE)).map((header) =>
        groupBy && header.columnName === COLUMN.TOTAL_AMOUNT ? {...header, translationKey: 'common.total'} : header,
    );
}

export function getExpenseReportHeaders<Asset>(profileIcon: Asset | undefined): SearchColumnConfig<Asset>[] {
    return buildColumnHeaders(getCustomColumns(DATA_TYPES.EXPENSE_REPORT), profileIcon);
}

export function getTransactionGroupHeaders<Asset>(groupBy: string, icons: HeaderIcons<Asset>): SearchColumnConfig<Asset>[] {
    const iconName = GROUP_ICONS[groupBy];
    return iconName ? buildColumnHeaders(getCustomColumnDefault(groupBy), icons[iconName]) : [];
}

/** Nothing for results that have no table, such as messages. */
export function getSearchColumns<Asset>(
    type: string | undefined,
    icons: HeaderIcons<Asset>,
    groupBy?: string,
    isExpenseReportView = false,
): SearchColumnConfig<Asset>[] | undefined {
    switch (type) {
        case DATA_TYPES.EXPENSE:
        case DATA_TYPES.INVOICE:
        case DATA_TYPES.TRIP:
            return groupBy && !isExpenseReportView ? getTransactionGroupHeaders(groupBy, icons) : getExpenseHeaders(groupBy);
        case DATA_TYPES.TASK:
            return buildColumnHeaders(TASK_COLUMNS);
        case DATA_TYPES.EXPENSE_REPORT:
            return getExpenseReportHeaders(icons.Profile);
        default:
            return undefined;
    }
}
