/*
 * Shows the remaining seconds and reports once they reach zero. There is no running interval: each
 * render with a new number starts one timer for the next step, so setting the number back is
 * enough to restart the count.
 */
import {type Ref, useEffect, useImperativeHandle, useState} from 'react';
import {CONST} from '@/CONST';
import {startTimer} from '@/common/timers';
import {MessageText} from '@/components/kit/basics/MessageText';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

export type ValidateCodeCountdownHandle = {
    /** Starts from the beginning. */
    resetCountdown: () => void;
};

type ValidateCodeCountdownProps = {
    onCountdownFinish: () => void;
    ref?: Ref<ValidateCodeCountdownHandle>;
};

const SECOND_MS = 1000;

/** Counts the seconds until another code can be asked for. */
export function ValidateCodeCountdown({onCountdownFinish, ref}: ValidateCodeCountdownProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [secondsLeft, setSecondsLeft] = useState<number>(CONST.REQUEST_CODE_DELAY);

    useImperativeHandle(ref, () => ({resetCountdown: () => setSecondsLeft(CONST.REQUEST_CODE_DELAY)}));

    useEffect(() => {
        if (secondsLeft > 0) {
            // The returned function is the effect's cleanup. It drops the pending step on unmount
            // or reset, so an old timer cannot overwrite a number that was just set back.
            return startTimer(() => setSecondsLeft(secondsLeft - 1), SECOND_MS);
        }
        onCountdownFinish();
        return undefined;
    }, [secondsLeft, onCountdownFinish]);

    // 9 becomes `00:09`. The minutes are fixed, so the delay has to stay below 60 seconds.
    const timeRemaining = `00:${String(secondsLeft).padStart(2, '0')}`;
    return <MessageText isHTML message={translate('validateCodeForm.requestNewCode', {timeRemaining})} style={styles.textLabelSupporting} />;
}
