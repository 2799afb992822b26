/*
 * Shows whether a workspace submits reports automatically, with a switch, and how often, with a
 * row that leads to the frequency page. Both are drawn from the same corrected frequency, so they
 * can't disagree about a manual one. The switch saves at once, while the frequency and the day of
 * the month are changed on their own pages.
 */
import {CONST} from '@/CONST';
import {Section} from '@/components/kit/layout/Section';
import {ToggleSettingOptionRow} from '@/components/kit/menus/ToggleSettingOptionRow';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {setWorkspaceAutoHarvesting} from '@/libs/actions/Policy/rules';
import {inWorkspace} from '@/libs/actions/settings';
import {getCorrectedAutoReportingFrequency, isSubmissionAutomatic} from '@/libs/model/PolicyUtils';
import {getAutoReportingFrequencyDisplayNames} from '@/libs/model/ReportActionsUtils';
import {readMarks} from '@/pages/frames/readMarks';
import {SettingRow} from '@/pages/frames/SettingRow';
import {ROUTES} from '@/ROUTES';
import type {Policy} from '@/types';
import {describeMonthlyDay} from './frequencies';

const {AUTO_REPORTING_FREQUENCIES: FREQUENCIES, COLLECTION_KEYS} = CONST.POLICY;

/** Whether the workspace submits reports by itself, and when. */
export function SubmissionsSection({policy}: {policy: Policy}) {
    const styles = useThemeStyles();
    const locale = useLocalize();
    const {translate} = locale;
    const {id, autoReportingOffset} = policy;
    const marks = readMarks(policy, inWorkspace(id));
    // Without a frequency the section treats the workspace as manual, which also makes sure that
    // the name below is looked up with a real key.
    const frequency = getCorrectedAutoReportingFrequency(policy) ?? FREQUENCIES.MANUAL;
    const name = getAutoReportingFrequencyDisplayNames(translate)[frequency];
    // The switch is on only if submission is automatic and the frequency isn't manual; either one
    // alone leaves it off. The row collects the marks of two fields, frequency and offset, because
    // its title shows both: a monthly frequency has the day after a comma, as in "Monthly, " and
    // then the day, and the others show their name alone. A change to the day is thus marked here
    // too.
    return (
        <Section isCentralPane title={translate('workflowsPage.submissionsTitle')}>
            <ToggleSettingOptionRow
                {...marks(COLLECTION_KEYS.AUTOREPORTING)}
                title={translate('workflowsPage.submitAutomatically')}
                subtitle={translate('workflowsPage.submitAutomaticallySubtitle')}
                isActive={isSubmissionAutomatic(policy) && frequency !== FREQUENCIES.MANUAL}
                onToggle={(isOn) => setWorkspaceAutoHarvesting(policy, isOn)}
            >
                <SettingRow
                    {...marks(COLLECTION_KEYS.AUTOREPORTING_FREQUENCY, COLLECTION_KEYS.AUTOREPORTING_OFFSET)}
                    description={translate('workflowsPage.submissionFrequency')}
                    title={frequency === FREQUENCIES.MONTHLY ? `${name}, ${describeMonthlyDay(autoReportingOffset, locale)}` : name}
                    route={ROUTES.WORKSPACE_WORKFLOWS_AUTOREPORTING_FREQUENCY.getRoute(id)}
                    wrapperStyle={styles.sectionMenuItemTopDescription}
                />
            </ToggleSettingOptionRow>
        </Section>
    );
}
