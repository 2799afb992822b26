/*
 * Draws the line of a group, either as cells in a table or as a compact card on narrower screens.
 * Both layouts take their texts from describeGroup, keyed by column, and share the same badge,
 * total and arrow. The table looks texts up by column, while the card relies on their order: the
 * first becomes the title and the others follow the count of expenses. Whether the group is open
 * is decided by the caller; here it only changes the arrow.
 */
import type {ReactNode} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {ExpensesDataCell, TABLE_LINE, TextCell} from '@/components/expenses/table';
import {Avatar} from '@/components/kit/avatars/Avatar';
import {Badge} from '@/components/kit/basics/Badge';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {PressableWithFeedback} from '@/components/kit/wrappers/Pressable';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {getSettlementStatusBadgeProps} from '@/libs/model/SearchUIUtils';
import {formatDay} from '@/libs/text/DateUtils';
import type {SearchColumnType, TransactionGroupListItemType, TransactionReportGroupListItemType} from '@/types';
import {TableLine, TotalCell} from '../cells';
import {formatBankName} from './bankNames';

const {GROUP_BY, TABLE_COLUMNS: COLUMN} = CONST.SEARCH;
/**
 * The negative margin lets the target overlap its surroundings: 44 less 14 on each side leaves 16
 * in the layout, while 44 can still be pressed.
 */
const ARROW_TARGET = {width: 44, height: 44, margin: -14};

/** The expenses of one member, one card or one withdrawal. */
export type GroupRow = Exclude<TransactionGroupListItemType, TransactionReportGroupListItemType>;

/** The texts of a group by their columns. The first names it. */
export function describeGroup(item: GroupRow): Partial<Record<SearchColumnType, string>> {
    // The order of the keys matters, as the card takes the first value for its title. What is
    // neither a member nor a card falls to the default, which reads the fields of a withdrawal.
    switch (item.groupedBy) {
        case GROUP_BY.FROM:
            return {[COLUMN.GROUP_FROM]: item.formattedFrom};
        case GROUP_BY.CARD:
            return {[COLUMN.GROUP_CARD]: item.formattedCardName, [COLUMN.GROUP_FEED]: item.formattedFeedName};
        default:
            // Of the account number only the last four characters are shown: 12345678 becomes
            // 5678. A shorter one stays whole.
            return {
                [COLUMN.GROUP_BANK_ACCOUNT]: `${formatBankName(item.bankName)} ${CONST.DOT_SEPARATOR} ${item.accountNumber.slice(-4)}`,
                [COLUMN.GROUP_WITHDRAWN]: formatDay(item.debitPosted),
                [COLUMN.GROUP_WITHDRAWAL_ID]: item.formattedWithdrawalID,
            };
    }
}

function ExpandCollapseArrowButton({isExpanded, isTabStop, onPress}: {isExpanded: boolean; isTabStop: boolean; onPress: () => void}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The label says what a press will do, so an open group reads as "collapse", while
    // aria-expanded tells the present state. With a tabIndex of -1 the arrow can still be pressed
    // but is skipped by the Tab key.
    return (
        <PressableWithFeedback
            isNested
            role={CONST.ROLE.BUTTON}
            accessibilityLabel={translate(isExpanded ? CONST.ACCESSIBILITY_LABELS.COLLAPSE : CONST.ACCESSIBILITY_LABELS.EXPAND)}
            aria-expanded={isExpanded}
            tabIndex={isTabStop ? 0 : -1}
            onPress={onPress}
            style={({hovered}) => [ARROW_TARGET, styles.alignItemsCenter, styles.justifyContentCenter, !hovered && styles.opacitySemiTransparent]}
        >
            <Icon src={isExpanded ? 'UpArrow' : 'DownArrow'} small />
        </PressableWithFeedback>
    );
}

function GroupAvatar({item}: {item: GroupRow}) {
    const styles = useThemeStyles();
    // A withdrawal belongs to no single person, so it gets a bank. Returning here also narrows the
    // type, which makes the avatar fields below available.
    if (item.groupedBy === GROUP_BY.WITHDRAWAL_ID) {
        return <Icon src="Bank" additionalStyles={styles.alignSelfCenter} />;
    }
    return <Avatar source={item.avatar} avatarID={item.accountID} name={item.displayName} type={CONST.ICON_TYPE_AVATAR} />;
}

type GroupHeaderProps = {
    item: GroupRow;
    columns: readonly SearchColumnType[];
    checkbox: ReactNode;
    isExpanded: boolean;
    isTabStop: boolean;
    onDownArrowClick: () => void;
};

/** The line of a member, a card or a withdrawal. */
export function GroupHeader({item, columns, checkbox, isExpanded, isTabStop, onDownArrowClick}: GroupHeaderProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isLargeScreenWidth} = useResponsiveLayout();
    const texts = useComputed(() => describeGroup(item), [item]);
    // Only withdrawals have a settlement status. For the others this is null, and so is the badge,
    // which then draws nothing.
    const status = item.groupedBy === GROUP_BY.WITHDRAWAL_ID ? getSettlementStatusBadgeProps(item, translate, styles) : null;
    const badge = status && <Badge {...status} />;
    const arrow = <ExpandCollapseArrowButton isExpanded={isExpanded} isTabStop={isTabStop} onPress={onDownArrowClick} />;
    const total = <TotalCell total={item.total} currency={item.currency} transactions={item.transactions} />;

    if (isLargeScreenWidth) {
        // Holds just the columns that need more than plain text. The rest fall through to the
        // texts below, so a new text column needs an entry in describeGroup alone.
        const cells: Partial<Record<SearchColumnType, ReactNode>> = {
            [COLUMN.AVATAR]: <GroupAvatar item={item} />,
            [COLUMN.GROUP_WITHDRAWN]: (
                <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap2]}>
                    <TextCell text={texts[COLUMN.GROUP_WITHDRAWN]} />
                    {badge}
                </View>
            ),
            [COLUMN.GROUP_EXPENSES]: <ExpensesDataCell count={item.count} />,
            [COLUMN.GROUP_TOTAL]: total,
        };
        return <TableLine columns={columns} before={checkbox} renderCell={(column) => cells[column] ?? <TextCell text={texts[column]} />} after={arrow} />;
    }
    // For a card, the title is its name and the feed goes to the details; for a withdrawal, the
    // bank account leads and the day and ID follow. A member has no details. Empty ones are
    // filtered out, so that no separator is left standing alone.
    const [title, ...details] = Object.values(texts);
    return (
        <View style={[TABLE_LINE, styles.p3]}>
            {checkbox}
            <GroupAvatar item={item} />
            <View style={[styles.flex1, styles.alignItemsStart]}>
                <TextCell text={title} isLargeScreenWidth={false} />
                <Text style={styles.textLabelSupporting}>
                    {[translate('searchPage.expenseCount', {count: item.count}), ...details].filter(Boolean).join(` ${CONST.DOT_SEPARATOR} `)}
                </Text>
                {badge}
            </View>
            {total}
            {arrow}
        </View>
    );
}
