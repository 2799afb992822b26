/*
 * Picks what a workspace admin sees while connecting an account: a loading indicator, the dollar
 * flow, the flow for other currencies, or a status screen. The stored record and form draft drive
 * the choice, while two local steps, usd.step and nonUSDStep, tell whether a flow is open. Loading
 * is latched once the record belongs to this workspace, and the returns then run from flow to
 * status. A change of currency moves an open flow to its counterpart, and the loss of the account
 * closes it. The reset dialog is mounted beside the status screens and closes both flows through
 * closeFlow.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {CONST} from '@/CONST';
import {DelegateNoAccessWrapper} from '@/components/account/DelegateNoAccessWrapper';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useSceneChange} from '@/hooks/navigation/useSceneChange';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {getNonUSDStepToResume, getStepToOpenFromRouteParams, hasInProgressVBBA, type NonUSDStep} from '@/libs/model/BankAccountUtils';
import {isCurrencySupportedForGlobalReimbursement} from '@/libs/model/PolicyUtils';
import {Navigation} from '@/libs/Navigation';
import {type WorkspacePageProps, type WorkspaceRoute, withWorkspace} from '@/pages/guards';
import {forgetTypedPlace} from '../global/bank/forgetNumbers';
import {NonUSDBankAccountFlow} from '../global/NonUSDBankAccountFlow';
import {USDBankAccountFlow} from '../usd/USDBankAccountFlow';
import {BankAccountSetupChoice} from './BankAccountSetupChoice';
import {ReimbursementAccountLoadingIndicator} from './ReimbursementAccountLoadingIndicator';
import {AccountInReview, ConnectedBankAccount, ContinueSetup, CurrencyNotSupported} from './SetUpStatus';
import {useSetUpProgress} from './useSetUpProgress';
import {useStepInAddress, useUSDFlow} from './useUSDFlow';
import {WorkspaceResetBankAccountModal} from './WorkspaceResetBankAccountModal';

const {SETUP_TYPE, STATE, STEP} = CONST.BANK_ACCOUNT;
const ABROAD = CONST.NON_USD_BANK_ACCOUNT.STEP;
const NO_DELEGATES = [CONST.DELEGATE.DENIED_ACCESS_VARIANTS.DELEGATE] as const;

type PageParams = {stepToOpen?: string; subStep?: string};

/** Connects the bank account from which a workspace pays. The server knows how far that is, so it goes on here on any device. */
function ReimbursementAccount({policy, route}: WorkspacePageProps<PageParams>) {
    const {translate} = useLocalize();
    const {policyID, stepToOpen, backTo} = route.params;
    const {outputCurrency} = policy;
    const isNonUSDWorkspace = outputCurrency !== CONST.CURRENCY.USD;
    // Dollars pass without a lookup. Other currencies must be supported, or neither the flow nor
    // the set-up choice is shown.
    const canBePaidIn = !isNonUSDWorkspace || isCurrencySupportedForGlobalReimbursement(outputCurrency);
    const [record] = useKorund(KORUNDKEYS.REIMBURSEMENT_ACCOUNT);
    const [draft, {status: draftStatus}] = useKorund(KORUNDKEYS.FORMS.REIMBURSEMENT_ACCOUNT_FORM_DRAFT);
    const achData = record?.achData;
    const country = draft?.country ?? '';

    const usd = useUSDFlow(backTo);
    const [nonUSDStep, setNonUSDBankAccountStep] = useState<NonUSDStep | null>(null);
    const isFlowOpen = !!usd.step || !!nonUSDStep;
    const closeFlow = () => {
        usd.setUSDBankAccountStep(null);
        setNonUSDBankAccountStep(null);
    };
    const isInProgress = hasInProgressVBBA(achData, isNonUSDWorkspace, country);
    const isOpen = achData?.state === STATE.OPEN;
    // In dollars the bank may still have questions, which a step asks.
    const isInReview = isNonUSDWorkspace && achData?.state === STATE.VERIFYING;

    // The currency can be changed from the first step, and by other admins at any moment. Each has its own way through.
    const followCurrency = useEffectEvent(() => {
        // A draft without a currency is left alone. With GBP in the draft and EUR on the
        // workspace, the typed place is forgotten, even when no flow is open.
        if (draft?.currency && draft.currency !== outputCurrency) {
            forgetTypedPlace();
        }
        // Only the country step has a counterpart abroad. From any later dollar step the flow
        // closes, and the status screen decides how to go on.
        if (isNonUSDWorkspace && usd.step) {
            usd.setUSDBankAccountStep(null);
            setNonUSDBankAccountStep(usd.step === STEP.COUNTRY ? ABROAD.COUNTRY : null);
        } else if (!isNonUSDWorkspace && nonUSDStep) {
            setNonUSDBankAccountStep(null);
            if (nonUSDStep === ABROAD.COUNTRY) {
                // begin also sets the sub-step and hides old errors, which setting the step alone
                // would leave undone.
                usd.begin(SETUP_TYPE.MANUAL);
            }
        } else if (nonUSDStep) {
            // Reached when a flow abroad is open and the currency is still not dollars, for
            // example from GBP to EUR. The country has to be asked again.
            setNonUSDBankAccountStep(ABROAD.COUNTRY);
        }
    });
    // biome-ignore lint/correctness/useExhaustiveDependencies: nothing else changes the way
    useEffect(() => followCurrency(), [outputCurrency, draftStatus]);

    const {isResetting, onTryAgain} = useSetUpProgress(policyID, stepToOpen, usd.step);
    const [isLoaded, setIsLoaded] = useState(false);
    // The record is shared by all workspaces, so its policyID must match before it is believed.
    // Setting state while rendering is fine here because the latch ends the condition at once. It
    // is not released later, so a second request doesn't bring back the loading indicator.
    if (!isLoaded && draftStatus === 'loaded' && achData?.policyID === policyID && !record?.isLoading) {
        setIsLoaded(true);
        // The address of a step leads there. All others begin with what there is.
        if (isInProgress && !isNonUSDWorkspace && getStepToOpenFromRouteParams(route, false) && stepToOpen !== 'new') {
            // The address only decides that a step opens; which one comes from the record. Without
            // a currentStep the flow stays closed.
            usd.setUSDBankAccountStep(achData.currentStep ?? null);
        }
    }
    // The address is left alone while a flow abroad is open, and while a begun set-up waits on its
    // status screen with no dollar step shown.
    useStepInAddress(isOpen ? CONST.BANK_ACCOUNT.STEP.ENABLE : usd.step, stepToOpen, isLoaded && !nonUSDStep && (usd.step !== null || !isInProgress));

    // Another admin has started over: what is typed here would reach no account.
    const hasAccount = !!achData?.bankAccountID;
    // Starts as false, so a new set-up that has no account yet isn't closed. Only a change from an
    // account to none closes the flows.
    const [hadAccount, setHadAccount] = useState(false);
    if (isLoaded && hasAccount !== hadAccount) {
        setHadAccount(hasAccount);
        if (!hasAccount) {
            closeFlow();
        }
    }

    // The four flags are joined into one string, such as "true false true false", so a change in
    // any of them gives a new key.
    useSceneChange(`${isLoaded} ${isFlowOpen} ${isInProgress} ${isOpen}`);

    const leave = () => Navigation.goBack(backTo);
    // This return has to stay below the hooks, which React needs in the same order on each render.
    if (!isLoaded) {
        return <ReimbursementAccountLoadingIndicator onBackButtonPress={leave} onTryAgain={onTryAgain} />;
    }
    // The currency is checked here too, because followCurrency runs in an effect: for one render
    // the old step may still be set.
    if (usd.step && !isOpen && !isNonUSDWorkspace) {
        return (
            <USDBankAccountFlow
                step={usd.step}
                policy={policy}
                shouldShowOnfido={usd.shouldShowOnfido}
                setUSDBankAccountStep={usd.setUSDBankAccountStep}
                onBackButtonPress={usd.goBack}
            />
        );
    }
    if (nonUSDStep && !isOpen && isNonUSDWorkspace && canBePaidIn) {
        return (
            <NonUSDBankAccountFlow
                policy={policy}
                // Another admin may have sent all of it meanwhile.
                step={isInReview ? ABROAD.FINISH : nonUSDStep}
                setNonUSDBankAccountStep={setNonUSDBankAccountStep}
                isComingFromLedgerraCard={!!backTo?.includes('ledgerra-card')}
            />
        );
    }

    // The order counts. An open account is shown even if the currency isn't supported, and a
    // review comes before the offer to continue. During a reset the continue screen stays, so its
    // row can show the spinner.
    const renderStatus = () => {
        if (isOpen) {
            return <ConnectedBankAccount onDone={leave} />;
        }
        if (!canBePaidIn) {
            return <CurrencyNotSupported policyID={policyID} />;
        }
        if (isInReview) {
            return <AccountInReview />;
        }
        if (isInProgress || isResetting) {
            // Worked out at the press, from the record and draft of the latest render.
            const resumeAbroad = () => setNonUSDBankAccountStep(getNonUSDStepToResume(achData, draft, country, outputCurrency));
            return <ContinueSetup onContinue={isNonUSDWorkspace ? resumeAbroad : usd.resume} />;
        }
        return (
            <BankAccountSetupChoice
                policyID={policyID}
                backTo={backTo}
                isNonUSDWorkspace={isNonUSDWorkspace}
                openUSDFlow={usd.begin}
                setNonUSDBankAccountStep={setNonUSDBankAccountStep}
            />
        );
    };
    return (
        <ScreenWrapper testID="ReimbursementAccountPage">
            <HeaderWithBackButton
                title={translate(isOpen ? 'bankAccount.bankInfo' : 'connectBankAccountStep.connectBankAccount')}
                subtitle={policy.name}
                onBackButtonPress={leave}
            />
            {renderStatus()}
            <WorkspaceResetBankAccountModal policyID={policyID} isNonUSDWorkspace={isNonUSDWorkspace} onReset={closeFlow} />
        </ScreenWrapper>
    );
}

/**
 * Wrapped once, outside any component. Doing this during a render would create a new component
 * type each time and lose the page's state.
 */
const GuardedPage = withWorkspace(ReimbursementAccount);

export function ReimbursementAccountPage(props: WorkspaceRoute<PageParams>) {
    return (
        <DelegateNoAccessWrapper accessDeniedVariants={NO_DELEGATES}>
            <GuardedPage {...props} />
        </DelegateNoAccessWrapper>
    );
}
