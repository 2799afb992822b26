/*
 * Picks one message, or none, from the violations of an expense. The 530 kind is checked first and
 * gives the same text to everybody, and without the plain broken kind nothing is drawn. For the
 * plain kind the answer depends on the viewer: an admin who did not submit the report gets a link
 * to the company cards, others get a text without a link.
 */
import {CONST} from '@/CONST';
import {joinTexts} from '@/common/joinTexts';
import {RenderHTML} from '@/components/kit/basics/RenderHTML';
import {Text} from '@/components/kit/basics/Text';
import {useEnvironment} from '@/hooks/app/useEnvironment';
import {useTransactionViolations} from '@/hooks/expenses/useTransactionViolations';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {isPolicyAdmin} from '@/libs/model/PolicyUtils';
import {isCurrentUserSubmitter, isReportApproved, isReportManuallyReimbursed} from '@/libs/model/ReportUtils';
import {ROUTES} from '@/ROUTES';
import type {Maybe, Policy, Report} from '@/types';

const {BROKEN_CARD_CONNECTION, BROKEN_CARD_CONNECTION_530} = CONST.RTER_VIOLATION_TYPES;

type BrokenConnectionDescriptionProps = {transactionID: string | undefined; policy: Maybe<Policy>; report: Maybe<Report>};

/** Why an expense waits for a card charge that cannot come, and who can do what about it. */
export function BrokenConnectionDescription({transactionID, policy, report}: BrokenConnectionDescriptionProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {environmentURL} = useEnvironment();
    const kinds = useTransactionViolations(transactionID).map(({data}) => data?.rterType);
    // Admin rights are not enough: an admin who submitted the report is treated like a member. A
    // report counts as done when it is approved or manually reimbursed.
    const {canMend, isDone} = useComputed(
        () => ({canMend: isPolicyAdmin(policy) && !isCurrentUserSubmitter(report), isDone: isReportApproved({report}) || isReportManuallyReimbursed(report)}),
        [policy, report],
    );

    // Must come before the plain kind, as an expense can carry both, and this text should then
    // win.
    if (kinds.includes(BROKEN_CARD_CONNECTION_530)) {
        return <Text style={styles.textLabelSupporting}>{translate('violations.brokenConnection530Error')}</Text>;
    }
    if (!kinds.includes(BROKEN_CARD_CONNECTION)) {
        return null;
    }
    // The link is absolute, built from environmentURL, and is the reason why this branch renders
    // HTML while the others use plain Text.
    if (canMend) {
        const workspaceCompanyCardRoute = `${environmentURL}/${ROUTES.WORKSPACE_COMPANY_CARDS.getRoute(policy?.id)}`;
        return <RenderHTML html={`<muted-text-label>${translate('violations.adminBrokenConnectionError', {workspaceCompanyCardRoute})}</muted-text-label>`} />;
    }
    const problem = translate('violations.memberBrokenConnectionError');
    // Once the report is done the hint about marking as cash is left out. Before that, the two
    // sentences are joined into one text.
    return <Text style={styles.textLabelSupporting}>{isDone ? problem : joinTexts(problem, translate('violations.markAsCashToIgnore'))}</Text>;
}
