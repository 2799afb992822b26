/*
 * Lets an admin choose how often reports are submitted, and leads on to the day of the month when
 * the choice is monthly. The list is built from the display names, and a choice is saved at once.
 * The saved value comes back through the policy, which then decides whether the row for the day is
 * shown under the list.
 */
import {CONST} from '@/CONST';
import {MenuItem} from '@/components/kit/menus/MenuItem';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {setWorkspaceAutoReportingFrequency} from '@/libs/actions/Policy/rules';
import {inWorkspace} from '@/libs/actions/settings';
import {getCorrectedAutoReportingFrequency} from '@/libs/model/PolicyUtils';
import {getAutoReportingFrequencyDisplayNames} from '@/libs/model/ReportActionsUtils';
import {Navigation} from '@/libs/Navigation';
import {readMarks} from '@/pages/frames/readMarks';
import {SelectionScreen} from '@/pages/frames/SelectionScreen';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import type {AutoReportingFrequency, Policy} from '@/types';
import {describeMonthlyDay} from './frequencies';

const {AUTO_REPORTING_FREQUENCIES, COLLECTION_KEYS, MORE_FEATURES} = CONST.POLICY;

/**
 * Stands under the list while the frequency is monthly, and opens the page where the day is
 * chosen.
 */
function MonthlyDay({policy}: {policy: Policy}) {
    const styles = useThemeStyles();
    const locale = useLocalize();
    // The marks are taken apart here because OfflineWithFeedback calls its handler onClose, while
    // readMarks gives onCloseError. Spreading them, as is done for the selection screen, would
    // lose the handler.
    const {pendingAction, errors, onCloseError} = readMarks(policy, inWorkspace(policy.id))(COLLECTION_KEYS.AUTOREPORTING_OFFSET);
    return (
        <OfflineWithFeedback pendingAction={pendingAction} errors={errors} onClose={onCloseError}>
            <MenuItem
                title={locale.translate('workflowsPage.submissionFrequencyDateOfMonth')}
                description={describeMonthlyDay(policy.autoReportingOffset, locale)}
                shouldShowRightIcon
                onPress={() => Navigation.navigate(ROUTES.WORKSPACE_WORKFLOWS_AUTOREPORTING_MONTHLY_OFFSET.getRoute(policy.id))}
                wrapperStyle={styles.sectionMenuItemTopDescription}
            />
        </OfflineWithFeedback>
    );
}

function Frequency({policy}: WorkspacePageProps) {
    const {translate} = useLocalize();
    const {id} = policy;
    // No fallback to manual is made here, unlike in the section that leads to this page, so the
    // value is passed on even if there is none.
    const frequency = getCorrectedAutoReportingFrequency(policy);
    const names = getAutoReportingFrequencyDisplayNames(translate);
    // The choices keep the order in which the names are listed; nothing sorts them. Object.entries
    // types its keys as plain strings, hence the cast back to a frequency. The footer looks at the
    // stored frequency and not at the row just pressed, so it follows the policy.
    return (
        <SelectionScreen
            {...readMarks(policy, inWorkspace(id))(COLLECTION_KEYS.AUTOREPORTING_FREQUENCY)}
            testID="WorkspaceAutoReportingFrequencyPage"
            title={translate('workflowsPage.submissionFrequency')}
            choices={Object.entries(names).map(([value, label]) => ({value: value as AutoReportingFrequency, label}))}
            value={frequency}
            footer={frequency === AUTO_REPORTING_FREQUENCIES.MONTHLY && <MonthlyDay policy={policy} />}
            backTo={ROUTES.WORKSPACE_WORKFLOWS.getRoute(id)}
            onChoose={(chosen) => {
                // The save comes first, whatever the answer is. The answer is false for monthly
                // and true for every other frequency, which lets the screen treat monthly
                // differently: the row for the day appears on this same page.
                setWorkspaceAutoReportingFrequency(id, chosen);
                // The day of the month is chosen next.
                return chosen !== AUTO_REPORTING_FREQUENCIES.MONTHLY;
            }}
        />
    );
}

export const WorkspaceAutoReportingFrequencyPage = withWorkspace(Frequency, {feature: MORE_FEATURES.ARE_WORKFLOWS_ENABLED});
