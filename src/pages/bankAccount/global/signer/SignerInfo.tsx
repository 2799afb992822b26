/*
 * Takes one person through the signer step: a yes/no question, then their own details or the
 * emails of directors to ask, and a waiting page. `subStep` holds the place; the signerFlow
 * functions choose its start, what follows a save and the way back, from the signers stored under
 * `achData.corpay`. Two `useSaving` handles, one for the details and one for the request by email,
 * move on once their save is done. `onSubmit` ends the step, after a save that leaves nothing to
 * do or when the stored signers become complete.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {CONST} from '@/CONST';
import {InteractiveStepWrapper} from '@/components/kit/forms/InteractiveStepWrapper';
import {YesNoStep} from '@/components/kit/forms/SubStepForms';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useHandleBackButton} from '@/hooks/navigation/useHandleBackButton';
import {useSceneChange} from '@/hooks/navigation/useSceneChange';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, untracked, useKorund} from '@/korund';
import {
    askForCorpaySignerInformation,
    clearReimbursementAccountSaveCorpayOnboardingDirectorInformation,
    clearReimbursementAccountSendReminderForCorpaySignerInformation,
    saveCorpayOnboardingDirectorInformation,
} from '@/libs/actions/BankAccounts';
import {clearErrors} from '@/libs/actions/FormActions';
import {needsTwoSigners} from '@/libs/model/BankAccountUtils';
import {Navigation} from '@/libs/Navigation';
import {ReimbursementAccountInputIDs} from '@/types/form';
import {useSaving} from '../../form/useSaving';
import {SET_UP_FORM, useSetUp, useSubStepValues} from '../../form/useSetUp';
import type {NonUSDStepProps} from '../types';
import {useBankCountry} from '../useBankCountry';
import {EnterEmail} from './EnterEmail';
import {HangTight} from './HangTight';
import {SignerDetails} from './SignerDetails';
import {getInitialSubStepForSignerInfoStep, getSubStepAfterSaving, getWayBackInSigner, isOfAnother} from './signerFlow';
import {getSignerDetailsAndSignerFilesForSignerInfo, isKnownOwner} from './signerValues';
import type {EmailInput} from './validateSignerEmails';

const {SUBSTEP} = CONST.NON_USD_BANK_ACCOUNT.SIGNER_INFO_STEP;
const {COMPANY_NAME, OWNS_MORE_THAN_25_PERCENT, SIGNER_EMAIL, SECOND_SIGNER_EMAIL} = ReimbursementAccountInputIDs.ADDITIONAL_DATA.CORPAY;

/**
 * Keeps an empty text apart from no text at all: signerFlow takes undefined as "nobody named yet",
 * but an empty email as an answer.
 */
const toText = (value: unknown) => (typeof value === 'string' ? value : undefined);

/** Who signs for the company: the person at the keyboard, or a director whom they name. */
export function SignerInfo({policyCurrency = '', stepNames, onBackButtonPress, onSubmit}: NonUSDStepProps) {
    const {translate} = useLocalize();
    const {achData, error} = useSetUp();
    const [record] = useKorund(KORUNDKEYS.REIMBURSEMENT_ACCOUNT);
    const [session] = useKorund(KORUNDKEYS.SESSION);
    const country = useBankCountry(policyCurrency);
    const answers = useSubStepValues({COMPANY_NAME, OWNS_MORE_THAN_25_PERCENT});
    const companyName = answers.companyName || translate('beneficialOwnerInfoStep.companyOwnerFallback');
    const bankAccountID = Number(achData?.bankAccountID ?? CONST.DEFAULT_NUMBER_ID);
    const ownEmail = session?.email ?? '';

    const {signerEmail, signerFullName, secondSignerEmail, secondSignerFullName} = Object.fromEntries(
        ['signerEmail', 'signerFullName', 'secondSignerEmail', 'secondSignerFullName'].map((name) => [name, toText(achData?.corpay?.[name])]),
    );
    const isFirstOfAnother = isOfAnother(signerFullName, signerEmail, ownEmail);
    // Either slot may hold the other director's signature, so both are compared with the own
    // email, ignoring case.
    const hasOtherSigned = isFirstOfAnother || isOfAnother(secondSignerFullName, secondSignerEmail, ownEmail);
    // Looks at the emails alone, signed or not. After the own details are saved, this decides
    // between waiting for the other director and asking for an email.
    const isOtherAsked = [signerEmail, secondSignerEmail].some((email) => !!email && email.toLowerCase() !== ownEmail.toLowerCase());
    // Worked out once, on mount. Signers that arrive later don't move the sub-step by themselves;
    // only the save callbacks, the buttons and `isDone` react to them.
    const [subStep, setSubStep] = useState(() => getInitialSubStepForSignerInfoStep(signerEmail, signerFullName, secondSignerEmail, policyCurrency, ownEmail));
    // Becomes true when the first signature is the user's own, and otherwise undefined rather than
    // false, so that the yes/no question shows no answer that nobody gave.
    const [isUserDirector, setIsUserDirector] = useState<boolean | undefined>((!!signerFullName && !isFirstOfAnother) || undefined);
    // Fixed on mount, because it selects the step list. If it changed halfway, the same step index
    // would point at another question.
    const [isShort] = useState(() =>
        isKnownOwner(
            untracked(() => Korund.get(KORUNDKEYS.FORMS.REIMBURSEMENT_ACCOUNT_FORM_DRAFT)),
            answers[OWNS_MORE_THAN_25_PERCENT],
        ),
    );
    useSceneChange(subStep);

    const details = useSaving({
        state: record,
        isSaving: record?.isSavingCorpayOnboardingDirectorInformation,
        forget: clearReimbursementAccountSaveCorpayOnboardingDirectorInformation,
        // Where two signers are needed and no other has signed, this leads to the waiting page if
        // another was asked, or else to the email page. In the remaining cases `next` is undefined
        // and the whole step is over.
        onSaved: () => {
            const next = getSubStepAfterSaving(policyCurrency, hasOtherSigned, isOtherAsked);
            if (next) {
                setSubStep(next);
            } else {
                onSubmit();
            }
        },
    });
    // Follows a success flag of its own, put together with the errors of the record, so saving
    // details and asking by email don't count as each other's success.
    const request = useSaving({
        state: {errors: record?.errors, isSuccess: record?.isAskingForCorpaySignerInformationSuccess},
        isSaving: record?.isAskingForCorpaySignerInformation,
        forget: clearReimbursementAccountSendReminderForCorpaySignerInformation,
        onSaved: () => setSubStep(SUBSTEP.HANG_TIGHT),
    });

    // Those who were asked have answered, or another admin has signed, perhaps while this page asked for somebody.
    const hasEverybody = !!signerFullName && (!needsTwoSigners(policyCurrency) || !!secondSignerFullName);
    // Remembers whether the signatures were complete on arrival. Without it, somebody who comes
    // back to a finished step would be sent on before they could look at it.
    const [hadEverybody] = useState(hasEverybody);
    // Say the second signature arrives while the email page is open: `hasEverybody` turns true,
    // `hadEverybody` is still false, and the step ends. The waiting page ends even if all had
    // signed on arrival. The details form is left out, as its own `onSaved` moves on and unsaved
    // answers would be lost.
    const isDone = hasEverybody && (subStep === SUBSTEP.HANG_TIGHT || (subStep !== SUBSTEP.SIGNER_DETAILS_FORM && !hadEverybody));
    // Calls the latest `onSubmit` without making it a dependency, so a new callback from the
    // parent doesn't run the effect again while `isDone` stays true.
    const goOn = useEffectEvent(() => onSubmit());
    useEffect(() => {
        if (isDone) {
            goOn();
        }
    }, [isDone]);

    // Reads the draft at the moment of saving, so it includes the answers of the last steps. The
    // details travel as one JSON text, the files as separate parameters beside it.
    const saveDetails = () => {
        const draft = Korund.get(KORUNDKEYS.FORMS.REIMBURSEMENT_ACCOUNT_FORM_DRAFT);
        const {signerDetails, signerFiles} = getSignerDetailsAndSignerFilesForSignerInfo(draft, ownEmail, isShort);
        details.save(() => saveCorpayOnboardingDirectorInformation({inputs: JSON.stringify(signerDetails), ...signerFiles, bankAccountID}));
    };
    const goBack = () => {
        clearErrors(SET_UP_FORM.formID);
        // An unanswered question counts as no here, so the way back from the email page leads to
        // the details only for somebody who said yes.
        const way = getWayBackInSigner(subStep, !!isUserDirector);
        if (way === 'page') {
            Navigation.goBack();
        } else if (way) {
            setSubStep(way);
        } else {
            onBackButtonPress();
        }
    };
    useHandleBackButton(() => {
        goBack();
        return true;
    });

    const frame = {stepNames, startStepIndex: 4};
    // Returns early because SignerDetails brings its own page through StepsPage and must not sit
    // inside the wrapper below.
    if (subStep === SUBSTEP.SIGNER_DETAILS_FORM) {
        return (
            <SignerDetails
                {...frame}
                testID="SignerDetails"
                // Both forms have these inputs.
                formID={SET_UP_FORM.formID}
                currency={policyCurrency}
                country={country}
                isShort={isShort}
                isLoading={details.isLoading}
                error={error}
                onFinish={saveDetails}
                onLeave={goBack}
            />
        );
    }

    const renderSubStep = () => {
        if (subStep === SUBSTEP.HANG_TIGHT) {
            // Somebody who has signed yields false and an unnamed signer undefined; the filter
            // drops both. If the first has signed and the second is b@x, this leaves only b@x.
            const waited = [!signerFullName && signerEmail, !secondSignerFullName && secondSignerEmail].filter((email) => typeof email === 'string');
            // Whoever is asked may be the admin who looks at it now.
            const others = waited.filter((email) => email.toLowerCase() !== ownEmail.toLowerCase());
            const answer = () => setSubStep(SUBSTEP.SIGNER_DETAILS_FORM);
            // When the own email was among those waited for, `others` is shorter than `waited`,
            // and the page gets a way to the details form. With b@x at the keyboard that is 0
            // against 1.
            return <HangTight emails={others} bankAccountID={bankAccountID} onAnswer={others.length < waited.length ? answer : undefined} />;
        }
        if (subStep === SUBSTEP.ENTER_EMAIL) {
            // The first slot is taken by another director's signature, so only the second email is
            // asked for, and the first signer's email may not be used again.
            const isSecondMissing = needsTwoSigners(policyCurrency) && isFirstOfAnother;
            // With two signers needed, a director is asked for the second email only, and somebody
            // who isn't one for both. With one signer needed, the first email alone is asked for.
            const inputIDs: EmailInput[] = [
                ...(isUserDirector || isSecondMissing ? [] : [SIGNER_EMAIL]),
                ...(needsTwoSigners(policyCurrency) ? [SECOND_SIGNER_EMAIL] : []),
            ];
            return (
                <EnterEmail
                    inputIDs={inputIDs}
                    companyName={companyName}
                    takenEmails={isSecondMissing && signerEmail ? [ownEmail, signerEmail] : [ownEmail]}
                    isLoading={request.isLoading}
                    onSubmit={(values) => {
                        const inputs = Object.fromEntries(inputIDs.map((inputID) => [inputID, values[inputID]]));
                        // Others that the server has by now are kept.
                        const replacedSigners = [signerFullName && signerEmail, secondSignerFullName && secondSignerEmail].filter(Boolean);
                        // `replacedSigners` lists the stored emails that have a signature with
                        // them; an email without a name is left out.
                        request.save(() => askForCorpaySignerInformation({inputs: JSON.stringify({...inputs, replacedSigners}), bankAccountID}));
                    }}
                />
            );
        }
        return (
            <YesNoStep
                title={translate('signerInfoStep.areYouDirector', {companyName})}
                description={translate('signerInfoStep.lawWantsSigner')}
                defaultValue={isUserDirector}
                onSelectedValue={(isYes) => {
                    // The answer is kept beyond the change of sub-step: it later decides which
                    // emails are asked for and where the back button leads.
                    setIsUserDirector(isYes);
                    setSubStep(isYes ? SUBSTEP.SIGNER_DETAILS_FORM : SUBSTEP.ENTER_EMAIL);
                }}
            />
        );
    };
    return (
        <InteractiveStepWrapper
            {...frame}
            wrapperID="SignerInfo"
            headerTitle={translate('signerInfoStep.signerInfo')}
            handleBackButtonPress={goBack}
            shouldEnableMaxHeight
        >
            {renderSubStep()}
        </InteractiveStepWrapper>
    );
}
