/*
 * Lets people edit the formula from which a workspace's reports get their default title. The title
 * is the default value of a report field, so the page reads that field from the policy, shows its
 * formula in a long text input and saves it through an action of the policy. A description and
 * translated examples stand below the input.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {BulletList} from '@/components/kit/basics/BulletList';
import {RenderHTML} from '@/components/kit/basics/RenderHTML';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {setPolicyDefaultReportTitle} from '@/libs/actions/Policy/rules';
import {inReportField} from '@/libs/actions/settings';
import {getTitleField} from '@/libs/model/PolicyUtils';
import {LongTextInput} from '@/pages/frames/LongTextInput';
import {readMarks} from '@/pages/frames/readMarks';
import {ValuePage} from '@/pages/frames/ValuePage';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import {RulesCustomNameFormInputIDs} from '@/types/form';

const {FIELD_LIST_TITLE} = CONST.POLICY.FIELDS;

/**
 * Keys and not texts, because translate is available only inside the component.
 */
const EXAMPLES = [
    'workspace.reports.customNameEmailPhoneExample',
    'workspace.reports.customNameStartDateExample',
    'workspace.reports.customNameWorkspaceNameExample',
    'workspace.reports.customNameReportIDExample',
    'workspace.reports.customNameTotalExample',
] as const;

function DefaultTitle({policy}: WorkspacePageProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {id} = policy;
    // The formula shown and the pending marks come from this field, but its error is kept
    // elsewhere, on the policy.
    const field = getTitleField(policy);
    // Errors of the title are stored on the policy under the field's key. They are put under
    // defaultValue here, after the spread so that they replace the field's own errorFields, and
    // marks for 'defaultValue' then find them.
    return (
        <ValuePage
            {...readMarks({...field, errorFields: {defaultValue: policy.errorFields?.[FIELD_LIST_TITLE]}}, inReportField(id, FIELD_LIST_TITLE))('defaultValue')}
            testID="ReportsDefaultTitlePage"
            title={translate('workspace.reports.customNameTitle')}
            backTo={ROUTES.WORKSPACE_REPORTS.getRoute(id)}
            formID={KORUNDKEYS.FORMS.RULES_CUSTOM_NAME_FORM}
            inputID={RulesCustomNameFormInputIDs.DEFAULT_TITLE}
            label={translate('workspace.reports.customNameInputLabel')}
            value={field.defaultValue ?? ''}
            InputComponent={LongTextInput}
            inputProps={{type: 'default'}}
            findError={({length}) => {
                const limit = CONST.REPORT_TITLE_FORMULA_LIMIT;
                // Checked first, so an empty formula gets the message for a required field.
                if (length === 0) {
                    return translate('common.error.fieldRequired');
                }
                // A formula of exactly the limit passes; one character more gives the message with
                // both numbers.
                return length > limit ? translate('common.error.characterLimitExceedCounter', length, limit) : undefined;
            }}
            footer={
                <View style={[styles.pt4, styles.gap3]}>
                    <RenderHTML html={translate('workspace.reports.customNameDescription')} />
                    <BulletList header={translate('workspace.reports.reportsCustomTitleExamples')} items={EXAMPLES.map((key) => translate(key))} />
                </View>
            }
            onSave={(formula) => setPolicyDefaultReportTitle(id, formula)}
        />
    );
}

/**
 * DefaultTitle reads policy.id without a check, so it is exported only inside the guard that
 * supplies the policy.
 */
export const ReportsDefaultTitlePage = withWorkspace(DefaultTitle);
