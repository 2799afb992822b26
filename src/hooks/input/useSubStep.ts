import {type ComponentType, useRef, useState} from 'react';
import {useSceneChange} from '@/hooks/navigation/useSceneChange';

/** What every step of a form in several steps is given. Flows add fields of their own. */
export type SubStepProps<Values = unknown> = {
    /** The step was opened from the confirmation at the end, to change its values. */
    isEditing: boolean;
    /** The step is done, with these values. */
    onNext: (values?: Values) => void;
    /** Opens another step, for editing unless the flag says otherwise. */
    onMove: (stepIndex: number, isForEditing?: boolean) => void;
    screenIndex?: number;
};

type SubStepSettings<StepProps, Values> = {
    bodyContent: ReadonlyArray<ComponentType<StepProps>>;
    /** Called with what the last step passes on. */
    onFinished: (values?: Values) => void;
    startFrom?: number;
    /** Steps that this flow does without. */
    skipSteps?: readonly number[];
    /** Called before the flow goes on to another step. */
    onNextSubStep?: () => void;
};

const NO_STEPS: readonly number[] = [];

/** Leads through the steps of a form within one screen. The last step shows all answers and opens any step again. */
export function useSubStep<StepProps extends object, Values = unknown>({
    bodyContent,
    onFinished,
    startFrom = 0,
    skipSteps = NO_STEPS,
    onNextSubStep = () => {},
}: SubStepSettings<StepProps, Values>) {
    const [screenIndex, setScreenIndex] = useState(startFrom);
    const isEditing = useRef(false);
    const answeredUpTo = useRef(startFrom);
    // Who has gone back leafs through their answers with the same button.
    useSceneChange(screenIndex, screenIndex < answeredUpTo.current);

    if (skipSteps.length === bodyContent.length) {
        throw new Error('All steps are skipped');
    }
    const isShown = (index: number) => !skipSteps.includes(index);
    const shownIndexes = bodyContent.map((_step, index) => index).filter(isShown);
    const lastScreenIndex = shownIndexes.at(-1) ?? 0;

    const goTo = (index: number, isForEditing: boolean) => {
        isEditing.current = isForEditing;
        setScreenIndex(index);
    };

    const prevScreen = () => {
        const previous = shownIndexes.findLast((index) => index < screenIndex);
        if (previous !== undefined) {
            setScreenIndex(previous);
        }
    };

    const nextScreen = (values?: Values) => {
        if (isEditing.current) {
            goTo(lastScreenIndex, false);
            return;
        }
        const next = shownIndexes.find((index) => index > screenIndex);
        if (screenIndex === lastScreenIndex || next === undefined) {
            onFinished(values);
            return;
        }
        onNextSubStep();
        answeredUpTo.current = Math.max(answeredUpTo.current, next);
        setScreenIndex(next);
    };

    return {
        componentToRender: bodyContent[screenIndex],
        isEditing: isEditing.current,
        screenIndex,
        prevScreen,
        nextScreen,
        lastScreenIndex,
        moveTo: (stepIndex: number, isForEditing = true) => goTo(stepIndex, isForEditing),
        resetScreenIndex: (stepIndex = 0) => goTo(stepIndex, false),
        goToTheLastStep: () => goTo(lastScreenIndex, false),
    };
}
