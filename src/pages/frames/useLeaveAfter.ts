import {NavigationContext} from '@react-navigation/core';
import {useContext, useRef} from 'react';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import {Navigation} from '@/libs/Navigation';

type WayBack = {
    /** The page to return to; without one it is a single step. */
    backTo?: string;
    /** For pages whose way back is not a matter of one route. */
    onBackButtonPress?: () => void;
};

/**
 * Does what a page is for, and leads back. Work that gives `false`, also later, keeps the page open. While it goes on, and on a page that is on
 * its way out, nothing is done: whoever presses quickly saves once and goes back once.
 */
export function useLeaveAfter({backTo, onBackButtonPress = () => Navigation.goBack(backTo)}: WayBack): (work: () => unknown) => unknown {
    const navigation = useContext(NavigationContext);
    const isWorking = useRef(false);
    const isInFront = () => navigation?.isFocused() ?? true;
    const finish = (answer: unknown) => {
        if (answer !== false && isInFront()) {
            onBackButtonPress();
        }
    };
    return useStableCallback((work) => {
        if (isWorking.current || !isInFront()) {
            return;
        }
        const answer = work();
        if (!(answer instanceof Promise)) {
            finish(answer);
            return;
        }
        isWorking.current = true;
        return answer.then(finish).finally(() => {
            isWorking.current = false;
        });
    });
}
