/*
 * Shows one existing report field, found in the workspace's fieldList under the key made from the
 * route's reportFieldID. Name and type are plain rows without a route, while the list values and
 * the initial value lead to their own pages. A pending deletion takes those routes and the delete
 * row away but leaves the rows readable. Deleting and going back both lead to the workspace's
 * reports page.
 */
import {CONST} from '@/CONST';
import {ErrorMessageRow} from '@/components/kit/status/ErrorMessageRow';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {deleteReportFields} from '@/libs/actions/Policy/rules';
import {closeRowErrors, inReportField} from '@/libs/actions/settings';
import {getReportFieldInitialValue, getReportFieldTypeTranslationKey, isImportedField} from '@/libs/model/PolicyUtils';
import {getReportFieldKey} from '@/libs/model/ReportUtils';
import {ConnectionLayout} from '@/pages/frames/ConnectionLayout';
import {readRowMarks} from '@/pages/frames/readMarks';
import {SettingRow} from '@/pages/frames/SettingRow';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import {DeleteEntryRow} from '../coding/DeleteEntryRow';
import {useEntryOfPage} from '../coding/useEntryOfPage';

const {DATE, LIST} = CONST.REPORT_FIELD_TYPES;
/**
 * Caps the row of joined list values, so that a long list doesn't fill the page.
 */
const MOST_LINES = 5;

/** One report field. Its name and type stay as they were made, because reports have them. */
function ReportFieldsSettings({policy, route}: WorkspacePageProps<{reportFieldID: string}>) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {id, errorFields, fieldList} = policy;
    const {reportFieldID} = route.params;
    // The same key finds the field, its errors and the target of the deletion, so these must not
    // be given the bare reportFieldID.
    const key = getReportFieldKey(reportFieldID);
    // Can be undefined when the workspace has no such field. The layout then gets isAllowed false,
    // and the reads below use optional access because they still run.
    const field = useEntryOfPage(fieldList?.[key]);
    const backTo = ROUTES.WORKSPACE_REPORTS.getRoute(id);
    // May be empty, in which case the type row gets no translated title.
    const typeKey = getReportFieldTypeTranslationKey(field?.type);
    // The empty object stands in for a missing field, since the marks are read before the layout
    // can turn the page away.
    const {pendingAction} = readRowMarks(field ?? {});
    // The field stays in fieldList while its deletion is pending, so presence alone doesn't tell
    // whether it can still be edited.
    const isDeleted = field?.pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE;
    // A list needs at least one enabled value before an initial value makes sense; other types
    // pass at once. Values A and B with disabledOptions [true, true] hide the row, while [true]
    // shows it, because the missing flag for B counts as enabled. A list without values hides it
    // too.
    const hasChoices = field?.type !== LIST || !!field.values?.some((_value, index) => !field.disabledOptions?.[index]);

    return (
        <ConnectionLayout testID="ReportFieldsSettingsPage" title={field?.name ?? ''} isAllowed={!!field} backTo={backTo}>
            <ErrorMessageRow
                errors={errorFields?.[key]}
                onDismiss={() => closeRowErrors(inReportField(id, key), field)}
                errorRowStyles={[styles.ph5, styles.pb3]}
            />
            <SettingRow description={translate('common.name')} title={field?.name} />
            <SettingRow description={translate('common.type')} title={typeKey && translate(typeKey)} />
            {field?.type === LIST && (
                <SettingRow
                    pendingAction={pendingAction}
                    description={translate('workspace.reportFields.listValues')}
                    title={field.values?.join(', ')}
                    numberOfLinesTitle={MOST_LINES}
                    route={!isDeleted && ROUTES.WORKSPACE_REPORT_FIELDS_LIST_VALUES.getRoute(id, reportFieldID)}
                />
            )}
            {hasChoices && (
                <SettingRow
                    pendingAction={pendingAction}
                    description={translate('common.initialValue')}
                    title={getReportFieldInitialValue(field)}
                    route={!isDeleted && field?.type !== DATE && ROUTES.WORKSPACE_EDIT_REPORT_FIELDS_INITIAL_VALUE.getRoute(id, reportFieldID)}
                />
            )}
            {!isImportedField(policy, field) && !isDeleted && (
                <DeleteEntryRow
                    title={translate('workspace.reportFields.delete')}
                    prompt={translate('workspace.reportFields.deleteConfirmation')}
                    onDelete={() => deleteReportFields({policy, reportFieldsToUpdate: [key]})}
                    backTo={backTo}
                />
            )}
        </ConnectionLayout>
    );
}

export const ReportFieldsSettingsPage = withWorkspace(ReportFieldsSettings, {feature: CONST.POLICY.MORE_FEATURES.ARE_REPORT_FIELDS_ENABLED});
