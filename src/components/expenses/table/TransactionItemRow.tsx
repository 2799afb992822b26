import {type ReactNode, useMemo} from 'react';
import {type StyleProp, View, type ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {getCreated, getDescription, getTagForDisplay} from '@/libs/model/TransactionUtils';
import {LedgerraIcons} from '@/styles';
import type {Report, SearchColumnType, TableColumnSizes, TransactionViolations} from '@/types';
import {ColumnCell} from './cells/ColumnCell';
import {getCategoryText, getMerchantName, getProblemText} from './cells/cellTexts';
import {CategoryCell, CommentsCell, MerchantOrDescriptionCell, ProblemLine, ReceiptCell, TagCell, TotalCell, TypeCell} from './cells/expenseCells';
import {DateCell} from './cells/plainCells';
import type {TransactionRowItem} from './cells/types';
import {ARROW_WIDTH, TABLE_LINE} from './columnStyles';
import {TableCell} from './TableCell';
import {TableCheckbox} from './TableCheckbox';
import {useRowStates} from './useRowLabel';

const COLUMN = CONST.SEARCH.TABLE_COLUMNS;
const PLAIN_COLUMNS = [COLUMN.RECEIPT, COLUMN.TYPE, COLUMN.DATE, COLUMN.MERCHANT, COLUMN.CATEGORY, COLUMN.TAG, COLUMN.TOTAL_AMOUNT];

export type TransactionItemRowProps = TableColumnSizes & {
    transactionItem: TransactionRowItem;
    /** The expense's own, when it doesn't bring it along. */
    report?: Report;
    /** The violations that the user may see. */
    violations?: TransactionViolations;
    /** Of the table. A card always shows the same. */
    columns?: readonly SearchColumnType[];
    /** A card in place of a line of the table. */
    shouldUseNarrowLayout: boolean;
    isSelected?: boolean;
    isDisabled?: boolean;
    isHover?: boolean;
    shouldShowCheckbox?: boolean;
    onCheckboxPress?: (transactionID: string) => void;
    /** Stands in the column of the action. Without it there is a button that opens the expense. */
    actionCell?: ReactNode;
    onButtonPress?: () => void;
    isActionLoading?: boolean;
    /** With it the row ends with an arrow. */
    onArrowRightPress?: () => void;
    shouldShowArrowRightOnNarrowLayout?: boolean;
    /** At the end of a card, such as a radio button. */
    rightElement?: ReactNode;
    shouldShowBottomBorder?: boolean;
    style?: StyleProp<ViewStyle>;
};

function Card({item, before, after}: {item: TransactionRowItem; before: ReactNode; after: ReactNode}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const merchant = useComputed(() => getMerchantName(item, translate), [item, translate]);
    const hasDetails = !!(getCategoryText(item) || getTagForDisplay(item) || item.reportAction?.childVisibleActionCount);
    const title = merchant || getDescription(item) || translate('iou.expense');
    return (
        <>
            <View style={TABLE_LINE}>
                {before}
                <ReceiptCell transactionItem={item} />
                <View style={styles.flex1}>
                    <MerchantOrDescriptionCell merchantOrDescription={title} isDescription={!merchant} shouldUseNarrowLayout />
                    <View style={[styles.flexRow, styles.gap1]}>
                        <DateCell date={getCreated(item)} isLargeScreenWidth={false} />
                        <Text style={styles.textLabelSupporting}>{CONST.DOT_SEPARATOR}</Text>
                        <TypeCell transactionItem={item} shouldUseNarrowLayout />
                    </View>
                </View>
                <TotalCell transactionItem={item} />
                {after}
            </View>
            {hasDetails && (
                <View style={[styles.flexRow, styles.gap3]}>
                    <CategoryCell transactionItem={item} shouldUseNarrowLayout />
                    <TagCell transactionItem={item} shouldUseNarrowLayout />
                    <CommentsCell transactionItem={item} />
                </View>
            )}
        </>
    );
}

/**
 * An expense in a list: a line of a table, or a card. It has no background and cannot be pressed; that is the caller's frame, which is
 * the one control for keyboards and screen readers (`useRowLabel`).
 */
export function TransactionItemRow({
    transactionItem,
    report,
    violations,
    columns = PLAIN_COLUMNS,
    shouldUseNarrowLayout,
    isSelected = false,
    isDisabled = false,
    isHover = false,
    shouldShowCheckbox = false,
    onCheckboxPress,
    actionCell,
    onButtonPress,
    isActionLoading,
    onArrowRightPress,
    shouldShowArrowRightOnNarrowLayout = false,
    rightElement,
    shouldShowBottomBorder = false,
    style,
    ...sizes
}: TransactionItemRowProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const item = useMemo(() => (report && transactionItem.report !== report ? {...transactionItem, report} : transactionItem), [transactionItem, report]);
    const problem = useComputed(() => getProblemText(item, violations, translate), [item, violations, translate]);
    const states = useRowStates(item);

    const checkbox = shouldShowCheckbox && (
        <TableCheckbox
            isPartOfRow
            isChecked={isSelected}
            disabled={isDisabled}
            onPress={() => onCheckboxPress?.(item.transactionID)}
            accessibilityLabel={translate('expenseTable.selectExpense')}
            testID="TransactionCheckbox"
        />
    );
    const arrow = !!onArrowRightPress && (!shouldUseNarrowLayout || shouldShowArrowRightOnNarrowLayout) && (
        <PressableWithoutFeedback
            isNested
            accessible={false}
            disabled={isDisabled}
            onPress={onArrowRightPress}
            style={!isHover && styles.opacitySemiTransparent}
        >
            <Icon src={LedgerraIcons.ArrowRight} width={ARROW_WIDTH} height={ARROW_WIDTH} />
        </PressableWithoutFeedback>
    );
    const renderAction = () =>
        actionCell ?? <Button small isNested text={translate('common.view')} isLoading={isActionLoading} isDisabled={isDisabled} onPress={onButtonPress} />;

    return (
        <View style={[styles.p3, styles.gap2, shouldShowBottomBorder && styles.borderBottom, style]}>
            {shouldUseNarrowLayout ? (
                <Card item={item} before={checkbox} after={rightElement ?? arrow} />
            ) : (
                <View style={TABLE_LINE}>
                    {checkbox}
                    {columns.map((column) => (
                        <TableCell key={column} column={column} sizes={sizes}>
                            {column === COLUMN.ACTION ? renderAction() : <ColumnCell column={column} item={item} />}
                        </TableCell>
                    ))}
                    {arrow}
                </View>
            )}
            {!!states && <Text style={styles.forScreenReaderOnly}>{states}</Text>}
            {!!problem && <ProblemLine text={problem} />}
        </View>
    );
}
