/*
 * Builds four pages that each edit one amount: for automatic approval, automatic payment, required
 * receipts and the highest expense. A single component does the work, and a rule object tells it
 * which field to read, which texts and form to use, and which action saves. Stored amounts are in
 * the smallest unit of the currency, while the field holds ordinary amounts as text. Each rule
 * names the value that stands for "off", which is shown as an empty field.
 */
import {CONST} from '@/CONST';
import {convertToBackendAmount} from '@/common/currency';
import {parseFloatAnyLocale} from '@/common/NumberUtils';
import {AmountForm} from '@/components/kit/inputs/AmountForm';
import {useLocalize} from '@/hooks/look/useLocalize';
import {type FormKey, KORUNDKEYS} from '@/KORUNDKEYS';
import {
    setPolicyAutomaticApprovalLimit,
    setPolicyAutoReimbursementLimit,
    setPolicyMaxExpenseAmount,
    setPolicyMaxExpenseAmountNoReceipt,
} from '@/libs/actions/Policy/rules';
import {inWorkspace} from '@/libs/actions/settings';
import {convertToDisplayString, convertToFrontendAmountAsString} from '@/libs/text/CurrencyUtils';
import {readMarks} from '@/pages/frames/readMarks';
import {ValuePage} from '@/pages/frames/ValuePage';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import type {Policy} from '@/types';
import {
    type RulesAutoApproveReportsUnderForm,
    RulesAutoApproveReportsUnderFormInputIDs,
    type RulesAutoPayReportsUnderForm,
    RulesAutoPayReportsUnderFormInputIDs,
    type RulesMaxExpenseAmountForm,
    RulesMaxExpenseAmountFormInputIDs,
    type RulesRequiredReceiptAmountForm,
    RulesRequiredReceiptAmountFormInputIDs,
} from '@/types/form';

const {AUTO_APPROVE_REPORTS_UNDER_DEFAULT_CENTS, AUTO_REIMBURSEMENT_LIMIT_DEFAULT_CENTS, AUTO_REIMBURSEMENT_MAX_LIMIT_CENTS, MORE_FEATURES} = CONST.POLICY;
const {DISABLED_MAX_EXPENSE_VALUE} = CONST;
const {FORMS} = KORUNDKEYS;

/**
 * The type parameter ties the form to its input: inputID must be a key of the values that formID
 * stands for, so a mismatched pair doesn't compile.
 */
type Limit<Values extends object> = {
    testID: string;
    /** Of the workspace, under which its marks stand. */
    field: 'autoApproval' | 'autoReimbursement' | 'maxExpenseAmount' | 'maxExpenseAmountNoReceipt';
    /** The beginning of the texts' keys. */
    texts:
        | 'expenseReportRules.autoApproveReportsUnder'
        | 'expenseReportRules.autoPayReportsUnder'
        | 'individualExpenseRules.maxExpenseAmount'
        | 'individualExpenseRules.receiptRequiredAmount';
    formID: FormKey<Values>;
    inputID: keyof Values & string;
    /** What stands for a limit that is off. */
    off: number;
    /** Nobody can enter more. */
    most?: number;
    /**
     * Must return a number for each policy, with the default or the off value filled in, since the
     * page compares the result with off directly.
     */
    read: (policy: Policy) => number;
    /**
     * Gets the text as typed, not the converted number, so reading it and handling an empty field
     * are up to the action.
     */
    save: (policyID: string, amount: string) => void;
};

type LimitPageProps<Values extends object> = WorkspacePageProps & {rule: Limit<Values>};

/** Types the amount from which one of the workspace's rules holds. */
function LimitPage<Values extends object>({policy, rule}: LimitPageProps<Values>) {
    // Without a maximum of its own, a rule stops one below the special off value. Otherwise
    // someone could type exactly that number and turn the rule off instead of setting it.
    const {testID, field, texts, formID, inputID, off, most = DISABLED_MAX_EXPENSE_VALUE - 1, read, save} = rule;
    const {translate} = useLocalize();
    // The currency is needed to convert and display the amount, so US dollars stand in when the
    // policy has none.
    const {id, outputCurrency = CONST.CURRENCY.USD} = policy;
    // Compared with off before it is formatted. For the approval rule 0 gives an empty field, but
    // for the receipt rule 0 is shown as an amount, because it asks for a receipt each time.
    const limit = read(policy);
    return (
        <ValuePage
            {...readMarks(policy, inWorkspace(id))(field)}
            testID={testID}
            title={translate(`workspace.rules.${texts}`)}
            text={translate(`workspace.rules.${texts}Description`)}
            hint={translate(`workspace.rules.${texts}Hint`)}
            formID={formID}
            inputID={inputID}
            label={translate('iou.amount')}
            value={limit === off ? '' : convertToFrontendAmountAsString(limit, outputCurrency)}
            InputComponent={AmountForm}
            inputProps={{currency: outputCurrency, isCurrencyPressable: false}}
            findError={(amount) =>
                convertToBackendAmount(parseFloatAnyLocale(amount)) > most
                    ? translate('workspace.rules.expenseReportRules.autoPayApprovedReportsLimitError', {limit: convertToDisplayString(most, outputCurrency)})
                    : undefined
            }
            onSave={(amount) => save(id, amount)}
        />
    );
}

/**
 * Shared by the two rules for single expenses.
 */
const FEATURE = {feature: MORE_FEATURES.ARE_RULES_ENABLED};
/**
 * Used for the rules that approve or pay reports; it adds isDecision to the same feature check.
 */
const DECISION = {...FEATURE, isDecision: true};

/**
 * Zero turns automatic approval off, so clearing the field and saving sends a limit of 0.
 */
const APPROVAL: Limit<RulesAutoApproveReportsUnderForm> = {
    testID: 'RulesAutoApproveReportsUnderPage',
    field: 'autoApproval',
    texts: 'expenseReportRules.autoApproveReportsUnder',
    formID: FORMS.RULES_AUTO_APPROVE_REPORTS_UNDER_FORM,
    inputID: RulesAutoApproveReportsUnderFormInputIDs.MAX_EXPENSE_AUTO_APPROVAL_AMOUNT,
    off: 0,
    // A policy without a limit shows the default in the field, the same one that
    // describeApprovalLimit uses for the summary.
    read: ({autoApproval}) => autoApproval?.limit ?? AUTO_APPROVE_REPORTS_UNDER_DEFAULT_CENTS,
    save: setPolicyAutomaticApprovalLimit,
};

/**
 * The wrapped component is made once when the module loads. Making it during a render would give
 * React a new component type each time and lose what was typed.
 */
export const RulesAutoApproveReportsUnderPage = withWorkspace((props) => <LimitPage {...props} rule={APPROVAL} />, DECISION);

/**
 * The one rule with its own maximum. With a maximum of 2,000,000, an entry of 20000 converts to
 * exactly that and passes, while 20000.01 converts to 2,000,001 and is refused.
 */
const PAYMENT: Limit<RulesAutoPayReportsUnderForm> = {
    testID: 'RulesAutoPayReportsUnderPage',
    field: 'autoReimbursement',
    texts: 'expenseReportRules.autoPayReportsUnder',
    formID: FORMS.RULES_AUTO_PAY_REPORTS_UNDER_FORM,
    inputID: RulesAutoPayReportsUnderFormInputIDs.MAX_EXPENSE_AUTO_PAY_AMOUNT,
    off: 0,
    most: AUTO_REIMBURSEMENT_MAX_LIMIT_CENTS,
    // Must keep the same order of fallbacks as describePaymentLimit, or the summary and this page
    // would show different limits.
    read: ({autoReimbursement, autoReimbursementLimit}) => autoReimbursement?.limit ?? autoReimbursementLimit ?? AUTO_REIMBURSEMENT_LIMIT_DEFAULT_CENTS,
    save: setPolicyAutoReimbursementLimit,
};

export const RulesAutoPayReportsUnderPage = withWorkspace((props) => <LimitPage {...props} rule={PAYMENT} />, DECISION);

/**
 * Off can't be 0 here, since 0 is the strictest setting: each expense needs a receipt.
 */
const RECEIPT: Limit<RulesRequiredReceiptAmountForm> = {
    testID: 'RulesReceiptRequiredAmountPage',
    field: 'maxExpenseAmountNoReceipt',
    texts: 'individualExpenseRules.receiptRequiredAmount',
    formID: FORMS.RULES_REQUIRED_RECEIPT_AMOUNT_FORM,
    inputID: RulesRequiredReceiptAmountFormInputIDs.MAX_EXPENSE_AMOUNT_NO_RECEIPT,
    off: DISABLED_MAX_EXPENSE_VALUE,
    // A missing field means that the rule is off, so the input starts empty.
    read: ({maxExpenseAmountNoReceipt}) => maxExpenseAmountNoReceipt ?? DISABLED_MAX_EXPENSE_VALUE,
    save: setPolicyMaxExpenseAmountNoReceipt,
};

export const RulesReceiptRequiredAmountPage = withWorkspace((props) => <LimitPage {...props} rule={RECEIPT} />, FEATURE);

/**
 * Shares the special off value with the receipt rule, though the two are stored in separate fields
 * and can be set independently.
 */
const AMOUNT: Limit<RulesMaxExpenseAmountForm> = {
    testID: 'RulesMaxExpenseAmountPage',
    field: 'maxExpenseAmount',
    texts: 'individualExpenseRules.maxExpenseAmount',
    formID: FORMS.RULES_MAX_EXPENSE_AMOUNT_FORM,
    inputID: RulesMaxExpenseAmountFormInputIDs.MAX_EXPENSE_AMOUNT,
    off: DISABLED_MAX_EXPENSE_VALUE,
    read: ({maxExpenseAmount}) => maxExpenseAmount ?? DISABLED_MAX_EXPENSE_VALUE,
    save: setPolicyMaxExpenseAmount,
};

export const RulesMaxExpenseAmountPage = withWorkspace((props) => <LimitPage {...props} rule={AMOUNT} />, FEATURE);
