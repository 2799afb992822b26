import {useEffect, useRef, useState} from 'react';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {useSceneChange} from '@/hooks/navigation/useSceneChange';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import {useNetwork} from '@/hooks/store/useNetwork';
import type {PaidPlan} from '@/libs/model/SubscriptionUtils';
import {Navigation} from '@/libs/Navigation';
import {getPolicy} from '@/libs/records/policies';
import {useLeaveAfter} from '@/pages/frames/useLeaveAfter';
import type {Policy} from '@/types';

type PlanChange = {
    policy: Policy;
    /** The plan that the page leads to. */
    plan: PaidPlan;
    /** Where to go on; without it the panel closes. */
    backTo: string | undefined;
    send: () => void;
    /** What follows from the new plan. It happens once, before the next page comes. */
    onChanged?: (policy: Policy) => void;
};

/** `none`: the workspace has the plan already, and the page is leaving. */
type Stage = 'changed' | 'none' | 'offered' | 'waiting';

/** Moves a workspace to another plan. A refusal brings the offer back. */
export function usePlanChange({policy, plan, backTo, send, onChanged}: PlanChange) {
    const {id, type, isPendingDowngrade, isPendingUpgrade} = policy;
    const {isOffline} = useNetwork();
    const isFocused = useIsScreenFocused();
    const [isAsked, setIsAsked] = useState(false);

    const getStage = (): Stage => {
        if (type !== plan) {
            return 'offered';
        }
        if (!isAsked) {
            return 'none';
        }
        return (isPendingDowngrade || isPendingUpgrade) && !isOffline ? 'waiting' : 'changed';
    };
    const stage = getStage();
    useSceneChange(stage === 'changed');

    const change = () => {
        if (getPolicy(id)?.type !== plan) {
            setIsAsked(true);
            send();
        }
    };

    // Also when the panel is closed by a press beside it.
    const isFinished = useRef(false);
    const finish = useStableCallback(() => {
        const current = getPolicy(id);
        if (stage === 'changed' && current && !isFinished.current) {
            isFinished.current = true;
            onChanged?.(current);
        }
    });
    useEffect(() => finish, [finish]);

    const leave = useStableCallback(() => (backTo ? Navigation.goBack(backTo) : Navigation.dismissModal()));
    const leaveAfter = useLeaveAfter({onBackButtonPress: leave});
    const isNeedless = stage === 'none' && isFocused;
    useEffect(() => {
        if (isNeedless) {
            leave();
        }
    }, [isNeedless, leave]);

    return {stage, change, goOn: () => leaveAfter(finish)};
}
