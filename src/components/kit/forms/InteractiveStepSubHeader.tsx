/*
 * Draws a row of numbered circles joined by lines and keeps the index of the current step in its
 * own state. A parent moves it through the ref's handle, or by passing a different startStepIndex,
 * which replaces whatever position the handle had reached. Colours, check marks and the values for
 * screen readers are derived from that one index on each render.
 */
import {Fragment, type Ref, useImperativeHandle, useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {clamp} from '@/common/NumberUtils';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {LedgerraIcons, StyleVariables} from '@/styles';

export type InteractiveStepSubHeaderHandle = {
    moveNext: () => void;
    movePrevious: () => void;
    /**
     * Counts from zero, unlike the numbers in the circles.
     */
    moveTo: (stepIndex: number) => void;
};

export type InteractiveStepSubHeaderProps = {
    /**
     * The names also serve as React keys, so they have to differ from each other. Only the current
     * one is announced, and none is drawn.
     */
    stepNames: readonly string[];
    startStepIndex?: number;
    ref?: Ref<InteractiveStepSubHeaderHandle>;
};

const CIRCLE = 28;

/** How far people are on a longer way: what is done, where they are, and what is to come. */
export function InteractiveStepSubHeader({stepNames, startStepIndex = 0, ref}: InteractiveStepSubHeaderProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const [currentStep, setCurrentStep] = useState(startStepIndex);
    // Some flows keep one frame around all their stages.
    const [givenStep, setGivenStep] = useState(startStepIndex);
    // Setting state during rendering makes React render again at once, before the old step is
    // painted. Storing the new index makes the condition false the next time, which ends the
    // repetition.
    if (givenStep !== startStepIndex) {
        setGivenStep(startStepIndex);
        setCurrentStep(startStepIndex);
    }

    // Keeps the index on an existing step: with four names, moveNext on the last one asks for 4
    // and stays at 3.
    const moveTo = (stepIndex: number) => setCurrentStep(clamp(stepIndex, 0, stepNames.length - 1));
    // There is no dependency list, so the handle is renewed with each render. With an empty one,
    // moveNext would go on counting from the first step it saw.
    useImperativeHandle(ref, () => ({moveNext: () => moveTo(currentStep + 1), movePrevious: () => moveTo(currentStep - 1), moveTo}));

    // The whole row is one element for screen readers. Its values count from one: step index 0 of
    // four names is reported as 1 out of 4.
    return (
        <View
            accessible
            role={CONST.ROLE.PROGRESSBAR}
            accessibilityLabel={stepNames[currentStep]}
            aria-valuemin={1}
            aria-valuemax={stepNames.length}
            aria-valuenow={currentStep + 1}
            style={[styles.flexRow, styles.alignItemsCenter, styles.justifyContentCenter, styles.h100]}
        >
            {stepNames.map((name, index) => {
                // With four steps and currentStep 2, circles 0 and 1 are filled and checked, 2 has
                // only a coloured frame, and 3 is plain. The lines leading to 1 and 2 are
                // coloured, the one to 3 is not.
                const isDone = index < currentStep;
                const isCurrent = index === currentStep;
                const frameColor = isDone || isCurrent ? theme.success : theme.border;
                return (
                    <Fragment key={name}>
                        {index > 0 && <View style={{flex: 1, maxWidth: 48, height: 2, backgroundColor: index <= currentStep ? theme.success : theme.border}} />}
                        <View
                            style={[
                                styles.alignItemsCenter,
                                styles.justifyContentCenter,
                                {
                                    width: CIRCLE,
                                    height: CIRCLE,
                                    borderRadius: CIRCLE / 2,
                                    borderWidth: 2,
                                    borderColor: frameColor,
                                    backgroundColor: isDone ? theme.success : theme.transparent,
                                },
                            ]}
                        >
                            {isDone ? (
                                <Icon
                                    src={LedgerraIcons.Checkmark}
                                    fill={theme.iconOnSuccess}
                                    width={StyleVariables.iconSizeSmall}
                                    height={StyleVariables.iconSizeSmall}
                                />
                            ) : (
                                <Text style={[styles.textMicroBold, !isCurrent && styles.textSupporting]}>{index + 1}</Text>
                            )}
                        </View>
                    </Fragment>
                );
            })}
        </View>
    );
}
