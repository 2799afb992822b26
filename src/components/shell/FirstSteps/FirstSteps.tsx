import {useFinishedTasks} from './useFinishedTasks';
import {useOnboardingEntryRouter} from './useOnboardingEntryRouter';

/** Draws nothing: it opens what is due, and ticks what is done. */
export function FirstSteps() {
    useOnboardingEntryRouter();
    useFinishedTasks();
    return null;
}
