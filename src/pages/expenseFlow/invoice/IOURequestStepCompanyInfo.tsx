/*
 * Shows a form for the company name and website, filled from the workspace where it has them, and
 * confirms the invoice with the answers. `getCompanyErrors` checks the values first, and `confirm`
 * from `useConfirmDrafts` is then called with the company. `withStep` supplies the `step` from
 * which the amount, the type and the workspace are read.
 */
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {FormProvider, InputWrapper} from '@/components/kit/forms/Form';
import {TextInput} from '@/components/kit/inputs/TextInput';
import {useAutoFocusInput} from '@/hooks/input/useAutoFocusInput';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import {MoneyRequestCompanyInfoFormInputIDs} from '@/types/form';
import {useConfirmDrafts} from '../confirmation/useConfirmDrafts';
import {type StepProps, StepScreen, withStep} from '../frame';
import {getCompanyErrors, toWebsite} from './companyRules';

/**
 * The same IDs key the inputs, the submitted values and the errors of `getCompanyErrors`. An input
 * under another ID would get neither its value nor its message through.
 */
const {COMPANY_NAME, COMPANY_WEBSITE} = MoneyRequestCompanyInfoFormInputIDs;

/** Asks who is behind the first invoice of a workspace, and sends it. */
function CompanyInfoStep({step}: StepProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {inputCallbackRef} = useAutoFocusInput();
    const {confirm} = useConfirmDrafts(step);
    // The amount is only for the label of the button. What is confirmed comes from `step` by way
    // of `useConfirmDrafts`.
    const amount = convertToDisplayString(step.transaction?.amount, step.transaction?.currency);
    // The page is "not found" for any type but an invoice, and also without a workspace. On submit
    // the website goes through `toWebsite`, as it does in the check, so the form that was checked
    // is the form that is handed on. The defaults use optional access because a workspace may have
    // no invoice details yet.
    return (
        <StepScreen
            step={step}
            headerTitle={translate('confirmation.companyInfo')}
            testID="IOURequestStepCompanyInfo"
            shouldShowNotFoundPage={step.iouType !== CONST.IOU.TYPE.INVOICE || !step.policy}
        >
            <FormProvider
                formID={KORUNDKEYS.FORMS.MONEY_REQUEST_COMPANY_INFO_FORM}
                validate={(values) => getCompanyErrors(values, translate)}
                onSubmit={({companyName, companyWebsite}) => confirm({company: {companyName, companyWebsite: toWebsite(companyWebsite)}})}
                submitButtonText={translate('confirmation.sendInvoice', {amount})}
                style={[styles.flexGrow1, styles.ph5]}
                enabledWhenOffline
            >
                <Text style={[styles.textSupportingNormal, styles.mb5]}>{translate('confirmation.companyInfoDescription')}</Text>
                <InputWrapper
                    InputComponent={TextInput}
                    inputID={COMPANY_NAME}
                    label={translate('workspace.invoices.companyName')}
                    defaultValue={step.policy?.invoice?.companyName}
                    containerStyles={styles.mb4}
                    ref={inputCallbackRef}
                    shouldSaveDraft
                />
                <InputWrapper
                    InputComponent={TextInput}
                    inputID={COMPANY_WEBSITE}
                    label={translate('workspace.invoices.companyWebsite')}
                    hint={translate('common.websiteExample')}
                    defaultValue={step.policy?.invoice?.companyWebsite}
                    inputMode="url"
                    autoCapitalize="none"
                    shouldSaveDraft
                />
            </FormProvider>
        </StepScreen>
    );
}

/**
 * The guards of `withStep` run first, so the form is mounted only once the address is valid and
 * the expense was found.
 */
export const IOURequestStepCompanyInfo = withStep(CompanyInfoStep);
