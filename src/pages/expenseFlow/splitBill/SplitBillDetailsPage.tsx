/*
 * Shows one split bill, and lets its payer fill it in while its amount is missing. The route's IDs
 * lead to a report action, from there to the transaction, and `findBill` condenses both into what
 * the page draws. An open bill gets a status line about the scan. The confirmation list below is
 * read-only unless the current user may edit, and then it works on a draft that confirming hands
 * over.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {MoneyRequestConfirmationList} from '@/components/expenses/confirmation';
import {MoneyRequestHeaderStatusBar} from '@/components/expenses/header/MoneyRequestHeaderStatusBar';
import {Icon} from '@/components/kit/basics/Icon';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {useNetwork} from '@/hooks/store/useNetwork';
import {Korund} from '@/korund';
import {completeSplitBill, setDraftSplitTransaction, splitDraftKey} from '@/libs/actions/IOU';
import {getLinkedTransactionID, isSplitBillAction, wasActionTakenByCurrentUser} from '@/libs/model/ReportActionsUtils';
import {isPolicyExpenseChat} from '@/libs/model/ReportUtils';
import {isReceiptBeingScanned} from '@/libs/model/TransactionUtils';
import {Navigation, type ScreenRoute} from '@/libs/Navigation';
import {getPersonalDetail} from '@/libs/records/people';
import {getReportAction} from '@/libs/records/reportActions';
import {getReport} from '@/libs/records/reports';
import {getTransaction} from '@/libs/records/transactions';
import {type WithReportProps, withReportOrNotFound} from '@/pages/guards';
import type {SCREENS} from '@/SCREENS';
import type {TransactionParticipant} from '@/types';
import {StepScreenWrapper} from '../frame';

/**
 * Gives undefined when the action is missing, when it isn't a split bill, or when its transaction
 * isn't stored. The page takes all three cases as one.
 */
function findBill(reportID: string, reportActionID: string) {
    const action = getReportAction(reportID, reportActionID);
    const bill = action && isSplitBillAction(action) ? getTransaction(getLinkedTransactionID(action)) : undefined;
    if (!action || !bill) {
        return undefined;
    }
    // The first split is taken as the payer's and kept out of the sharers. In a policy expense
    // chat the chat itself is the one participant, whatever the splits say. Without splits there
    // is no payer, and the bill counts as closed.
    const [payer, ...sharers] = bill.comment?.splits ?? [];
    const participants: TransactionParticipant[] = isPolicyExpenseChat(getReport(reportID))
        ? [{reportID, isPolicyExpenseChat: true, selected: true}]
        : sharers.map(({accountID, email}) => ({accountID, login: email, selected: true}));
    // The shares get their amounts from the scan, or from the payer in its place
    const isOpen = !!payer && payer.amount === undefined;
    // Only a missing amount leaves a bill open; a payer's amount of 0 closes it. An open bill can
    // be edited just by the user who took the action.
    const isEditing = isOpen && wasActionTakenByCurrentUser(action);
    // An editor sees the draft if there is one, and everybody else the saved bill. The scan state
    // is read from the saved bill, so what is typed into the draft doesn't change it. A payer
    // without a personal detail is put together from the actor's ID and the email in the first
    // split.
    return {
        action,
        participants,
        isOpen,
        isEditing,
        transaction: (isEditing && Korund.get(splitDraftKey(bill.transactionID))) || bill,
        payer: getPersonalDetail(action.actorAccountID) ?? {accountID: action.actorAccountID ?? CONST.DEFAULT_NUMBER_ID, login: payer?.email},
        isScanning: isReceiptBeingScanned(bill),
    };
}

/**
 * Drawn for open bills only, so "not scanning" means that the scan brought no amount. The editor
 * then reads that it failed, and the others that the payer is awaited.
 */
function ScanStatus({isScanning, isEditing}: {isScanning: boolean; isEditing: boolean}) {
    const styles = useThemeStyles();
    const theme = useTheme();
    const {translate} = useLocalize();
    const scanningKey = isEditing ? 'splitExpense.scanning' : 'splitExpense.scanningForOthers';
    const failedKey = isEditing ? 'iou.receiptScanningFailed' : 'splitExpense.waitingForPayer';
    return (
        <View style={[styles.ph5, styles.pb3]}>
            <MoneyRequestHeaderStatusBar
                icon={<Icon small src="ReceiptScan" fill={theme.icon} />}
                description={translate(isScanning ? scanningKey : failedKey)}
            />
        </View>
    );
}

/** A bill with everybody's share. While it has no amount, its payer can enter what the scan would have brought. */
function SplitBillDetails({route, reportMetadata}: WithReportProps & {route: ScreenRoute<typeof SCREENS.SPLIT_DETAILS.ROOT>}) {
    const {reportID, reportActionID, backTo} = route.params;
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const bill = useComputed(() => findBill(reportID, reportActionID), [reportID, reportActionID]);
    // A missing bill shows the loader only while the first actions are loading. Offline that load
    // doesn't count, so the page says "not found" instead of waiting.
    const isLoading = !isOffline && !!reportMetadata?.isLoadingInitialReportActions;

    return (
        <StepScreenWrapper
            testID="SplitBillDetailsPage"
            headerTitle={translate('common.details')}
            onBackButtonPress={() => Navigation.goBack(backTo)}
            shouldShowWrapper
            shouldShowNotFoundPage={!bill && !isLoading}
        >
            {!!bill?.isOpen && <ScanStatus isScanning={bill.isScanning} isEditing={bill.isEditing} />}
            {bill ? (
                <MoneyRequestConfirmationList
                    action={CONST.IOU.ACTION.EDIT}
                    iouType={CONST.IOU.TYPE.SPLIT}
                    reportID={reportID}
                    reportActionID={reportActionID}
                    transaction={bill.transaction}
                    selectedParticipants={bill.participants}
                    payeePersonalDetails={bill.payer}
                    isReadOnly={!bill.isEditing}
                    isEditingSplitBill={bill.isEditing}
                    hasLumireadFailed={bill.isOpen && !bill.isScanning}
                    onToggleBillable={(billable) => setDraftSplitTransaction(bill.transaction.transactionID, bill.transaction, {billable})}
                    onConfirm={() => completeSplitBill(reportID, bill.action, bill.transaction)}
                />
            ) : (
                <FullScreenLoadingIndicator />
            )}
        </StepScreenWrapper>
    );
}

/**
 * The guard hands in `WithReportProps`, among them the `reportMetadata` that the loading check
 * needs.
 */
export const SplitBillDetailsPage = withReportOrNotFound()(SplitBillDetails);
