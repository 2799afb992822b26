import {ErrorMessageRow} from '@/components/kit/status/ErrorMessageRow';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {dismissWorkspaceError} from '@/libs/actions/Policy';
import type {Policy} from '@/types';

/** Why members have kept their roles. The workspace itself has the reason, which may be out of sight where the roles were changed. */
export function RefusedRole({policy: {id, errors, pendingAction}}: {policy: Policy}) {
    const styles = useThemeStyles();
    // What is wrong with a new or leaving workspace is no matter of roles.
    return pendingAction ? null : (
        <ErrorMessageRow errors={errors} onDismiss={() => dismissWorkspaceError(id, pendingAction)} errorRowStyles={[styles.ph5, styles.pb3]} />
    );
}
