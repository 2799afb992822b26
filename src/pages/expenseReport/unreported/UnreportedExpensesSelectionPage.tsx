import {useEffect, useRef, useState} from 'react';
import {CONST} from '@/CONST';
import {runAfterInteractions} from '@/common/runAfterInteractions';
import {Button} from '@/components/kit/buttons/Button';
import {type ListItem, SelectionList} from '@/components/kit/lists/SelectionList';
import {FullPageErrorView} from '@/components/search/list/FullPageErrorView';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {addUnreportedExpenses, convertBulkTrackedExpensesToIOU, startMoneyRequest} from '@/libs/actions/IOU';
import {interceptAnonymousUser} from '@/libs/actions/Session';
import {fetchUnreportedExpenses} from '@/libs/actions/Transaction';
import {canAddTransaction, isIOUReport, isReportIDArchived} from '@/libs/model/ReportUtils';
import {Navigation, type ScreenRoute} from '@/libs/Navigation';
import {getUnreportedTransactions} from '@/libs/records/transactions';
import {type WithReportProps, withReportOrNotFound} from '@/pages/guards';
import type {SCREENS} from '@/SCREENS';
import {
    ChorePage,
    ConfirmButton,
    type ExpenseChoiceItem,
    NothingToChoose,
    toExpenseChoices,
    ExpenseChoice as UnreportedExpenseListItem,
    useListSearch,
} from '../parts';
import {canGoOnReport} from './canGoOnReport';
import {UnreportedExpensesSkeleton} from './UnreportedExpensesSkeleton';

/** Reads the first page, and the next as long as the last one may have been full. */
function useUnreportedPages(storedCount: number) {
    const {isOffline} = useNetwork();
    const [isReading] = useKorundWithSnapshot(KORUNDKEYS.IS_LOADING_UNREPORTED_TRANSACTIONS);
    const [hasFailed] = useKorundWithSnapshot(KORUNDKEYS.HAS_LOADING_UNREPORTED_TRANSACTIONS_ERROR);
    const [offset, setOffset] = useState(0);
    useEffect(() => {
        if (!isOffline) {
            fetchUnreportedExpenses(offset);
        }
    }, [isOffline, offset]);

    const isLoading = !isOffline && isReading !== false;
    const nextOffset = offset + CONST.REPORT.UNREPORTED_PAGE_SIZE;
    return {
        isLoading,
        isOffline,
        hasFailed: !!hasFailed && !isOffline,
        retry: () => fetchUnreportedExpenses(offset),
        loadMore: () => !isLoading && !isOffline && storedCount >= nextOffset && setOffset(nextOffset),
    };
}

function UnreportedExpenses({report, policy, route}: WithReportProps & {route: ScreenRoute<typeof SCREENS.ADD_UNREPORTED_EXPENSE.ROOT>}) {
    const {reportID, backToReport} = route.params;
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [selectedIDs, setSelectedIDs] = useState<readonly string[]>([]);
    const [hasError, setHasError] = useState(false);
    const isConfirmed = useRef(false);
    const isAllowed = useComputed(() => canAddTransaction(report, isReportIDArchived(reportID)), [report, reportID]);
    const stored = useComputed(getUnreportedTransactions, []);
    const choices = useComputed(() => toExpenseChoices(stored.filter((one) => canGoOnReport(one, policy))), [stored, policy]);
    const {rows, textInputOptions} = useListSearch(choices, ({searchTexts}) => searchTexts);
    const {isLoading, isOffline, hasFailed, retry, loadMore} = useUnreportedPages(stored.length);

    const toggle = ({keyForList}: ListItem) => {
        setSelectedIDs((before) => (before.includes(keyForList) ? before.filter((id) => id !== keyForList) : [...before, keyForList]));
        setHasError(false);
    };

    const confirm = () => {
        // One that has got a report elsewhere meanwhile stays there.
        const movedIDs = selectedIDs.filter((id) => choices.some(({keyForList}) => keyForList === id));
        setHasError(movedIDs.length === 0);
        if (movedIDs.length === 0 || isConfirmed.current) {
            return;
        }
        isConfirmed.current = true;
        Navigation.dismissModal();
        runAfterInteractions(() => (isIOUReport(report) ? convertBulkTrackedExpensesToIOU(movedIDs, reportID) : addUnreportedExpenses(movedIDs, report)));
    };

    const createExpense = () => interceptAnonymousUser(() => startMoneyRequest(CONST.IOU.TYPE.SUBMIT, reportID, undefined, false, backToReport));

    return (
        <ChorePage
            testID="UnreportedExpensesSelectionPage"
            title={translate('iou.addUnreportedExpense')}
            onBackButtonPress={() => Navigation.goBack()}
            isNotFound={!isAllowed}
        >
            {choices.length === 0 && isLoading && <UnreportedExpensesSkeleton />}
            <FullPageErrorView
                shouldShow={choices.length === 0 && !isLoading && hasFailed}
                title={translate('reportChores.unreportedFailedTitle')}
                subtitle={translate('reportChores.unreportedFailedSubtitle')}
                onRetry={retry}
            />
            {choices.length === 0 && !isLoading && !hasFailed && (
                <NothingToChoose
                    title={translate(isOffline ? 'reportChores.noUnreportedOfflineTitle' : 'reportChores.noUnreportedTitle')}
                    subtitle={translate(isOffline ? 'reportChores.moreWhenOnline' : 'reportChores.noUnreportedSubtitle')}
                >
                    <Button success text={translate('report.newReport.createExpense')} style={styles.mt5} onPress={createExpense} />
                </NothingToChoose>
            )}
            {choices.length > 0 && (
                <SelectionList
                    data={rows.map((row): ExpenseChoiceItem => ({...row, isSelected: selectedIDs.includes(row.keyForList)}))}
                    ListItem={UnreportedExpenseListItem}
                    canSelectMultiple
                    onSelectRow={toggle}
                    onEndReached={loadMore}
                    textInputOptions={textInputOptions}
                    footerContent={
                        <ConfirmButton
                            text={translate('reportChores.addToReport')}
                            error={hasError ? translate('iou.selectUnreportedExpense') : undefined}
                            onPress={confirm}
                        />
                    }
                />
            )}
        </ChorePage>
    );
}

export const UnreportedExpensesSelectionPage = withReportOrNotFound()(UnreportedExpenses);
