import {useMemo, useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {PressableReceiptImage} from '@/components/expenses/receipt/PressableReceiptImage';
import {RadioButtonWithLabel} from '@/components/kit/buttons/RadioButtonWithLabel';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {chooseReceipt, navigateAfterReceipt} from '@/libs/actions/MergeTransaction';
import {getDisplayValue} from '@/libs/model/MergeTransactionUtils';
import type {Transaction} from '@/types';
import {ChorePage, ConfirmButton, PageIntro} from '../parts';
import {type MergeRoute, useMergePage} from './useMergeTransactions';

const RECEIPT_BOX = {height: 200};

type ReceiptsProps = {
    mergeTransactionID: string;
    transactions: readonly Transaction[];
    chosenID: string | undefined;
    onSelect: (transaction: Transaction) => void;
};

/** The button chooses a receipt, and a press on its picture shows it large. */
function TransactionMergeReceipts({mergeTransactionID, transactions, chosenID, onSelect}: ReceiptsProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const labels = useComputed(
        () => transactions.map((one) => (['merchant', 'amount'] as const).flatMap((field) => getDisplayValue(field, one, translate) || []).join(', ')),
        [transactions, translate],
    );
    return (
        <View role={CONST.ROLE.RADIOGROUP} accessibilityLabel={translate('transactionMerge.receiptPage.header')} style={[styles.ph5, styles.gap5]}>
            {transactions.map((transaction, index) => (
                <View key={transaction.transactionID} style={styles.gap2}>
                    <RadioButtonWithLabel label={labels[index]} isChecked={transaction.transactionID === chosenID} onPress={() => onSelect(transaction)} />
                    <View style={[RECEIPT_BOX, styles.border, styles.overflowHidden]}>
                        <PressableReceiptImage transaction={transaction} readonly mergeTransactionID={mergeTransactionID} />
                    </View>
                </View>
            ))}
        </View>
    );
}

/** Both expenses have a receipt, and one of them stays. */
export function ReceiptReviewPage({route}: MergeRoute) {
    const styles = useThemeStyles();
    const {translate, localeCompare} = useLocalize();
    const {mergeID, mergeTransaction, target, source, reports, isOnSearch, frame} = useMergePage(route);
    const [hasError, setHasError] = useState(false);
    const transactions = useMemo(() => [target, source].flatMap((one) => one ?? []), [target, source]);
    const chosen = transactions.find(({transactionID}) => transactionID === mergeTransaction?.selectedTransactionByField?.receipt);

    const goOn = () => {
        setHasError(!chosen);
        if (chosen && target && source) {
            navigateAfterReceipt(mergeID, [target, source], localeCompare, reports, isOnSearch);
        }
    };

    return (
        <ChorePage {...frame} testID="ReceiptReviewPage" title={translate('transactionMerge.receiptPage.header')}>
            <ScrollView>
                <PageIntro>{translate('transactionMerge.receiptPage.intro')}</PageIntro>
                <TransactionMergeReceipts
                    mergeTransactionID={mergeID}
                    transactions={transactions}
                    chosenID={chosen?.transactionID}
                    onSelect={(transaction) => chooseReceipt(mergeID, transaction)}
                />
            </ScrollView>
            <FixedFooter style={styles.pt3}>
                <ConfirmButton
                    text={translate('common.continue')}
                    error={hasError && !chosen ? translate('transactionMerge.receiptPage.chooseOne') : undefined}
                    onPress={goOn}
                />
            </FixedFooter>
        </ChorePage>
    );
}
