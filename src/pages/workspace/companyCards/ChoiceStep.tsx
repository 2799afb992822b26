/*
 * Draws a question with radio answers and a submit button, bare or framed as a panel page. The
 * question keeps three pieces of state: the pressed answer, whether the error shows, and the
 * search text. Pressing a row marks the answer and reports it through `onChange`; the button then
 * hands it to `onNext` or shows the error. The framed variant keeps no state: it passes the
 * question's props inward and gives the remaining ones to `PanelPage`.
 */
import {type ReactNode, useMemo, useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {createTextSearch} from '@/common/createTextSearch';
import {Text} from '@/components/kit/basics/Text';
import {FormAlertWithSubmitButton} from '@/components/kit/forms/FormAlertWithSubmitButton';
import {RadioListItem, SelectionList} from '@/components/kit/lists/SelectionList';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useFollowedState} from '@/hooks/react/useFollowedState';
import {Parser} from '@/libs/text/Parser';
import {PanelPage, type PanelPageProps} from '@/pages/frames/PanelPage';

/**
 * Line limit handed to the list for the description under an answer.
 */
const MOST_LINES = 4;

/**
 * The `value` doubles as the row's list key, so it must be unique within `choices`. It must not be
 * an empty string either, since the submit handler takes a falsy value for no answer.
 */
export type StepChoice<Value extends string> = {
    value: Value;
    text: string;
    /** Other names by which it is found, and which nobody sees. */
    otherNames?: readonly string[];
    /** What helps to choose. */
    description?: string;
    /** The description, where it has markup. */
    descriptionHTML?: string;
    /**
     * Gets its right margin here, so callers pass the bare element.
     */
    leftElement?: ReactNode;
    isDisabled?: boolean;
};

/**
 * `Value` ties the answers, the initial value and both callbacks to one set of strings, so a
 * caller with literal values gets the same literals back in `onNext`.
 */
type ChoiceQuestionProps<Value extends string> = {
    question: string;
    text?: string;
    choices: ReadonlyArray<StepChoice<Value>>;
    /** Chosen as long as nobody has chosen anything here. */
    initialValue?: Value | null;
    buttonText?: string;
    /** Said when somebody goes on without a choice. */
    error?: string;
    /**
     * Blocks the button alone; rows stay selectable and still call `onChange`.
     */
    isButtonDisabled?: boolean;
    /** Below the last answer. */
    footer?: ReactNode;
    /**
     * Runs on a row press, before anything is submitted, so a parent can adapt the page to the
     * answer, such as its button text.
     */
    onChange?: (value: Value) => void;
    /**
     * Receives a value that is among the current `choices`, never null or undefined.
     */
    onNext: (value: Value) => void;
};

/** A question with the answers to choose from. Nothing happens before the button is pressed. */
export function ChoiceQuestion<Value extends string>({
    question,
    text,
    choices,
    initialValue,
    buttonText,
    error,
    isButtonDisabled,
    footer,
    onChange,
    onNext,
}: ChoiceQuestionProps<Value>) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // May hold null or a value that `choices` lacks, so the code below reads the checked `value`
    // instead.
    const [chosen, setChosen] = useFollowedState(initialValue);
    const [hasError, setHasError] = useState(false);
    const [searchText, setSearchText] = useState('');
    // With answers a and b and a stored c this is undefined: no row is selected and the button
    // shows the error. The test runs on all choices rather than the found ones, so an answer
    // hidden by the search can still be submitted.
    const value = choices.some((choice) => choice.value === chosen) ? chosen : undefined;
    // The searched text joins the visible name and the hidden ones: text "A" with other names "B"
    // and "C" is found through "A B C". It is rebuilt when the `choices` array changes identity.
    const find = useMemo(() => createTextSearch(choices, ({text: name, otherNames = []}) => [name, ...otherNames].join(' ')), [choices]);
    const found = find(searchText);
    // Counts all answers, not the found ones; otherwise typing could shrink the list below the
    // limit and take the search field away. A list exactly at the limit has the field.
    const hasSearch = choices.length >= CONST.STANDARD_LIST_ITEM_LIMIT;

    return (
        <>
            <View style={[styles.ph5, styles.pb3, styles.gap2]}>
                <Text role={CONST.ROLE.HEADER} aria-level={2} style={styles.textHeadlineLineHeightXXL}>
                    {question}
                </Text>
                {!!text && <Text style={styles.textSupportingNormal}>{text}</Text>}
            </View>
            <SelectionList
                data={found.map((choice) => ({
                    value: choice.value,
                    keyForList: choice.value,
                    text: choice.text,
                    alternateText: choice.descriptionHTML ? Parser.htmlToText(choice.descriptionHTML) : choice.description,
                    alternateHTML: choice.descriptionHTML,
                    leftElement: !!choice.leftElement && <View style={styles.mr3}>{choice.leftElement}</View>,
                    isSelected: choice.value === value,
                    isDisabled: choice.isDisabled,
                }))}
                ListItem={RadioListItem}
                initiallyFocusedItemKey={value}
                isRowMultilineSupported
                alternateNumberOfSupportedLines={MOST_LINES}
                textInputOptions={
                    hasSearch
                        ? {
                              label: translate('common.search'),
                              value: searchText,
                              onChangeText: setSearchText,
                              headerMessage: found.length === 0 ? translate('common.noResultsFound') : undefined,
                          }
                        : undefined
                }
                onSelectRow={(row) => {
                    // Choosing an answer also removes an error left by an earlier press of the
                    // button, and does not go on to the next step.
                    setChosen(row.value);
                    setHasError(false);
                    onChange?.(row.value);
                }}
                listFooterContent={footer}
                footerContent={
                    <FormAlertWithSubmitButton
                        buttonText={buttonText ?? translate('common.next')}
                        message={error ?? translate('workspace.companyCards.addNewCard.chooseOne')}
                        isAlertVisible={hasError}
                        isDisabled={isButtonDisabled}
                        enabledWhenOffline
                        onSubmit={() => {
                            // Sets the error when nothing valid is chosen and clears it otherwise,
                            // so going on never leaves an old message behind.
                            setHasError(!value);
                            if (value) {
                                onNext(value);
                            }
                        }}
                    />
                }
            />
        </>
    );
}

/** One question of a flow, on a page of its own. */
export function ChoiceStep<Value extends string>({
    question,
    text,
    choices,
    initialValue,
    buttonText,
    error,
    isButtonDisabled,
    footer,
    onChange,
    onNext,
    ...page
}: ChoiceQuestionProps<Value> & Omit<PanelPageProps, 'children'>) {
    // What is left in `page` belongs to the frame; `children` is omitted from the props because
    // the question takes that place.
    return (
        <PanelPage {...page}>
            <ChoiceQuestion
                question={question}
                text={text}
                choices={choices}
                initialValue={initialValue}
                buttonText={buttonText}
                error={error}
                isButtonDisabled={isButtonDisabled}
                footer={footer}
                onChange={onChange}
                onNext={onNext}
            />
        </PanelPage>
    );
}
