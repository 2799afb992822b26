/*
 * Asks the provider which fields an account in this country and currency needs, and shows a
 * waiting or error page until they are there. Then BankQuestions leads through the account, its
 * holder and a summary, and creates the account unless the server already has the same answers.
 * Meanwhile BankInfo watches the shared record: if an account appears that this page didn't send,
 * it drops what was typed and goes on.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {InteractiveStepWrapper} from '@/components/kit/forms/InteractiveStepWrapper';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {untracked, useKorund} from '@/korund';
import {clearReimbursementAccountCreateCorpayBankAccount, createCorpayBankAccount, getCorpayBankAccountFields} from '@/libs/actions/BankAccounts';
import {setDraftValues} from '@/libs/actions/FormActions';
import {StepsPage} from '@/pages/frames/StepsPage';
import {useSaving} from '../../form/useSaving';
import {SET_UP_FORM, useRefusedStep} from '../../form/useSetUp';
import type {NonUSDStepProps} from '../types';
import {useBankCountry} from '../useBankCountry';
import {WaitForProvider} from '../WaitForProvider';
import {type AccountPlace, getInitialSubStepForBusinessInfoStep, getInputKeysForBankInfoStep, getKnownAccount, groupFields, isBankInfoSaved} from './fields';
import {AccountHolderDetails, BankAccountDetails, BankConfirmation, readBankValues} from './steps';

/**
 * The order is relied on elsewhere: getInitialSubStepForBusinessInfoStep returns an index into it,
 * the refused step is found from the groups in the same order, and the summary's rows carry 0 or 1
 * to lead back.
 */
const STEPS = [BankAccountDetails, AccountHolderDetails, BankConfirmation];

type QuestionsProps = NonUSDStepProps & {place: AccountPlace};

function BankQuestions({place, policyID, stepNames, onBackButtonPress, onSubmit}: QuestionsProps) {
    const {translate} = useLocalize();
    const [provided] = useKorund(KORUNDKEYS.CORPAY_FIELDS);
    const [record] = useKorund(KORUNDKEYS.REIMBURSEMENT_ACCOUNT);
    // Worked out once, when the questions first appear. Recomputed on every draw, the start would
    // shift while the fields are being filled in.
    const [startFrom] = useState(() =>
        getInitialSubStepForBusinessInfoStep(
            untracked(() => readBankValues(place)),
            provided,
            getKnownAccount(record?.achData, place),
        ),
    );
    const {isLoading, save} = useSaving({
        state: record,
        isSaving: record?.isCreateCorpayBankAccount,
        forget: clearReimbursementAccountCreateCorpayBankAccount,
        onSaved: onSubmit,
    });
    const {bank, holder} = groupFields(provided);

    const finish = () => {
        const values = readBankValues(place);
        // A hidden number such as 'XXXXXX4711' that was left alone equals the stored one. Sending
        // it would hand the provider the mask instead of the number, so the step just ends.
        if (isBankInfoSaved(values, getKnownAccount(record?.achData, place))) {
            onSubmit();
            return;
        }
        const {classification, destinationCountry, preferredMethod} = provided ?? {};
        const {country, currency} = place;
        const account = {country, bankCountry: country, currency, bankCurrency: currency};
        // The place is spread after the values, so it wins over a field of the provider with the
        // same name.
        save(() => createCorpayBankAccount({...values, ...account, classification, destinationCountry, preferredMethod}, policyID));
    };
    return (
        <StepsPage
            testID="BankInfo"
            title={translate('bankAccount.bankInfo')}
            formID={SET_UP_FORM.formID}
            stepNames={stepNames}
            startStepIndex={1}
            steps={STEPS}
            stepProps={{place, isLoading}}
            startFrom={startFrom}
            refusedStep={useRefusedStep([bank, holder].map((fields) => fields.map(({id}) => id)))}
            onFinish={finish}
            onLeave={onBackButtonPress}
        />
    );
}

/** The account's numbers and its holder, as the provider wants them for its country. */
export function BankInfo(props: NonUSDStepProps) {
    const {policyCurrency = '', stepNames, onBackButtonPress, onSubmit} = props;
    const {translate} = useLocalize();
    const [provided] = useKorund(KORUNDKEYS.CORPAY_FIELDS);
    const [hasAsked, setHasAsked] = useState(false);
    const country = useBankCountry(policyCurrency);

    const [record] = useKorund(KORUNDKEYS.REIMBURSEMENT_ACCOUNT);
    const {country: bankCountry, currency = policyCurrency, ...account} = record?.achData ?? {};
    // An account in another currency than the workspace's doesn't count. A record without a
    // currency is taken to be in the workspace's.
    const created = currency === policyCurrency && !!account.created;
    const isSaving = !!record?.isCreateCorpayBankAccount;
    // Keeps what was true when the page opened. Someone who comes back to an account that already
    // exists must not be sent on at once.
    const [wasCreated] = useState(created);
    // Stays as it was when the account appears.
    const [isOwn, setIsOwn] = useState(isSaving);
    // Set while drawing, which React answers by drawing again at once; the comparison ends the
    // loop. Until the account exists isOwn follows isSaving, then it freezes. If the account
    // arrives as the saving flag is cleared, isOwn is still true and the usual way through onSaved
    // applies.
    if (!created && isOwn !== isSaving) {
        setIsOwn(isSaving);
    }
    const isTold = created && !wasCreated && !isOwn;
    const goOn = useEffectEvent(() => {
        // null and not '': reading falls through null to the server's answer, while an empty
        // string would count as typed and hide it. The drafts are cleared before onSubmit, so that
        // the next page doesn't meet the old ones.
        const typed = Object.keys(getInputKeysForBankInfoStep(provided)).map((inputID) => [inputID, null]);
        setDraftValues(SET_UP_FORM.formID, {...Object.fromEntries(typed), country: bankCountry ?? null, currency: policyCurrency});
        onSubmit();
    });
    // Another admin has told the bank meanwhile. A second account must not take the place of theirs unseen.
    useEffect(() => {
        if (isTold) {
            goOn();
        }
    }, [isTold]);

    const ask = () => getCorpayBankAccountFields(country, policyCurrency);
    const open = useEffectEvent(() => {
        ask();
        // Until the request has gone out, an answer left in the store counts as loading. It may
        // belong to another country.
        setHasAsked(true);
    });
    useEffect(() => open(), []);
    // Asks again only if the last answer was not a success.
    useNetwork({onReconnect: () => !provided?.isSuccess && ask()});

    const isLoading = !hasAsked || !!provided?.isLoading;
    const hasFields = Object.keys(getInputKeysForBankInfoStep(provided)).length > 0;
    // Asking again keeps what stands there, and what was typed into it.
    const [isReady, setIsReady] = useState(false);
    // A success without a single field doesn't make the page ready. It ends below as a country
    // that isn't supported, with the way back, whereas a failure offers another try.
    if (!isReady && !isLoading && provided?.isSuccess && hasFields) {
        setIsReady(true);
    }
    if (isReady) {
        return <BankQuestions {...props} place={{country, currency: policyCurrency}} />;
    }
    return (
        <InteractiveStepWrapper
            wrapperID="BankInfo"
            headerTitle={translate('bankAccount.bankInfo')}
            stepNames={stepNames}
            startStepIndex={1}
            handleBackButtonPress={onBackButtonPress}
            shouldEnableMaxHeight
        >
            <WaitForProvider
                isLoading={isLoading}
                problem={
                    provided?.isSuccess
                        ? {
                              text: translate('addPersonalBankAccountPage.notSupported'),
                              buttonText: translate('addPersonalBankAccountPage.chooseCountry'),
                              onPress: onBackButtonPress,
                          }
                        : {text: translate('bankAccount.fieldsFailedToLoad'), buttonText: translate('bankAccount.tryAgain'), onPress: ask}
                }
            >
                {null}
            </WaitForProvider>
        </InteractiveStepWrapper>
    );
}
