/*
 * Edits the value that new reports start with in one field. The type of the field picks the frame:
 * a list field offers its enabled values, while the others get a text input whose entry goes
 * through getInitialValueError. Both frames share the same page properties, start from the current
 * default and save through the same function.
 */
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {updateReportFieldInitialValue} from '@/libs/actions/Policy/rules';
import {getReportFieldKey} from '@/libs/model/ReportUtils';
import {SelectionScreen} from '@/pages/frames/SelectionScreen';
import {ValuePage} from '@/pages/frames/ValuePage';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import {ReportFieldFormInputIDs, type WorkspaceReportFieldsForm} from '@/types/form';
import {getEnabledValues} from './listValues';
import {getInitialValueError} from './reportFieldRules';

const {DATE, LIST} = CONST.REPORT_FIELD_TYPES;

/** What new reports have in a field. */
function InitialValue({policy, route}: WorkspacePageProps<{reportFieldID: string}>) {
    const {translate, localeCompare} = useLocalize();
    const {id, fieldList} = policy;
    const {reportFieldID} = route.params;
    // The list is keyed by what getReportFieldKey makes of the ID, not by the bare ID from the
    // route. If nothing is found, the defaults below describe an empty text field, so the rest can
    // run without checks.
    const field = fieldList?.[getReportFieldKey(reportFieldID)];
    const {type = CONST.REPORT_FIELD_TYPES.TEXT, name = '', defaultValue = '', values = [], disabledOptions = []} = field ?? {};
    // Spread into either frame. A date field would land in the text branch below, as its type
    // isn't LIST, and isAllowed is what rules it out, along with a field that doesn't exist.
    const page = {
        testID: 'ReportFieldsInitialValuePage',
        title: translate('common.initialValue'),
        isAllowed: !!field && type !== DATE,
        backTo: ROUTES.WORKSPACE_REPORT_FIELDS_SETTINGS.getRoute(id, reportFieldID),
    };
    const enabledValues = getEnabledValues(values, disabledOptions);
    // Takes nothing but the new value, which lets both frames use it as their callback.
    const save = (newInitialValue: string) => updateReportFieldInitialValue({policy, reportFieldID, newInitialValue});
    // The enabled values are copied before sorting, because sort reorders the very array it is
    // called on.
    return type === LIST ? (
        <SelectionScreen
            {...page}
            text={translate('workspace.reportFields.listValuesInputSubtitle')}
            choices={[...enabledValues].sort(localeCompare).map((value) => ({value, label: value}))}
            value={defaultValue}
            onChoose={save}
        />
    ) : (
        <ValuePage<WorkspaceReportFieldsForm>
            {...page}
            text={translate('workspace.reportFields.initialValueInputSubtitle')}
            formID={KORUNDKEYS.FORMS.WORKSPACE_REPORT_FIELDS_FORM}
            inputID={ReportFieldFormInputIDs.INITIAL_VALUE}
            label={translate('common.initialValue')}
            value={defaultValue}
            findError={(typed) => getInitialValueError({name, type}, typed, {fieldList, enabledValues, isLengthOfTextsOnly: false}, translate)}
            onSave={save}
        />
    );
}

export const ReportFieldsInitialValuePage = withWorkspace(InitialValue, {feature: CONST.POLICY.MORE_FEATURES.ARE_REPORT_FIELDS_ENABLED});
