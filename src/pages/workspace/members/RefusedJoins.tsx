import {isEmptyObject} from '@/common/isEmptyObject';
import {ErrorMessageRow} from '@/components/kit/status/ErrorMessageRow';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {dismissJoinErrors} from '@/libs/actions/Policy/people';

const {POLICY_JOIN_MEMBER} = KORUNDKEYS.COLLECTION;

/**
 * Says that a workspace has not let the person in, whom a link or a colleague's company had led there. The page with the button has gone by then,
 * and there is no workspace whose row could tell.
 */
export function RefusedJoins() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const policyIDs = useComputed(
        () => Object.values(Korund.getAll(POLICY_JOIN_MEMBER)).flatMap(({policyID, errors}) => (policyID && !isEmptyObject(errors) ? [policyID] : [])),
        [],
    );
    return (
        <ErrorMessageRow
            errors={policyIDs.length > 0 ? {join: translate('workspace.people.error.join')} : undefined}
            onDismiss={() => dismissJoinErrors(policyIDs)}
            errorRowStyles={[styles.ph5, styles.pb3]}
        />
    );
}
