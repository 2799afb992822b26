import {useEffect, useState} from 'react';
import {SelectionList} from '@/components/kit/lists/SelectionList';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import {useComputed} from '@/hooks/store/useComputed';
import {useNetwork} from '@/hooks/store/useNetwork';
import {getTransactionsForMerging, setupMergeTransactionData, setupMergeTransactionDataAndNavigate} from '@/libs/actions/MergeTransaction';
import {getDisplayValue} from '@/libs/model/MergeTransactionUtils';
import {getPolicy} from '@/libs/records/policies';
import type {MergeTransaction, Transaction} from '@/types';
import {
    ChorePage,
    ConfirmButton,
    type ExpenseChoiceItem,
    ExpenseChoice as MergeTransactionItem,
    NothingToChoose,
    PageIntro,
    toExpenseChoices,
    useListSearch,
} from '../parts';
import {MergeExpensesSkeleton} from './MergeExpensesSkeleton';
import {type MergeRoute, useMergedExpense, useMergePage} from './useMergeTransactions';

type ContentProps = {transactionID: string; mergeTransaction: MergeTransaction; isOnSearch: boolean};

function MergeTransactionsListContent({transactionID, mergeTransaction, isOnSearch}: ContentProps) {
    const {translate, localeCompare} = useLocalize();
    const {isOffline} = useNetwork();
    const {eligibleTransactions, targetTransactionID, sourceTransactionID} = mergeTransaction;
    // Not the merge's target: that is the other expense when a card has paid for it.
    const [transaction, report] = useMergedExpense(mergeTransaction, transactionID);
    const [chosenID, setChosenID] = useState<string>();
    const [chosen, chosenReport] = useMergedExpense(mergeTransaction, chosenID);
    const [hasError, setHasError] = useState(false);
    const choices = useComputed(() => toExpenseChoices(eligibleTransactions ?? []), [eligibleTransactions]);
    const {rows, textInputOptions} = useListSearch(choices, ({searchTexts}) => searchTexts);

    const findCandidates = useStableCallback((isWithoutServer: boolean) => {
        if (transaction) {
            getTransactionsForMerging({isOffline: isWithoutServer, targetTransaction: transaction, policy: getPolicy(report?.policyID), report});
        }
    });
    const isKnown = !!transaction;
    useEffect(() => {
        if (isKnown) {
            findCandidates(isOffline);
        }
    }, [findCandidates, isKnown, isOffline]);

    const goOn = () => {
        if (!transaction || !chosen) {
            setHasError(true);
            return;
        }
        // What was taken from an expense that was chosen earlier must not end up in this merge.
        if (chosenID !== targetTransactionID && chosenID !== sourceTransactionID) {
            setupMergeTransactionData(transactionID, {targetTransactionID: transactionID, eligibleTransactions});
        }
        const reports = [report, chosenReport].flatMap((one) => one ?? []);
        setupMergeTransactionDataAndNavigate(transactionID, [transaction, chosen], localeCompare, reports, true, isOnSearch);
    };

    if (!eligibleTransactions && transaction) {
        return <MergeExpensesSkeleton />;
    }
    if (!transaction || choices.length === 0) {
        return (
            <NothingToChoose
                title={translate('transactionMerge.listPage.emptyTitle')}
                subtitle={translate(isOffline ? 'reportChores.moreWhenOnline' : 'transactionMerge.listPage.emptySubtitle')}
            />
        );
    }
    return (
        <>
            <Intro transaction={transaction} />
            <SelectionList
                data={rows.map((row): ExpenseChoiceItem => ({...row, isSelected: row.keyForList === chosenID}))}
                ListItem={MergeTransactionItem}
                onSelectRow={({keyForList}) => {
                    setChosenID(keyForList);
                    setHasError(false);
                }}
                textInputOptions={textInputOptions}
                footerContent={
                    <ConfirmButton
                        text={translate('common.continue')}
                        error={hasError ? translate('transactionMerge.listPage.chooseOne') : undefined}
                        onPress={goOn}
                    />
                }
            />
        </>
    );
}

function Intro({transaction}: {transaction: Transaction}) {
    const {translate} = useLocalize();
    const text = useComputed(
        () =>
            translate('transactionMerge.listPage.intro', {
                amount: getDisplayValue('amount', transaction, translate),
                merchant: getDisplayValue('merchant', transaction, translate),
            }),
        [transaction, translate],
    );
    return <PageIntro>{text}</PageIntro>;
}

/** Asks for the second expense of a merge. */
export function MergeTransactionsListPage({route}: MergeRoute) {
    const {translate} = useLocalize();
    const {mergeID, mergeTransaction, isOnSearch, frame} = useMergePage(route);
    return (
        <ChorePage {...frame} testID="MergeTransactionsListPage" title={translate('transactionMerge.listPage.header')} isNotFound={!mergeTransaction}>
            {!!mergeTransaction && <MergeTransactionsListContent transactionID={mergeID} mergeTransaction={mergeTransaction} isOnSearch={isOnSearch} />}
        </ChorePage>
    );
}
