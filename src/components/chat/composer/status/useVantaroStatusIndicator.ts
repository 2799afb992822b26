import {useEffect, useState} from 'react';
import {startTimer} from '@/common/timers';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {subscribeToNewActionEvent} from '@/libs/actions/Report';
import {getReportNameValuePairs} from '@/libs/records/reports';

const INITIAL_DELAY_MS = 3000;
const MAX_DELAY_MS = 10_000;
const GROWTH = 1.3;
const JITTER = 0.25;
/** An agent that has shown no sign of life by then is not thinking. */
const LONGEST_WAIT_MS = 30_000;

const FILLERS = ['composer.agent.stillWorking', 'composer.agent.checkingDetails', 'composer.agent.puttingTogether', 'composer.agent.takingAMoment'] as const;

type Filler = {label: string; key: (typeof FILLERS)[number] | undefined};

/** What the agent of a chat is doing: the server's word for it, then fillers, so that the line keeps moving during long work. */
export function useVantaroStatusIndicator(reportID: string, isEnabled: boolean) {
    const {translate} = useLocalize();
    const serverLabel = useComputed(
        () => (isEnabled ? getReportNameValuePairs(reportID)?.vantaroProcessingRequestIndicator?.trim() : undefined),
        [reportID, isEnabled],
    );
    const [isWaiting, setIsWaiting] = useState(false);
    const [filler, setFiller] = useState<Filler>();
    if (isWaiting && (serverLabel || !isEnabled)) {
        setIsWaiting(false);
    }

    // The agent may answer without having said what it does.
    useEffect(() => {
        if (!isWaiting) {
            return;
        }
        const cancelTimer = startTimer(() => setIsWaiting(false), LONGEST_WAIT_MS);
        const unsubscribe = subscribeToNewActionEvent(reportID, (isFromCurrentUser) => !isFromCurrentUser && setIsWaiting(false));
        return () => {
            cancelTimer();
            unsubscribe();
        };
    }, [isWaiting, reportID]);

    useEffect(() => {
        if (!serverLabel) {
            return;
        }
        let cancelTimer = () => {};
        const schedule = (index: number, delay: number) => {
            const wait = delay + (Math.random() * 2 - 1) * delay * JITTER;
            const show = () => {
                setFiller({label: serverLabel, key: FILLERS[index % FILLERS.length]});
                schedule(index + 1, Math.min(MAX_DELAY_MS, Math.round(delay * GROWTH)));
            };
            cancelTimer = startTimer(show, Math.min(MAX_DELAY_MS, Math.max(INITIAL_DELAY_MS, wait)));
        };
        schedule(Math.floor(Math.random() * FILLERS.length), INITIAL_DELAY_MS);
        return () => {
            cancelTimer();
            setFiller(undefined);
        };
    }, [serverLabel]);

    const fillerKey = filler?.label === serverLabel ? filler?.key : undefined;
    const workingLabel = fillerKey ? translate(fillerKey) : serverLabel || undefined;
    return {
        displayLabel: isWaiting ? translate('composer.agent.thinking') : workingLabel,
        /** For the time until the server has said something. */
        kickoffWaitingIndicator: () => setIsWaiting(isEnabled && !serverLabel),
    };
}
