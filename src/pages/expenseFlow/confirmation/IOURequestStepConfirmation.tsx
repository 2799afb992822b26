import {useEffect, useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {runAfterInteractions} from '@/common/runAfterInteractions';
import {MoneyRequestConfirmationList} from '@/components/expenses/confirmation';
import {PrevNextButtons} from '@/components/kit/buttons/PrevNextButtons';
import {FullPageNotFoundView} from '@/components/kit/layout/BlockingViews';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useHandleBackButton} from '@/hooks/navigation/useHandleBackButton';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {ModalActions} from '@/hooks/overlays/useModal';
import {useComputed} from '@/hooks/store/useComputed';
import {getBillSharers, getFlowDrafts, getSplitChatReportID, removeFlowDrafts, setMoneyRequestBillable, setMoneyRequestReimbursable} from '@/libs/actions/IOU';
import {chooseOperation, completeDraft, findDraftPlace} from '@/libs/model/ConfirmationUtils';
import {getRequestType, isPerDiemRequest, isScanRequest} from '@/libs/model/TransactionUtils';
import {Navigation} from '@/libs/Navigation';
import {loadReportActionsAhead} from '@/libs/records/reportActions';
import {ROUTES} from '@/ROUTES';
import type {Transaction} from '@/types';
import {type Step, type StepProps, withStep} from '../frame';
import {goBackFromConfirmation} from './goBackFromConfirmation';
import {useConfirmDrafts} from './useConfirmDrafts';
import {useDraftUpkeep} from './useDraftUpkeep';

const {ACTION, TYPE} = CONST.IOU;

const TITLES = {
    [ACTION.CREATE]: 'confirmation.title',
    [ACTION.EDIT]: 'confirmation.title',
    [ACTION.SUBMIT]: 'confirmation.submitTitle',
    [ACTION.CATEGORIZE]: 'confirmation.categorizeTitle',
    [ACTION.SHARE]: 'confirmation.shareTitle',
} as const;

/** @param last the draft as it was last seen, for the time in which the page leaves without one */
function readDrafts({iouType, reportID, transactionID}: Pick<Step, 'iouType' | 'reportID' | 'transactionID'>, last: Transaction | undefined) {
    const stored = getFlowDrafts(transactionID);
    const drafts = stored.length || !last ? stored : [last];
    const [first] = drafts;
    const {policy, receivers, workspaceChat} = findDraftPlace(first, reportID);
    const isAmongPeople = !!first && iouType === TYPE.SPLIT && !workspaceChat;
    return {
        policy,
        drafts: drafts.map((draft) => completeDraft(draft, policy)),
        participants: isAmongPeople ? getBillSharers(receivers, getSplitChatReportID(first, reportID)) : (first?.participants ?? []),
    };
}

export const IOURequestStepConfirmation = withStep(function IOURequestStepConfirmation({step}: StepProps) {
    const {action, iouType, reportID, transactionID, transaction} = step;
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {showConfirmModal} = useConfirmModal();
    const {drafts, participants, policy} = useComputed(
        () => readDrafts({iouType, reportID, transactionID}, transaction),
        [iouType, reportID, transactionID, transaction],
    );
    const {confirm, isConfirming, isConfirmed, receiptError, locationModal} = useConfirmDrafts(step);
    useDraftUpkeep(step, policy, isConfirming || isConfirmed);
    const chatReportID = participants[0]?.reportID;
    useEffect(() => (chatReportID ? runAfterInteractions(() => loadReportActionsAhead(chatReportID)) : undefined), [chatReportID]);
    const [wantedIndex, setIndex] = useState(0);
    const index = Math.min(wantedIndex, drafts.length - 1);
    const draft = drafts[index];
    const isBatch = drafts.length > 1;
    const isNew = action === ACTION.CREATE;

    const removeShown = async (shownID: string) => {
        const answer = await showConfirmModal({
            title: translate('confirmation.removeExpenseTitle'),
            prompt: translate('confirmation.removeExpensePrompt'),
            confirmText: translate('common.remove'),
            cancelText: translate('common.cancel'),
            danger: true,
        });
        if (answer.action === ModalActions.CONFIRM) {
            removeFlowDrafts([shownID]);
        }
    };

    const goBack = () => goBackFromConfirmation(step);
    useHandleBackButton(() => {
        goBack();
        return true;
    });

    const canChangeParticipants = isNew && (!participants.length || (!!draft?.isFromGlobalCreate && !isPerDiemRequest(draft) && !draft.receipt?.isTestReceipt));
    const changeParticipants = () =>
        Navigation.navigate(ROUTES.MONEY_REQUEST_STEP_PARTICIPANTS.getRoute(iouType, transactionID, reportID, Navigation.getActiveRoute(), action));

    return (
        <ScreenWrapper testID="IOURequestStepConfirmation" shouldEnableMaxHeight>
            <FullPageNotFoundView shouldShow={!draft || !chooseOperation({action, iouType, kind: getRequestType(draft)})}>
                <HeaderWithBackButton
                    title={translate(TITLES[action])}
                    subtitle={isBatch ? translate('confirmation.position', {place: index + 1, total: drafts.length}) : undefined}
                    onBackButtonPress={goBack}
                >
                    {isBatch && (
                        <View style={styles.pr3}>
                            <PrevNextButtons
                                previousLabel={translate('confirmation.previousReceipt')}
                                nextLabel={translate('confirmation.nextReceipt')}
                                onPrevious={index > 0 ? () => setIndex(index - 1) : undefined}
                                onNext={index < drafts.length - 1 ? () => setIndex(index + 1) : undefined}
                            />
                        </View>
                    )}
                </HeaderWithBackButton>
                {!!draft && (
                    <MoneyRequestConfirmationList
                        action={action}
                        iouType={iouType}
                        reportID={reportID}
                        transaction={draft}
                        selectedParticipants={participants}
                        shouldShowLumireadFields={!isNew || !isScanRequest(draft)}
                        expensesNumber={drafts.length}
                        receiptError={receiptError}
                        isConfirming={isConfirming}
                        isConfirmed={isConfirmed}
                        onPressParticipants={canChangeParticipants ? changeParticipants : undefined}
                        onConfirm={() => confirm()}
                        onSendMoney={(paymentType) => confirm({paymentType})}
                        onToggleBillable={(isOn) => setMoneyRequestBillable(draft.transactionID, isOn)}
                        onToggleReimbursable={(isOn) => setMoneyRequestReimbursable(draft.transactionID, isOn)}
                        showRemoveExpenseConfirmModal={() => removeShown(draft.transactionID)}
                    />
                )}
            </FullPageNotFoundView>
            {locationModal}
        </ScreenWrapper>
    );
});
