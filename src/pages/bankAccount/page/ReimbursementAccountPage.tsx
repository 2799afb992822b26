import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {DelegateNoAccessWrapper} from '@/components/account/DelegateNoAccessWrapper';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useSceneChange} from '@/hooks/navigation/useSceneChange';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {clearPlaid, clearReimbursementAccountDraft, openReimbursementAccountPage} from '@/libs/actions/BankAccounts';
import {getNonUSDStepToResume, getStepToOpenFromRouteParams, hasInProgressVBBA, type NonUSDStep} from '@/libs/model/BankAccountUtils';
import {isCurrencySupportedForGlobalReimbursement} from '@/libs/model/PolicyUtils';
import {Navigation} from '@/libs/Navigation';
import {type WorkspacePageProps, type WorkspaceRoute, withWorkspace} from '@/pages/guards';
import {NonUSDBankAccountFlow} from '../global/NonUSDBankAccountFlow';
import {USDBankAccountFlow} from '../usd/USDBankAccountFlow';
import {BankAccountSetupChoice} from './BankAccountSetupChoice';
import {ReimbursementAccountLoadingIndicator} from './ReimbursementAccountLoadingIndicator';
import {ConnectedBankAccount, ContinueSetup, CurrencyNotSupported} from './SetUpStatus';
import {useStepInAddress, useUSDFlow} from './useUSDFlow';
import {WorkspaceResetBankAccountModal} from './WorkspaceResetBankAccountModal';

const {SETUP_TYPE, STATE, STEP} = CONST.BANK_ACCOUNT;
const ABROAD = CONST.NON_USD_BANK_ACCOUNT.STEP;
const {DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;
const NO_DELEGATES = [CONST.DELEGATE.DENIED_ACCESS_VARIANTS.DELEGATE] as const;

type PageParams = {stepToOpen?: string; subStep?: string};

/** Connects the bank account from which a workspace pays. The server knows how far that is, so it goes on here on any device. */
function ReimbursementAccount({policy, route}: WorkspacePageProps<PageParams>) {
    const {translate} = useLocalize();
    const {policyID, stepToOpen, backTo} = route.params;
    const {outputCurrency} = policy;
    const isNonUSDWorkspace = outputCurrency !== CONST.CURRENCY.USD;
    const canBePaidIn = !isNonUSDWorkspace || isCurrencySupportedForGlobalReimbursement(outputCurrency);
    const [record, {status}] = useKorund(KORUNDKEYS.REIMBURSEMENT_ACCOUNT);
    const [draft, {status: draftStatus}] = useKorund(KORUNDKEYS.FORMS.REIMBURSEMENT_ACCOUNT_FORM_DRAFT);
    const achData = record?.achData;
    const country = draft?.country ?? '';

    const usd = useUSDFlow(backTo);
    const [nonUSDStep, setNonUSDBankAccountStep] = useState<NonUSDStep | null>(null);
    const isFlowOpen = !!usd.step || !!nonUSDStep;
    const isInProgress = hasInProgressVBBA(achData, isNonUSDWorkspace, country);
    const isOpen = achData?.state === STATE.OPEN;

    // The currency can be changed from the first step, and by other admins at any moment. Each has its own way through.
    const followCurrency = useEffectEvent(() => {
        if (isNonUSDWorkspace && usd.step) {
            usd.setUSDBankAccountStep(null);
            setNonUSDBankAccountStep(usd.step === STEP.COUNTRY ? ABROAD.COUNTRY : null);
        } else if (!isNonUSDWorkspace && nonUSDStep) {
            setNonUSDBankAccountStep(null);
            if (nonUSDStep === ABROAD.COUNTRY) {
                usd.begin(SETUP_TYPE.MANUAL);
            }
        }
    });
    // biome-ignore lint/correctness/useExhaustiveDependencies: nothing else changes the way
    useEffect(() => followCurrency(), [isNonUSDWorkspace]);

    const fetchData = (shouldStayInPlace = false) =>
        openReimbursementAccountPage(stepToOpen ?? '', achData?.subStep ?? '', (shouldStayInPlace && usd.step) || '', policyID);
    const {isOffline} = useNetwork({onReconnect: () => record?.pendingAction !== DELETE && fetchData(true)});

    const [hasAsked, setHasAsked] = useState(false);
    const load = useEffectEvent(() => {
        fetchData();
        setHasAsked(true);
    });
    useEffect(() => {
        if (status === 'loaded') {
            load();
        }
    }, [status]);

    const [isLoaded, setIsLoaded] = useState(false);
    if (!isLoaded && draftStatus === 'loaded' && achData?.policyID === policyID && !record?.isLoading) {
        setIsLoaded(true);
        // The address of a step leads there. All others begin with what there is.
        if (isInProgress && !isNonUSDWorkspace && getStepToOpenFromRouteParams(route, false) && stepToOpen !== 'new') {
            usd.setUSDBankAccountStep(achData.currentStep ?? null);
        }
    }
    useStepInAddress(isOpen ? CONST.BANK_ACCOUNT.STEP.ENABLE : usd.step, stepToOpen, isLoaded && !nonUSDStep && (usd.step !== null || !isInProgress));

    // A reset leaves a record of no workspace. A refused one has brought back what was there, and says why.
    const isResetting = record?.pendingAction === DELETE;
    const reload = useEffectEvent(() => {
        if (isEmptyObject(record?.errors)) {
            fetchData();
        }
    });
    useEffect(() => (isResetting ? () => reload() : undefined), [isResetting]);

    // Another admin has started over: what is typed here would reach no account.
    const hasAccount = !!policy.achAccount;
    const hadAccount = useRef(hasAccount);
    const beginAnew = useEffectEvent(() => {
        usd.setUSDBankAccountStep(null);
        setNonUSDBankAccountStep(null);
        fetchData();
    });
    useEffect(() => {
        if (hadAccount.current && !hasAccount && !isResetting) {
            beginAnew();
        }
        hadAccount.current = hasAccount;
    }, [hasAccount, isResetting]);

    // What a bank has told about all accounts there stays no longer than the page.
    useEffect(() => clearPlaid, []);

    // With the account open, nobody needs its numbers on the device any more.
    const hasLeftovers = isOpen && Object.keys(draft ?? {}).length > 0;
    useEffect(() => {
        if (hasLeftovers) {
            clearReimbursementAccountDraft();
        }
    }, [hasLeftovers]);

    useSceneChange(`${isLoaded} ${isFlowOpen} ${isInProgress} ${isOpen}`);

    const leave = () => Navigation.goBack(backTo);
    if (!isLoaded) {
        return (
            <ReimbursementAccountLoadingIndicator
                onBackButtonPress={leave}
                onTryAgain={hasAsked && !isOffline && !record?.isLoading ? () => fetchData() : undefined}
            />
        );
    }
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
                step={nonUSDStep}
                setNonUSDBankAccountStep={setNonUSDBankAccountStep}
                isComingFromLedgerraCard={!!backTo?.includes('ledgerra-card')}
            />
        );
    }

    const renderStatus = () => {
        if (isOpen) {
            return <ConnectedBankAccount onDone={leave} />;
        }
        if (!canBePaidIn) {
            return <CurrencyNotSupported policyID={policyID} />;
        }
        if (isInProgress || isResetting) {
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
            <WorkspaceResetBankAccountModal
                policyID={policyID}
                isNonUSDWorkspace={isNonUSDWorkspace}
                onReset={() => {
                    usd.setUSDBankAccountStep(null);
                    setNonUSDBankAccountStep(null);
                }}
            />
        </ScreenWrapper>
    );
}

const GuardedPage = withWorkspace(ReimbursementAccount);

export function ReimbursementAccountPage(props: WorkspaceRoute<PageParams>) {
    return (
        <DelegateNoAccessWrapper accessDeniedVariants={NO_DELEGATES}>
            <GuardedPage {...props} />
        </DelegateNoAccessWrapper>
    );
}
