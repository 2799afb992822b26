/*
 * Lets a workspace switch payments on or off and shows the bank account and the payer beneath the
 * switch. The section reads the policy and derives from it what the switch should store: direct
 * payment, manual payment or none. The account row is a component of its own, and pressing it
 * hands over to useConnectBankAccount, which returns to the workflows page after a set-up. The
 * payer row leads to a separate page and appears only with direct payment.
 */
import {CONST} from '@/CONST';
import {Section} from '@/components/kit/layout/Section';
import {MenuItemWithTopDescription} from '@/components/kit/menus/MenuItem';
import {ToggleSettingOptionRow} from '@/components/kit/menus/ToggleSettingOptionRow';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import type {PlainTranslationKey} from '@/languages';
import {setWorkspaceReimbursement} from '@/libs/actions/Policy/rules';
import {inWorkspace} from '@/libs/actions/settings';
import {isBankAccountPartiallySetup} from '@/libs/model/BankAccountUtils';
import {arePaymentsEnabled, getPayer, isCurrencySupportedForDirectReimbursement} from '@/libs/model/PolicyUtils';
import {getPersonalDetailByLogin} from '@/libs/records/people';
import {readMarks} from '@/pages/frames/readMarks';
import {SettingRow} from '@/pages/frames/SettingRow';
import {ROUTES} from '@/ROUTES';
import type {Policy} from '@/types';
import {useConnectBankAccount} from '../useConnectBankAccount';

const {REIMBURSEMENT_MANUAL, REIMBURSEMENT_NO, REIMBURSEMENT_YES} = CONST.POLICY.REIMBURSEMENT_CHOICES;
const {LOCKED, VERIFYING} = CONST.BANK_ACCOUNT.STATE;

/**
 * Locked and verifying are compared first, so they keep their own texts whatever the check for a
 * partial set-up would say of them. Any state that matches nothing, a missing one too if that
 * check refuses it, is described as open.
 */
function describeState(state: string | undefined): PlainTranslationKey {
    if (state === LOCKED) {
        return 'workflowsPage.bankAccountLocked';
    }
    if (state === VERIFYING) {
        return 'workflowsPage.bankAccountInReview';
    }
    return isBankAccountPartiallySetup(state) ? 'workflowsPage.bankAccountPending' : 'workflowsPage.bankAccountOpen';
}

function BankAccountRow({policy}: {policy: Policy}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const connect = useConnectBankAccount(policy, ROUTES.WORKSPACE_WORKFLOWS.getRoute(policy.id));
    // Without an account every field is undefined and the row offers to connect one. The number
    // defaults to an empty text so that slice can be called on it.
    const {bankAccountID, bankName, addressName, accountNumber = '', state} = policy.achAccount ?? {};
    // Bank name "Alpha" with number "000123456789" gives "Alpha •••• 6789". The address name steps
    // in when the bank name is missing or empty. Empty parts are filtered out, so a lone name has
    // no dots after it, and with neither part the result is empty and the title below falls back
    // to a general text.
    const name = [bankName || addressName, accountNumber.slice(-4)].filter(Boolean).join(' •••• ');
    // The title and the badge go by the account's ID, but the error dot goes by the state alone.
    // Pressing the row runs the same connect function whether or not an account is there.
    return (
        <MenuItemWithTopDescription
            description={translate('workflowsPage.bankAccount')}
            title={bankAccountID ? name || translate('workflowsPage.bankAccountOpen') : translate('workflowsPage.connectBankAccount')}
            badgeText={bankAccountID ? translate(describeState(state)) : undefined}
            brickRoadIndicator={state === LOCKED ? CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR : undefined}
            shouldShowRightIcon
            onPress={connect}
            wrapperStyle={styles.sectionMenuItemTopDescription}
        />
    );
}

/** Whether members are paid back, from which account and by whom. */
export function PaymentsSection({policy}: {policy: Policy}) {
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber} = useLocalize();
    const {id, achAccount, outputCurrency, reimbursementChoice} = policy;
    const marks = readMarks(policy, inWorkspace(id));
    const payer = getPayer(policy);
    // An empty display name falls back to the formatted login, as a missing one does.
    const payerName = useComputed(() => getPersonalDetailByLogin(payer)?.displayName || formatPhoneNumber(payer), [payer, formatPhoneNumber]);
    // Switching on stores direct payment while no account is connected, or when the currency
    // supports it. With an account and a currency that doesn't, it stores manual payment.
    // Switching off stores REIMBURSEMENT_NO in both cases. The payer is sent along each time, also
    // when switching off.
    const toggle = (isOn: boolean) => {
        const paysDirectly = !achAccount?.bankAccountID || isCurrencySupportedForDirectReimbursement(outputCurrency ?? '');
        const choice = paysDirectly ? REIMBURSEMENT_YES : REIMBURSEMENT_MANUAL;
        const reimburserEmail = payer;
        setWorkspaceReimbursement({policyID: id, reimbursementChoice: isOn ? choice : REIMBURSEMENT_NO, reimburserEmail});
    };
    // The payer row depends on the stored choice, not on the switch: with manual payment the
    // switch may be on and the row is still missing, because the app isn't the one that pays.
    return (
        <Section isCentralPane title={translate('workflowsPage.paymentsTitle')}>
            <ToggleSettingOptionRow
                {...marks('reimbursementChoice')}
                title={translate('workflowsPage.makeOrTrackPayments')}
                subtitle={translate('workflowsPage.makeOrTrackPaymentsSubtitle')}
                isActive={arePaymentsEnabled(policy)}
                onToggle={toggle}
            >
                <BankAccountRow policy={policy} />
                {reimbursementChoice === REIMBURSEMENT_YES && (
                    <SettingRow
                        {...marks('reimburser')}
                        description={translate('workflowsPage.payer')}
                        title={payerName}
                        route={ROUTES.WORKSPACE_WORKFLOWS_PAYER.getRoute(id)}
                        wrapperStyle={styles.sectionMenuItemTopDescription}
                    />
                )}
            </ToggleSettingOptionRow>
        </Section>
    );
}
