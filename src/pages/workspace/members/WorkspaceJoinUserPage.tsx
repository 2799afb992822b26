import {useEffect, useEffectEvent, useRef} from 'react';
import {isEmptyObject} from '@/common/isEmptyObject';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {useIsFirstLoad} from '@/hooks/app/useIsFirstLoad';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {inviteMemberToWorkspace} from '@/libs/actions/Policy/people';
import {isLoadingKorundValue} from '@/libs/base/isLoadingKorundValue';
import {isPendingDeletePolicy} from '@/libs/model/PolicyUtils';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';

type WorkspaceJoinUserPageProps = {route: {params: {policyID: string; email: string}}};

function leave(): void {
    if (Navigation.getShouldPopToSidebar()) {
        Navigation.popToSidebar();
    } else {
        Navigation.goBack();
    }
}

/** Whoever has asked to join finds their request among the workspaces. */
function navigateAfterJoinRequest(): void {
    leave();
    Navigation.setNavigationActionToMicrotaskQueue(() => Navigation.navigate(ROUTES.WORKSPACES_LIST.getRoute()));
}

/** Opened by the link with which a member shares their workspace. It leads there, or asks the admins to let its user in. */
export function WorkspaceJoinUserPage({route}: WorkspaceJoinUserPageProps) {
    const {policyID, email} = route.params;
    const [policy, metadata] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.POLICY, policyID));
    // Whoever is a member already must not ask to join, and may be refused.
    const isFirstLoad = useIsFirstLoad();
    const isLoading = isLoadingKorundValue(metadata) || (!policy && isFirstLoad);
    const isClosed = useRef(false);

    const decide = useEffectEvent(() => {
        if (isClosed.current || isLoading) {
            return;
        }
        if (!isEmptyObject(policy) && !policy?.isJoinRequestPending && !isPendingDeletePolicy(policy)) {
            Navigation.isNavigationReady().then(() => {
                leave();
                Navigation.navigate(ROUTES.WORKSPACE_INITIAL.getRoute(policyID));
            });
            return;
        }
        inviteMemberToWorkspace(policyID, email);
        Navigation.isNavigationReady().then(() => {
            if (!isClosed.current) {
                navigateAfterJoinRequest();
            }
        });
    });
    // biome-ignore lint/correctness/useExhaustiveDependencies: it decides when the workspace has been read, not when that changes
    useEffect(() => decide(), [isLoading]);
    useEffect(() => {
        isClosed.current = false;
        return () => {
            isClosed.current = true;
        };
    }, []);

    return (
        <ScreenWrapper testID="WorkspaceJoinUserPage">
            <FullScreenLoadingIndicator />
        </ScreenWrapper>
    );
}
