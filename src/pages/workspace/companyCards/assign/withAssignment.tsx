import {type ComponentType, useEffect, useEffectEvent} from 'react';
import {CONST} from '@/CONST';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Navigation} from '@/libs/Navigation';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import type {AssignCard, Policy} from '@/types';

type Params = {feed: string; cardID: string};

/** What every page of an assignment gets. */
export type AssignmentStepProps = {
    policy: Policy;
    /** The feed with the account that has it. */
    feed: string;
    assignment: AssignCard;
    card: NonNullable<AssignCard['cardToAssign']>;
    /** What the addresses of the other pages are made of. */
    place: Params & {policyID: string};
    backTo?: string;
};

export const leaveAssignment = (policyID: string) => Navigation.goBack(ROUTES.WORKSPACE_COMPANY_CARDS.getRoute(policyID));

/** A page of giving a card to a member. One that is opened without an assignment leads to where they begin. */
export function withAssignment(Step: ComponentType<AssignmentStepProps>) {
    function WithAssignment({policy, route}: WorkspacePageProps<Params>) {
        const {feed, cardID, backTo} = route.params;
        const isFocused = useIsScreenFocused();
        const [assignment, {status}] = useKorundWithSnapshot(KORUNDKEYS.ASSIGN_CARD);
        const card = assignment?.cardToAssign;
        const isMissing = status === 'loaded' && !card && isFocused;
        const leave = useEffectEvent(() => leaveAssignment(policy.id));
        useEffect(() => {
            if (isMissing) {
                leave();
            }
        }, [isMissing]);
        return assignment && card ? (
            <Step policy={policy} feed={feed} assignment={assignment} card={card} backTo={backTo} place={{policyID: policy.id, feed, cardID}} />
        ) : (
            <FullScreenLoadingIndicator />
        );
    }
    return withWorkspace(WithAssignment, {feature: CONST.POLICY.MORE_FEATURES.ARE_COMPANY_CARDS_ENABLED});
}
