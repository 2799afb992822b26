/*
 * Takes an existing bank account through business details, agreements and a signed authorization,
 * then sends everything in one request. The outer component finds the account from the route and
 * keeps delegates out, and the inner flow holds the current stage in local state. Answers travel
 * between stages through the form draft, not through props, and are gathered only when the last
 * stage submits. A stage opens once the clean-up on mount has settled.
 */
import {useEffect, useState} from 'react';
import {CONST} from '@/CONST';
import {DelegateNoAccessWrapper} from '@/components/account/DelegateNoAccessWrapper';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, useKorund} from '@/korund';
import {clearEnableGlobalReimbursementsForUSDBankAccount, enableGlobalReimbursementsForUSDBankAccount, forgetLostPapers} from '@/libs/actions/BankAccounts';
import {clearErrors} from '@/libs/actions/FormActions';
import {Navigation} from '@/libs/Navigation';
import {NotFoundPage} from '@/pages/NotFoundPage';
import type {ValueOf} from '@/types';
import {useSaving} from '../form/useSaving';
import {AgreementsFullStep} from '../global/agreements/AgreementsFullStep';
import {CONSENT_INPUTS} from '../global/agreements/consents';
import {DocusignFullStep} from '../global/agreements/DocusignFullStep';
import {readPapers, takePapers} from '../global/papers/papers';
import {useFetchPicklists} from '../global/picklists';
import {buildGlobalReimbursementInputs} from './answers';
import {BusinessInfo} from './BusinessInfo';

const {STEP, STEP_NAMES} = CONST.ENABLE_GLOBAL_REIMBURSEMENTS;
const {ENABLE_GLOBAL_REIMBURSEMENTS: FORM, ENABLE_GLOBAL_REIMBURSEMENTS_DRAFT: DRAFT} = KORUNDKEYS.FORMS;
/**
 * Kept outside the component so that the wrapper gets the same array on every render.
 */
const NO_DELEGATES = [CONST.DELEGATE.DENIED_ACCESS_VARIANTS.DELEGATE] as const;

type EnableGlobalReimbursementsProps = {route: {params: {bankAccountID: string}}};
type FlowProps = {bankAccountID: number; currency: string; country: string | undefined};

/**
 * Expects an account that is already known to exist, so it can start its effects and fetch
 * picklists for the country at once. The stage lives in useState: mounting the flow anew begins
 * with the business details, whatever the draft holds.
 */
function GlobalReimbursementsFlow({bankAccountID, currency, country}: FlowProps) {
    const [form] = useKorund(FORM);
    const [draft] = useKorund(DRAFT);
    const [step, setStep] = useState<ValueOf<typeof STEP>>(STEP.BUSINESS_INFO);
    // Stays false until forgetLostPapers settles, which keeps the stages from reading papers in
    // the draft before that clean-up is over.
    const [isReady, setIsReady] = useState(false);
    useFetchPicklists(country);
    // Runs once per mount. Errors left on the form from an earlier visit are cleared first. Using
    // finally opens the flow even if the clean-up fails, as otherwise the loading indicator would
    // stay forever.
    useEffect(() => {
        clearErrors(FORM);
        forgetLostPapers(FORM).finally(() => setIsReady(true));
    }, []);
    // Ties the request to the stored form: the flag isEnablingGlobalReimbursements tells that
    // saving is under way, and a successful save closes the side panel.
    const {isLoading, save} = useSaving({
        state: form,
        isSaving: form?.isEnablingGlobalReimbursements,
        forget: clearEnableGlobalReimbursementsForUSDBankAccount,
        onSaved: () => Navigation.closeRHPFlow(),
    });
    // Returns a handler for the given stage. Errors are cleared before the move because all stages
    // share one form, and a message from the stage being left would otherwise show up on the one
    // before it.
    const goBackTo = (previous: typeof step) => () => {
        clearErrors(FORM);
        setStep(previous);
    };
    const send = () => {
        // Reads the store at the moment of sending, not the draft of the last render, so an answer
        // written just before the submit is included. The same snapshot feeds both the inputs and
        // the papers, which keeps them consistent.
        const answers = Korund.get(DRAFT);
        const inputs = JSON.stringify(buildGlobalReimbursementInputs(answers, country, currency));
        save(() => enableGlobalReimbursementsForUSDBankAccount({inputs, ...takePapers(['achAuthorizationForm'], answers), bankAccountID}));
    };

    // Placed after all hooks, since an early return above them would change the order of hooks
    // between renders.
    if (!isReady) {
        return <FullScreenLoadingIndicator />;
    }
    switch (step) {
        // Nothing is sent from this stage, so isLoading is a constant false. The double negation
        // turns a consent that is missing from the draft into an unticked box.
        case STEP.AGREEMENTS:
            return (
                <AgreementsFullStep
                    formID={FORM}
                    inputIDs={CONSENT_INPUTS}
                    defaultValues={{
                        provideTruthfulInformation: !!draft?.provideTruthfulInformation,
                        agreeToTermsAndConditions: !!draft?.agreeToTermsAndConditions,
                        consentToPrivacyNotice: !!draft?.consentToPrivacyNotice,
                        authorizedToBindClientToAgreement: !!draft?.authorizedToBindClientToAgreement,
                    }}
                    isLoading={false}
                    currency={currency}
                    stepNames={STEP_NAMES}
                    startStepIndex={1}
                    onBackButtonPress={goBackTo(STEP.BUSINESS_INFO)}
                    onSubmit={() => setStep(STEP.DOCUSIGN)}
                />
            );
        // The last stage and the only one that calls send, which is why it alone shows the real
        // isLoading.
        case STEP.DOCUSIGN:
            return (
                <DocusignFullStep
                    formID={FORM}
                    inputID="achAuthorizationForm"
                    defaultValue={readPapers(draft?.achAuthorizationForm)}
                    isLoading={isLoading}
                    currency={currency}
                    stepNames={STEP_NAMES}
                    startStepIndex={2}
                    onBackButtonPress={goBackTo(STEP.AGREEMENTS)}
                    onSubmit={send}
                />
            );
        // Covers the business details, the initial stage. Going back from here leaves the flow
        // through Navigation, as there is no earlier stage.
        default:
            return (
                <BusinessInfo currency={currency} country={country} onBackButtonPress={() => Navigation.goBack()} onSubmit={() => setStep(STEP.AGREEMENTS)} />
            );
    }
}

/** Lets an account in US dollars pay people in other currencies too. */
export function EnableGlobalReimbursements({route}: EnableGlobalReimbursementsProps) {
    const {bankAccountID} = route.params;
    const [accounts, {status}] = useKorund(KORUNDKEYS.BANK_ACCOUNT_LIST);
    const account = accounts?.[bankAccountID];
    // An absent account means something only once the list has loaded. Before that the indicator
    // is shown, so a valid link does not flash the not-found page.
    if (!account) {
        return status === 'loaded' ? <NotFoundPage /> : <FullScreenLoadingIndicator />;
    }
    // The route gives the ID as text, which serves as the key in the list, while the request takes
    // a number: "42" finds accounts["42"] and is passed on as 42.
    return (
        <DelegateNoAccessWrapper accessDeniedVariants={NO_DELEGATES}>
            <GlobalReimbursementsFlow bankAccountID={Number(bankAccountID)} currency={account.bankCurrency ?? ''} country={account.bankCountry} />
        </DelegateNoAccessWrapper>
    );
}
