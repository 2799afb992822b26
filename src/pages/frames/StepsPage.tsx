import type {ComponentType} from 'react';
import {InteractiveStepWrapper, type InteractiveStepWrapperProps} from '@/components/kit/forms/InteractiveStepWrapper';
import {type SubStepProps, useSubStep} from '@/hooks/input/useSubStep';
import {useHandleBackButton} from '@/hooks/navigation/useHandleBackButton';
import type {FormKey} from '@/KORUNDKEYS';
import {clearErrorFields, clearErrors} from '@/libs/actions/FormActions';
import {Navigation} from '@/libs/Navigation';

type StepsPageProps<Values> = Pick<InteractiveStepWrapperProps, 'startStepIndex' | 'stepNames'> & {
    testID: string;
    title: string;
    subtitle?: string;
    /** Holds the answers. */
    formID: FormKey<Values>;
    /** One question each. The last one shows all answers and leads back to any of them. */
    steps: ReadonlyArray<ComponentType<SubStepProps<Partial<Values>>>>;
    /** The first question without an answer, when the flow is taken up again. */
    startFrom?: number;
    /** Questions that this person isn't asked. */
    skipSteps?: readonly number[];
    onFinish: (values?: Partial<Values>) => void;
    /** Back from the first question. */
    onLeave?: () => void;
};

const NO_STEPS: readonly number[] = [];

/**
 * Leads through the questions of a flow on one page. Back goes to the question before; from an answer that is being changed, to the summary.
 * For flows whose step stands in a record, that record says which one is drawn, and they do without this.
 */
export function StepsPage<Values>({
    testID,
    title,
    subtitle,
    formID,
    steps,
    startFrom,
    skipSteps = NO_STEPS,
    onFinish,
    onLeave = () => Navigation.goBack(),
    ...stages
}: StepsPageProps<Values>) {
    // What was wrong with one answer says nothing about the next.
    const forgetErrors = () => {
        clearErrors(formID);
        clearErrorFields(formID);
    };
    const {
        componentToRender: Step,
        isEditing,
        screenIndex,
        nextScreen,
        prevScreen,
        moveTo,
        goToTheLastStep,
    } = useSubStep<SubStepProps<Partial<Values>>, Partial<Values>>({
        bodyContent: steps,
        startFrom,
        skipSteps,
        onFinished: onFinish,
        onNextSubStep: forgetErrors,
    });

    const goBack = () => {
        forgetErrors();
        if (isEditing) {
            goToTheLastStep();
        } else if (steps.some((_step, index) => index < screenIndex && !skipSteps.includes(index))) {
            prevScreen();
        } else {
            onLeave();
        }
    };
    useHandleBackButton(() => {
        goBack();
        return true;
    });

    return (
        <InteractiveStepWrapper
            {...stages}
            wrapperID={testID}
            headerTitle={title}
            headerSubtitle={subtitle}
            handleBackButtonPress={goBack}
            shouldEnableMaxHeight
        >
            {!!Step && <Step isEditing={isEditing} onNext={nextScreen} onMove={moveTo} screenIndex={screenIndex} />}
        </InteractiveStepWrapper>
    );
}
