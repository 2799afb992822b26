/*
 * Shows a single-choice question as a radio list and hands the answer to its caller on continue.
 * The choice lives in local state until then, so selecting a row changes nothing outside except
 * clearing the error message. Continuing without a choice sets an error and does not call the
 * caller back.
 */
import {type ReactNode, useState} from 'react';
import {RadioListItem, SelectionList} from '@/components/kit/lists/SelectionList';
import {setOnboardingErrorMessage} from '@/libs/actions/Onboarding';
import {OnboardingButtons, OnboardingPage} from './OnboardingPage';

type QuestionPageProps<Value extends string> = {
    testID: string;
    title: string;
    text: string;
    /**
     * Each value also serves as the list key, so values must be unique within a question.
     */
    choices: ReadonlyArray<{value: Value; label: string; picture?: ReactNode}>;
    /** What was answered the last time. */
    value: Value | undefined;
    onBackButtonPress: () => void;
    onContinue: (value: Value) => void;
};

/** A question with one answer. */
export function QuestionPage<Value extends string>({choices, value, onContinue, ...page}: QuestionPageProps<Value>) {
    // The earlier answer is just the starting value; if the prop changes while the page stays
    // mounted, the selection does not follow it.
    const [chosen, setChosen] = useState(value);
    return (
        <OnboardingPage {...page}>
            <SelectionList
                data={choices.map((choice) => ({
                    value: choice.value,
                    keyForList: choice.value,
                    text: choice.label,
                    leftElement: choice.picture,
                    isSelected: choice.value === chosen,
                }))}
                ListItem={RadioListItem}
                initiallyFocusedItemKey={value}
                onSelectRow={(row) => {
                    setChosen(row.value);
                    // An error from an earlier attempt to continue no longer applies once a row is
                    // chosen.
                    setOnboardingErrorMessage(null);
                }}
            />
            <OnboardingButtons onContinue={() => (chosen ? onContinue(chosen) : setOnboardingErrorMessage('onboarding.errorSelection'))} />
        </OnboardingPage>
    );
}
