import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {CONST} from '@/CONST';
import {useReceiptLocation} from '@/components/attachments/receipts/useReceiptLocation';
import {MoneyRequestConfirmationList} from '@/components/expenses/confirmation';
import {ActivityIndicator} from '@/components/kit/status/ActivityIndicator';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {
    checkDraftReceipts,
    confirmExpense,
    getDraftTransaction,
    getFlowDrafts,
    initMoneyRequest,
    setMoneyRequestBillable,
    setMoneyRequestReceipt,
    setMoneyRequestReimbursable,
} from '@/libs/actions/IOU';
import {completeDraft, findDraftPlace} from '@/libs/model/ConfirmationUtils';
import {Navigation, type ScreenRoute} from '@/libs/Navigation';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getPersonalDetail} from '@/libs/records/people';
import {getPolicy} from '@/libs/records/policies';
import {checkFile, getExtension, getFileValidationErrorText} from '@/libs/ui/files';
import {Growl} from '@/libs/ui/Growl';
import {chooseParticipants, type Destination, toParticipant} from '@/pages/expenseFlow/participants/chooseParticipants';
import {PanelPage} from '@/pages/frames/PanelPage';
import type {SCREENS} from '@/SCREENS';
import type {FileObject} from '@/types';
import {canBeReceipt, getSharedFile, getSharedItem, showErrorAlert} from './sharedItem';
import {getShareTarget, type ShareTarget} from './shareTarget';

const {ACTION, OPTIMISTIC_TRANSACTION_ID: transactionID, REQUEST_TYPE, TYPE} = CONST.IOU;
const action = ACTION.CREATE;

/** The server reads the receipt. A PDF that is locked or damaged fails there, and says so on the expense. */
const RECEIPT_CHECKS = [
    {isValidatingReceipts: true, isValidatingMultipleFiles: false},
    {onLongWork: () => {}, findPDFError: async () => undefined},
] as const;

/** The draft of a scan, as the steps of a new expense would have left it. A chat that is only a draft is made with the expense. */
function beginDraft({report, newPerson, option}: ShareTarget, {uri = '', name = '', type}: FileObject): Destination {
    const {reportID} = report;
    initMoneyRequest({
        reportID,
        newIouRequestType: REQUEST_TYPE.SCAN,
        policy: getPolicy(report.policyID),
        isFromGlobalCreate: true,
        currentUserPersonalDetails: getPersonalDetail(getCurrentUserAccountID()),
    });
    setMoneyRequestReceipt(transactionID, uri, name, true, type);
    return chooseParticipants({action, iouType: TYPE.SUBMIT, reportID, transactionID}, [newPerson ? {...newPerson, selected: true} : toParticipant(option)]);
}

function ReceiptConfirmation({iouType, reportID}: Destination) {
    const {translate} = useLocalize();
    const {locate, locationModal} = useReceiptLocation();
    const [state, setState] = useState<'confirmed' | 'confirming' | 'lost' | 'open'>('open');
    // Two presses can come before the page is drawn again.
    const isUnderWay = useRef(false);
    const draft = useComputed(() => {
        const stored = getDraftTransaction();
        return stored && completeDraft(stored, findDraftPlace(stored, reportID).policy);
    }, [reportID]);
    // The draft is gone a moment before the page is.
    const [shown, setShown] = useState(draft);
    if (draft && draft !== shown) {
        setShown(draft);
    }

    const confirm = async () => {
        if (isUnderWay.current) {
            return;
        }
        isUnderWay.current = true;
        setState('confirming');
        const gpsPoint = iouType === TYPE.TRACK ? undefined : await locate();
        const receiptFiles = (await checkDraftReceipts(getFlowDrafts(transactionID))).files;
        const isLost = !receiptFiles[transactionID];
        const isSent = !isLost && confirmExpense({action, iouType, transactionID, reportID, receiptFiles, gpsPoint});
        if (!isLost && !isSent) {
            Growl.error(translate('iou.error.genericCreateFailureMessage'));
        }
        isUnderWay.current = isSent;
        setState(isSent ? 'confirmed' : isLost ? 'lost' : 'open');
    };

    return (
        <>
            {!!shown && (
                <MoneyRequestConfirmationList
                    action={action}
                    iouType={iouType}
                    reportID={reportID}
                    transaction={shown}
                    selectedParticipants={shown.participants ?? []}
                    shouldShowLumireadFields={false}
                    receiptError={state === 'lost' ? translate('share.lostFile') : undefined}
                    isConfirming={state === 'confirming'}
                    isConfirmed={state === 'confirmed'}
                    onConfirm={confirm}
                    onToggleBillable={(isOn) => setMoneyRequestBillable(transactionID, isOn)}
                    onToggleReimbursable={(isOn) => setMoneyRequestReimbursable(transactionID, isOn)}
                />
            )}
            {locationModal}
        </>
    );
}

/** The last step on the way to an expense, with the shared file for its receipt. */
export function SubmitDetailsPage({route}: {route: ScreenRoute<typeof SCREENS.SHARE.SUBMIT_DETAILS>}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {reportOrAccountID} = route.params;
    const item = useComputed(getSharedItem, []);
    const file = useComputed(getSharedFile, []);
    const target = useComputed(() => getShareTarget(reportOrAccountID), [reportOrAccountID]);
    const [destination, setDestination] = useState<Destination>();
    const isAllowed = !!item && canBeReceipt(item) && !!target;

    const begin = useEffectEvent(({file: receipt, error}: Awaited<ReturnType<typeof checkFile>>) => {
        if (error) {
            const {title, reason} = getFileValidationErrorText(translate, error, {fileType: getExtension(receipt)}, true);
            showErrorAlert(title, reason);
        } else if (target) {
            setDestination(beginDraft(target, receipt));
        }
    });
    // A receipt may not be as large as a file in a chat, so a picture may have to be shrunk.
    useEffect(() => {
        let isOpen = true;
        if (file && isAllowed) {
            checkFile(file, ...RECEIPT_CHECKS).then((checked) => isOpen && begin(checked));
        }
        return () => {
            isOpen = false;
        };
    }, [file, isAllowed]);

    return (
        <PanelPage testID="SubmitDetailsPage" title={translate('confirmation.title')} isAllowed={isAllowed} onBackButtonPress={() => Navigation.goBack()}>
            {destination ? <ReceiptConfirmation {...destination} /> : <ActivityIndicator size="large" style={styles.flex1} />}
        </PanelPage>
    );
}
