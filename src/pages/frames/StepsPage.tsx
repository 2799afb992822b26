import {type ComponentType, useEffect, useEffectEvent} from 'react';
import {InteractiveStepWrapper, type InteractiveStepWrapperProps} from '@/components/kit/forms/InteractiveStepWrapper';
import {type SubStepProps, useSubStep} from '@/hooks/input/useSubStep';
import {useHandleBackButton} from '@/hooks/navigation/useHandleBackButton';
import type {FormKey} from '@/KORUNDKEYS';
import {clearErrorFields, clearErrors} from '@/libs/actions/FormActions';
import {Navigation} from '@/libs/Navigation';

export type StepsPageProps<Values, Extra> = Pick<InteractiveStepWrapperProps, 'startStepIndex' | 'stepNames'> & {
    testID: string;
    title: string;
    subtitle?: string;
    /** Holds the answers. */
    formID: FormKey<Values>;
    /** One question each. The last one shows all answers and leads back to any of them. */
    steps: ReadonlyArray<ComponentType<Extra & SubStepProps<Partial<Values>>>>;
    /** What every step gets besides. */
    stepProps?: Extra;
    /** The first question without an answer, when the flow is taken up again. */
    startFrom?: number;
    /** Questions that this person isn't asked. */
    skipSteps?: readonly number[];
    /** A question whose answer was refused. It opens, and leads back to the summary. */
    refusedStep?: number;
    /** Runs with every step forward, for flows that save answers on the way. */
    onNextStep?: () => void;
    onFinish: (values?: Partial<Values>) => void;
    /** Back from the first question. */
    onLeave?: () => void;
};

const NO_STEPS: readonly number[] = [];

/**
 * Leads through the questions of a flow on one page. Back goes to the question before; from an answer that is being changed, to the summary.
 * For flows whose step stands in a record, that record says which one is drawn, and they do without this.
 */
export function StepsPage<Values, Extra extends object = object>({
    testID,
    title,
    subtitle,
    formID,
    steps,
    stepProps,
    startFrom,
    skipSteps = NO_STEPS,
    refusedStep,
    onNextStep,
    onFinish,
    onLeave = () => Navigation.goBack(),
    ...stages
}: StepsPageProps<Values, Extra>) {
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
    } = useSubStep<Extra & SubStepProps<Partial<Values>>, Partial<Values>>({
        bodyContent: steps,
        startFrom,
        skipSteps,
        onFinished: onFinish,
        onNextSubStep: () => {
            forgetErrors();
            onNextStep?.();
        },
    });

    const openRefused = useEffectEvent(() => {
        if (refusedStep !== undefined && refusedStep !== screenIndex) {
            moveTo(refusedStep);
        }
    });
    // biome-ignore lint/correctness/useExhaustiveDependencies: each refusal opens its question once
    useEffect(() => openRefused(), [refusedStep]);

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
            // Where each question is a stage of its own, the stage goes along.
            startStepIndex={screenIndex}
            {...stages}
            wrapperID={testID}
            headerTitle={title}
            headerSubtitle={subtitle}
            handleBackButtonPress={goBack}
            shouldEnableMaxHeight
        >
            {!!Step && <Step {...(stepProps as Extra)} isEditing={isEditing} onNext={nextScreen} onMove={moveTo} screenIndex={screenIndex} />}
        </InteractiveStepWrapper>
    );
}
