/*
 * Asks the identity questions one at a time and sends the collected answers in a single call. The
 * number of given answers doubles as the index of the current question, so storing an answer moves
 * the form on. At each submit completeAnswers decides whether another question follows or the list
 * can go out. Once it has gone out, the question is hidden and the list is kept, so that the
 * button can send it again. The loading state and the server's message come from the stored form.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {RadioButtons, type RadioChoice} from '@/components/kit/buttons/RadioButtons';
import {FormAlertWithSubmitButton} from '@/components/kit/forms/FormAlertWithSubmitButton';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useSceneChange} from '@/hooks/navigation/useSceneChange';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {answerQuestionsForWallet, type IdentityAnswer} from '@/libs/actions/Wallet';
import {getLatestErrorMessage} from '@/libs/text/ErrorUtils';
import type {WalletAdditionalQuestionDetails} from '@/types';
import {canSkip, completeAnswers, SKIP_QUESTION_TEXT} from './answerQuestion';

type SingleChoiceQuestionProps = {
    prompt: string;
    possibleAnswers: readonly RadioChoice[];
    currentQuestionIndex: number;
    onInputChange: (value: string) => void;
    errorText?: string;
    forwardedFSClass?: string;
};

function SingleChoiceQuestion({prompt, possibleAnswers, currentQuestionIndex, onInputChange, errorText, forwardedFSClass}: SingleChoiceQuestionProps) {
    const styles = useThemeStyles();
    return (
        <View style={styles.gap4}>
            <Text role={CONST.ROLE.HEADER} aria-level={2} style={styles.textHeadlineLineHeightXXL}>
                {prompt}
            </Text>
            <RadioButtons
                // Nothing is chosen yet when another question comes.
                key={currentQuestionIndex}
                accessibilityLabel={prompt}
                items={possibleAnswers}
                onPress={onInputChange}
                errorText={errorText}
                forwardedFSClass={forwardedFSClass}
            />
        </View>
    );
}

/** Questions that only the person can answer, one after the other. */
export function IdologyQuestions({questions, idNumber}: {questions: readonly WalletAdditionalQuestionDetails[]; idNumber: string}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [form] = useKorund(KORUNDKEYS.FORMS.WALLET_ADDITIONAL_DETAILS);
    const [answers, setAnswers] = useState<readonly IdentityAnswer[]>([]);
    const [chosen, setChosen] = useState('');
    const [hasError, setHasError] = useState(false);
    /** Everything is answered, and on its way. */
    const [complete, setComplete] = useState<IdentityAnswer[]>();
    const index = answers.length;
    const question = questions[index];
    useSceneChange(index);

    const submit = () => {
        // The list is settled by now, so a retry sends it unchanged, with no choice checked or
        // appended.
        if (complete) {
            answerQuestionsForWallet(complete, idNumber);
            return;
        }
        // Skipping is a choice of its own, so an empty value means that nothing was pressed. The
        // message goes away with the next press on a choice.
        if (!chosen) {
            setHasError(true);
            return;
        }
        const given = [...answers, {question: question?.type ?? '', answer: chosen}];
        const whole = completeAnswers(questions, given);
        if (whole) {
            // The answers state stays as it was, although the list is whole. Adding the last
            // answer there could push the index past the last question, and then nothing would be
            // drawn, not even the button for a retry.
            answerQuestionsForWallet(whole, idNumber);
            setComplete(whole);
        } else {
            setAnswers(given);
            // The radio buttons start afresh for the next question. If the old choice stayed here,
            // pressing the button at once would submit it for a question it doesn't belong to.
            setChosen('');
        }
    };
    // Reached with an empty list of questions. The hooks stand above this return because they have
    // to run in each render.
    if (!question) {
        return null;
    }
    // The skip choice is there until one question has been skipped. Its value is the fixed text
    // that the counting in answerQuestion compares with, so only its label may be translated.
    const possibleAnswers = [
        ...question.answer.map((answer) => ({value: answer, label: answer})),
        ...(canSkip(answers) ? [{value: SKIP_QUESTION_TEXT, label: translate('additionalDetailsStep.skip')}] : []),
    ];
    return (
        <>
            <ScrollView style={styles.flex1} contentContainerStyle={[styles.ph5, styles.gap4]}>
                {!complete && (
                    <SingleChoiceQuestion
                        prompt={question.prompt}
                        possibleAnswers={possibleAnswers}
                        currentQuestionIndex={index}
                        onInputChange={(answer) => {
                            setChosen(answer);
                            setHasError(false);
                        }}
                        errorText={hasError ? translate('additionalDetailsStep.chooseAnswer') : ''}
                        forwardedFSClass={CONST.FULLSTORY.CLASS.MASK}
                    />
                )}
                <Text style={styles.textSupportingNormal}>{translate('additionalDetailsStep.whyWeAsk')}</Text>
            </ScrollView>
            <FixedFooter style={styles.pt3}>
                <FormAlertWithSubmitButton
                    buttonText={translate(complete ? 'bankAccount.tryAgain' : 'common.next')}
                    message={getLatestErrorMessage(form)}
                    isLoading={!!form?.isLoading}
                    onSubmit={submit}
                />
            </FixedFooter>
        </>
    );
}
