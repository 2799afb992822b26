import {useMemo, useState} from 'react';
import {Haptics} from '@/platform/haptics';

const AT_REST = {isPaidAnimationRunning: false, isApprovedAnimationRunning: false, isSubmittingAnimationRunning: false};

/** While one of these runs, the button that was pressed stays and says what has happened. So a second press cannot reach the next step. */
export function usePaymentAnimations() {
    const [flags, setFlags] = useState(AT_REST);

    const controls = useMemo(() => {
        const start = (flag: keyof typeof AT_REST) => () => {
            setFlags((others) => ({...others, [flag]: true}));
            Haptics.longPress();
        };
        return {
            stopAnimation: () => setFlags(AT_REST),
            startAnimation: start('isPaidAnimationRunning'),
            startApprovedAnimation: start('isApprovedAnimationRunning'),
            startSubmittingAnimation: start('isSubmittingAnimationRunning'),
        };
    }, []);

    return useMemo(() => ({...flags, ...controls}), [flags, controls]);
}
