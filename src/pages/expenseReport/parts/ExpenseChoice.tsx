import {CONST} from '@/CONST';
import {TransactionItemRow, useRowLabel} from '@/components/expenses/table';
import {SelectCircle} from '@/components/kit/buttons/SelectCircle';
import {BaseListItem, type ListItem, type ListItemProps} from '@/components/kit/lists/SelectionList';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {getAmount, getCreated, getCurrency, getDescription, getMerchant} from '@/libs/model/TransactionUtils';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import type {Transaction} from '@/types';

export type ExpenseChoiceItem = ListItem & {transaction: Transaction; searchTexts: string[]};

const ROW = {marginHorizontal: 0, paddingHorizontal: 0, paddingVertical: 0};

/** An amount is found as it is shown and as a plain number. */
export function getSearchTexts(transaction: Transaction): string[] {
    const merchant = getMerchant(transaction);
    const amount = getAmount(transaction);
    return [
        merchant === CONST.TRANSACTION.PARTIAL_TRANSACTION_MERCHANT ? '' : merchant,
        getDescription(transaction).trim(),
        convertToDisplayString(amount, getCurrency(transaction)),
        String(amount / 100),
    ].filter(Boolean);
}

/** The newest first. */
export function toExpenseChoices(transactions: readonly Transaction[]): ExpenseChoiceItem[] {
    return [...transactions]
        .sort((first, second) => getCreated(second).localeCompare(getCreated(first)))
        .map((transaction) => ({
            keyForList: transaction.transactionID,
            pendingAction: transaction.pendingAction,
            transaction,
            searchTexts: getSearchTexts(transaction),
        }));
}

/** An expense as a row of a selection list: with a box where several can be chosen, else with a circle. */
export function ExpenseChoice(props: ListItemProps<ExpenseChoiceItem>) {
    const styles = useThemeStyles();
    const {item, canSelectMultiple, isDisabled, onSelectRow} = props;
    const label = useRowLabel(item.transaction);
    return (
        <BaseListItem
            {...props}
            accessibilityLabel={label}
            containerStyle={[styles.highlightBG, styles.borderRadiusComponentNormal, styles.mh5, styles.mb2]}
            wrapperStyle={ROW}
            testID="ExpenseChoice"
        >
            <TransactionItemRow
                transactionItem={item.transaction}
                shouldUseNarrowLayout
                shouldShowCheckbox={canSelectMultiple}
                isSelected={item.isSelected}
                isDisabled={isDisabled}
                onCheckboxPress={() => onSelectRow(item)}
                rightElement={canSelectMultiple ? undefined : <SelectCircle isChecked={item.isSelected} />}
                style={styles.flex1}
            />
        </BaseListItem>
    );
}
