/*
 * Turns the choice of a bank account into a call of one of two actions. The stored sub-step, or a
 * return from the bank's own page, decides whether the page holds the typed form or the sign-in as
 * its single step. What that step hands on reaches connect, which takes the gaps out of the
 * numbers and calls the action for the same kind of set-up.
 */
import {useState} from 'react';
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {connectBankAccountManually, connectBankAccountWithPlaid, hideBankAccountErrors} from '@/libs/actions/BankAccounts';
import {StepsPage} from '@/pages/frames/StepsPage';
import {getReceivedRedirectURI} from '@/platform/bankLinking';
import {type ReimbursementAccountForm, ReimbursementAccountInputIDs} from '@/types/form';
import {SET_UP_FORM, useRefusedStep, useSetUp} from '../../form/useSetUp';
import {readSubStepValues} from '../../form/values';
import {Manual} from './Manual';
import {Plaid} from './Plaid';
import {withoutGaps} from './validateNumbers';

const {BANK_INFO_STEP} = ReimbursementAccountInputIDs;
const {MANUAL, PLAID} = CONST.BANK_ACCOUNT.SETUP_TYPE;
/**
 * Built once outside the component, so each list of steps keeps its identity from render to
 * render.
 */
const [BY_HAND, BY_SIGNING_IN] = [[Manual], [Plaid]];
/**
 * One inner list stands for one step: both numbers are asked together, so an error in either
 * belongs to the same step.
 */
const TYPED = [[BANK_INFO_STEP.ROUTING_NUMBER, BANK_INFO_STEP.ACCOUNT_NUMBER]];
/** An account that a bank has named has no field of its own: what is wrong with it stands above the button. */
const NAMED_BY_BANK: typeof TYPED = [];

type BankInfoProps = {policyID: string; onBackButtonPress: () => void};

/** Which account it is. Its numbers are typed, or found by signing in to the bank. */
export function BankInfo({policyID, onBackButtonPress}: BankInfoProps) {
    const {translate} = useLocalize();
    const {achData} = useSetUp();
    const [linkToken] = useKorund(KORUNDKEYS.PLAID_LINK_TOKEN);
    // The initialiser runs on mount only, so the value does not change while this component stays
    // mounted.
    const [receivedRedirectURI] = useState(getReceivedRedirectURI);
    // A return counts only with both a token and a received address, and a stored choice of typing
    // overrules the two.
    const isBackFromBank = !!linkToken && !!receivedRedirectURI && achData?.subStep !== MANUAL;
    // Without a return or a stored sub-step this is undefined, and the page then shows the typed
    // form.
    const setupType = isBackFromBank ? PLAID : achData?.subStep;

    const connect = (values: Partial<ReimbursementAccountForm> = {}) => {
        const {routingNumber = '', accountNumber = '', isSavings = false, ...found} = values;
        const account = {routingNumber: withoutGaps(routingNumber), accountNumber: withoutGaps(accountNumber), isSavings};
        const bankAccountID = Number(achData?.bankAccountID ?? CONST.DEFAULT_NUMBER_ID);
        if (setupType === PLAID) {
            const {bankName = '', mask = '', plaidAccessToken = '', plaidAccountID = ''} = found;
            connectBankAccountWithPlaid(bankAccountID, {...account, bankName, mask, plaidAccessToken, plaidAccountID}, policyID);
        } else {
            // Read at the moment of sending, not at render. A stored value steps in only where the
            // form handed on undefined; an empty text would stay empty.
            const stored = readSubStepValues(BANK_INFO_STEP);
            const {bankName = stored.bankName, mask = stored.mask, plaidAccessToken = stored.plaidAccessToken, plaidAccountID = stored.plaidAccountID} = found;
            connectBankAccountManually(bankAccountID, {...account, bankName, mask, plaidAccessToken, plaidAccountID}, policyID);
        }
    };

    return (
        <StepsPage
            testID="BankInfo"
            title={translate('bankAccount.bankInfo')}
            formID={SET_UP_FORM.formID}
            stepNames={CONST.BANK_ACCOUNT.STEP_NAMES}
            startStepIndex={1}
            steps={setupType === PLAID ? BY_SIGNING_IN : BY_HAND}
            refusedStep={useRefusedStep(setupType === PLAID ? NAMED_BY_BANK : TYPED)}
            onFinish={connect}
            onLeave={() => {
                onBackButtonPress();
                hideBankAccountErrors();
            }}
        />
    );
}
