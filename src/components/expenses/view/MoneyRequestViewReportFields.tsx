/*
 * Lists the fields of a report, each as a menu item that opens its edit page. listReportFields
 * decides which fields there are and whether each is disabled or breaks a rule; the rows only draw
 * the outcome. Pending state and errors are read from the report itself under the field's key, and
 * closing an error clears that same key.
 */
import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {MenuItemWithTopDescription} from '@/components/kit/menus/MenuItem';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {clearReportFieldKeyErrors} from '@/libs/actions/Report';
import {Navigation} from '@/libs/Navigation';
import {formatDay} from '@/libs/text/DateUtils';
import {ROUTES} from '@/ROUTES';
import type {Maybe, PendingAction, Policy, Report} from '@/types';
import {listReportFields} from './listReportFields';

type MoneyRequestViewReportFieldsProps = {
    report: Report;
    /**
     * Used only to work out the list of fields. The edit route takes its policy ID from the
     * report.
     */
    policy: Maybe<Policy>;
    /** The report is shown as its one expense. */
    isCombinedReport?: boolean;
    /** What stands around the rows waits for the server, and is faded already. */
    pendingAction?: PendingAction | null;
};

/**
 * A date is shown formatted, or as it is stored if formatting gives nothing, while the copied text
 * is the stored value in both cases. A disabled field can't be opened and offers copying instead.
 */
function ReportFieldView({field, report, isInPendingView}: {field: ReturnType<typeof listReportFields>[number]; report: Report; isInPendingView: boolean}) {
    const styles = useThemeStyles();
    const {fieldID, fieldKey, fieldValue, isFieldDisabled, violationTranslation} = field;
    const {reportID, policyID} = report;
    // If the surroundings are already pending, the field's own pending mark is dropped, so that it
    // isn't faded a second time. Its errors are still shown.
    return (
        <OfflineWithFeedback
            pendingAction={isInPendingView ? undefined : report.pendingFields?.[fieldKey]}
            errors={report.errorFields?.[fieldKey]}
            errorRowStyles={[styles.mh5, styles.mt0]}
            onClose={() => clearReportFieldKeyErrors(reportID, fieldKey)}
        >
            <MenuItemWithTopDescription
                description={Str.UCFirst(field.name)}
                title={(field.type === CONST.REPORT_FIELD_TYPES.DATE && formatDay(fieldValue)) || fieldValue}
                numberOfLinesTitle={0}
                interactive={!isFieldDisabled}
                shouldShowRightIcon={!isFieldDisabled}
                copyable={isFieldDisabled}
                copyValue={fieldValue}
                brickRoadIndicator={violationTranslation ? CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR : undefined}
                errorText={violationTranslation}
                onPress={() => Navigation.navigate(ROUTES.EDIT_REPORT_FIELD_REQUEST.getRoute(reportID, policyID, fieldID, Navigation.getActiveRoute()))}
            />
        </OfflineWithFeedback>
    );
}

/** What the workspace asks of a report besides its expenses. */
export function MoneyRequestViewReportFields({report, policy, isCombinedReport = false, pendingAction}: MoneyRequestViewReportFieldsProps) {
    const fields = useComputed(() => listReportFields(report, policy, isCombinedReport), [report, policy, isCombinedReport]);
    // Only whether something is pending matters to the rows, not which action it is, so it is
    // reduced to a boolean.
    return fields.map((field) => <ReportFieldView key={`menuItem-${field.fieldKey}`} field={field} report={report} isInPendingView={!!pendingAction} />);
}
