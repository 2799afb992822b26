/*
 * Takes the name and percentage of a new tax rate and adds it to the workspace. The form's
 * validate merges the errors of both fields; on submit the saving is handed as a callback to
 * leaveAfter, which knows the list of taxes as the place to return to. The save step derives a
 * code from the name and turns the number into a percentage before it calls createPolicyTax. Where
 * taxes are imported, the page is not allowed.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {InputWrapper} from '@/components/kit/forms/Form';
import {AmountPicker} from '@/components/kit/pickers/AmountPicker';
import {TextPicker} from '@/components/kit/pickers/TextPicker';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {createPolicyTax, getNextTaxCode, getTaxValueWithPercentage, validateTaxName, validateTaxValue} from '@/libs/actions/Policy/coding';
import {areTaxesImported} from '@/libs/model/PolicyUtils';
import {EditForm} from '@/pages/frames/EditForm';
import {PanelPage} from '@/pages/frames/PanelPage';
import {useLeaveAfter} from '@/pages/frames/useLeaveAfter';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import {type WorkspaceNewTaxForm, WorkspaceTaxFormInputIDs} from '@/types/form';
import {PERCENTAGE_PROPS} from './percentage';
import {TAXES} from './withTaxRate';

const {NAME, VALUE} = WorkspaceTaxFormInputIDs;

function CreateTax({policy}: WorkspacePageProps) {
    const {translate} = useLocalize();
    const styles = useThemeStyles();
    // Serves both ways out, the back button and the leaving after a save, so that they end on the
    // same page.
    const backTo = ROUTES.WORKSPACE_TAXES.getRoute(policy.id);
    const leaveAfter = useLeaveAfter({backTo});
    // For example, the name "Standard 2" with the value 7.5 is saved as "7.5%" under the code
    // id_STANDARD_2. The present taxes go into getNextTaxCode because the code becomes the key of
    // the new rate among them. A field missing from the form's values counts as empty text.
    const save = ({name = '', value = ''}: WorkspaceNewTaxForm) => {
        const code = getNextTaxCode(name, policy.taxRates?.taxes);
        createPolicyTax(policy.id, {name, value: getTaxValueWithPercentage(value), code});
    };
    // The name passes the same validateTaxName twice: in the picker by customValidate, and in the
    // form by validate, which checks the value as well.
    return (
        <PanelPage testID="WorkspaceCreateTaxPage" title={translate('workspace.taxes.addRate')} isAllowed={!areTaxesImported(policy)} backTo={backTo}>
            <EditForm<WorkspaceNewTaxForm>
                formID={KORUNDKEYS.FORMS.WORKSPACE_NEW_TAX_FORM}
                validate={(values) => ({...validateTaxName(policy, values), ...validateTaxValue(values)})}
                onSubmit={(values) => leaveAfter(() => save(values))}
            >
                <View style={styles.mhn5}>
                    <InputWrapper
                        InputComponent={TextPicker}
                        inputID={NAME}
                        label={translate('common.name')}
                        description={translate('common.name')}
                        rightLabel={translate('common.required')}
                        maxLength={CONST.TAX_RATES.NAME_MAX_LENGTH}
                        customValidate={(values) => validateTaxName(policy, values)}
                    />
                    <InputWrapper
                        InputComponent={AmountPicker}
                        inputID={VALUE}
                        description={translate('workspace.taxes.value')}
                        rightLabel={translate('common.required')}
                        {...PERCENTAGE_PROPS}
                    />
                </View>
            </EditForm>
        </PanelPage>
    );
}

export const WorkspaceCreateTaxPage = withWorkspace(CreateTax, TAXES);
