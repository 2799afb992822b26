/*
 * Holds the pages for adding, renaming and managing a single list value. They share useListValues,
 * which works on an existing field or, without a reportFieldID, on the one being made. A value is
 * addressed by its position in the list, carried in the route as valueIndex. From the list, the
 * settings page opens first, and its name row leads on to renaming while the field is a draft.
 * Deleting is left out for imported fields, and so is adding.
 */
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {renameReportFieldsListValue, validateReportFieldListValueName} from '@/libs/actions/Policy/rules';
import {ConnectionLayout} from '@/pages/frames/ConnectionLayout';
import {SettingRow} from '@/pages/frames/SettingRow';
import {SettingSwitch} from '@/pages/frames/SettingSwitch';
import {ValuePage} from '@/pages/frames/ValuePage';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import {ReportFieldFormInputIDs, type WorkspaceReportFieldsForm} from '@/types/form';
import {DeleteEntryRow} from '../coding/DeleteEntryRow';
import {useEntryOfPage} from '../coding/useEntryOfPage';
import {useListValues} from './listValues';

const {NAME} = ReportFieldFormInputIDs;
/**
 * Shared by the three exports at the end, so that these pages are guarded by the same feature.
 */
const RULES = {feature: CONST.POLICY.MORE_FEATURES.ARE_REPORT_FIELDS_ENABLED} as const;

type OfField = {reportFieldID?: string};
/**
 * The position arrives as text from the route and has to be converted before it is used on the
 * arrays.
 */
type OfValue = OfField & {valueIndex: string};

/**
 * Checks a new name against the present values, with undefined in the place where renaming passes
 * the old name. The check returns errors keyed by input ID, of which the page needs the one for
 * NAME.
 */
function AddListValue({policy, route}: WorkspacePageProps<OfField>) {
    const {translate} = useLocalize();
    const {reportFieldID} = route.params;
    const {values, isThere, isImported, add} = useListValues(policy, reportFieldID);
    return (
        <ValuePage<WorkspaceReportFieldsForm>
            testID="ReportFieldsAddListValuePage"
            title={translate('workspace.reportFields.addValue')}
            isAllowed={isThere && !isImported}
            backTo={ROUTES.WORKSPACE_REPORT_FIELDS_LIST_VALUES.getRoute(policy.id, reportFieldID)}
            formID={KORUNDKEYS.FORMS.WORKSPACE_REPORT_FIELDS_FORM}
            inputID={NAME}
            label={translate('common.name')}
            value=""
            findError={(name) => validateReportFieldListValueName(name, undefined, values, NAME)[NAME]}
            onSave={add}
        />
    );
}

/** Only for a field that is being made: reports have the old names of one that exists. */
function EditListValue({policy, route}: WorkspacePageProps<OfValue>) {
    const {translate} = useLocalize();
    const {reportFieldID, valueIndex} = route.params;
    // isDraft also explains the way back: its route leaves out reportFieldID, since a field being
    // made has none.
    const {values, isDraft} = useListValues(policy, reportFieldID);
    // The text 2 becomes 2, and a text that is no number becomes NaN. That, like a position past
    // the end, finds no value, so the page is not allowed.
    const index = Number(valueIndex);
    const value = values[index];
    return (
        <ValuePage<WorkspaceReportFieldsForm>
            testID="ReportFieldsEditValuePage"
            title={translate('workspace.reportFields.editValue')}
            isAllowed={isDraft && value !== undefined}
            backTo={ROUTES.WORKSPACE_REPORT_FIELDS_VALUE_SETTINGS.getRoute(policy.id, valueIndex)}
            formID={KORUNDKEYS.FORMS.WORKSPACE_REPORT_FIELDS_FORM}
            inputID={NAME}
            label={translate('common.name')}
            value={value ?? ''}
            findError={(name) => validateReportFieldListValueName(name, value, values, NAME)[NAME]}
            onSave={(newValueName) => renameReportFieldsListValue({valueIndex: index, newValueName, listValues: values})}
        />
    );
}

/**
 * Switches, shows and deletes the value at one position. setEnabled and remove take several
 * positions because the list page uses them for bulk actions, so the single index is wrapped in an
 * array. The switch stays available for imported fields too.
 */
function ListValueSettings({policy, route}: WorkspacePageProps<OfValue>) {
    const {translate} = useLocalize();
    const {reportFieldID, valueIndex} = route.params;
    const {values, disabled, isDraft, isImported, remove, setEnabled} = useListValues(policy, reportFieldID);
    const index = Number(valueIndex);
    // Undefined for a position without a value, which closes the page through isAllowed.
    const value = useEntryOfPage(values[index]);
    // Keeps reportFieldID, unlike the rename route, because this page also serves fields that
    // exist already. The delete row uses the same target, as the position no longer stands for
    // this value after a deletion.
    const backTo = ROUTES.WORKSPACE_REPORT_FIELDS_LIST_VALUES.getRoute(policy.id, reportFieldID);
    return (
        <ConnectionLayout testID="ReportFieldsValueSettingsPage" title={value ?? ''} isAllowed={value !== undefined} backTo={backTo}>
            <SettingSwitch title={translate('workspace.reportFields.enableValue')} isActive={!disabled[index]} onToggle={(isOn) => setEnabled([index], isOn)} />
            <SettingRow
                description={translate('common.name')}
                title={value}
                route={isDraft && ROUTES.WORKSPACE_REPORT_FIELDS_EDIT_VALUE.getRoute(policy.id, valueIndex)}
            />
            {!isImported && (
                <DeleteEntryRow
                    title={translate('workspace.reportFields.deleteValue')}
                    prompt={translate('workspace.reportFields.deleteValuePrompt')}
                    onDelete={() => remove([index])}
                    backTo={backTo}
                />
            )}
        </ConnectionLayout>
    );
}

export const ReportFieldsAddListValuePage = withWorkspace(AddListValue, RULES);
export const ReportFieldsEditValuePage = withWorkspace(EditListValue, RULES);
export const ReportFieldsValueSettingsPage = withWorkspace(ListValueSettings, RULES);
