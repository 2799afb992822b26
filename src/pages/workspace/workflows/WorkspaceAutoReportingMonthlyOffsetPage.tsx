/*
 * Lets the user choose the day of the month on which reports are submitted, from fixed days and
 * two that move with the month. The screen works with texts while the policy may hold a number, so
 * offsets are turned into texts for the list and back again on saving.
 */
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {setWorkspaceAutoReportingMonthlyOffset} from '@/libs/actions/Policy/rules';
import {inWorkspace} from '@/libs/actions/settings';
import {readMarks} from '@/pages/frames/readMarks';
import {SelectionScreen} from '@/pages/frames/SelectionScreen';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import {describeMonthlyDay} from './frequencies';

const {AUTO_REPORTING_OFFSET, COLLECTION_KEYS, MORE_FEATURES} = CONST.POLICY;

/** Every month has these. */
const DAYS = Array.from({length: 28}, (_none, index) => index + 1);
/**
 * Thirty choices: index 0 gives day 1, index 27 gives day 28, and the two named offsets follow.
 * Days 29 to 31 are left out, as some months lack them.
 */
const OFFSETS = [...DAYS, AUTO_REPORTING_OFFSET.LAST_DAY_OF_MONTH, AUTO_REPORTING_OFFSET.LAST_BUSINESS_DAY_OF_MONTH];

function MonthlyOffset({policy}: WorkspacePageProps) {
    const locale = useLocalize();
    const {id, autoReportingOffset} = policy;
    // Without an offset, day 1 is shown as chosen and marked as the default. On saving, "15"
    // becomes the number 15, while a text that isn't a number gives NaN and is saved unchanged.
    // Zero would also stay a text, but the days begin at 1.
    return (
        <SelectionScreen
            {...readMarks(policy, inWorkspace(id))(COLLECTION_KEYS.AUTOREPORTING_OFFSET)}
            testID="WorkspaceAutoReportingMonthlyOffsetPage"
            title={locale.translate('workflowsPage.submissionFrequencyDateOfMonth')}
            choices={OFFSETS.map((offset) => ({value: String(offset), label: describeMonthlyDay(offset, locale)}))}
            value={String(autoReportingOffset ?? 1)}
            isDefault={!autoReportingOffset}
            backTo={ROUTES.WORKSPACE_WORKFLOWS_AUTOREPORTING_FREQUENCY.getRoute(id)}
            onChoose={(chosen) => setWorkspaceAutoReportingMonthlyOffset(id, Number(chosen) || chosen)}
        />
    );
}

export const WorkspaceAutoReportingMonthlyOffsetPage = withWorkspace(MonthlyOffset, {feature: MORE_FEATURES.ARE_WORKFLOWS_ENABLED});
