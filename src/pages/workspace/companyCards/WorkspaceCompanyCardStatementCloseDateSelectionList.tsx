/*
 * Asks when a statement closes, in one or two pages built on `ChoiceStep`. The first offers the
 * last day, the last business day or a custom day; the custom one opens a second page with the
 * days of the month. The first answer and the flag for the open page live in the outer component,
 * so they outlast the switch between the pages. Nothing reaches the caller's `onSubmit` until a
 * final answer is confirmed.
 */
import {useState} from 'react';
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useSceneChange} from '@/hooks/navigation/useSceneChange';
import {useFollowedState} from '@/hooks/react/useFollowedState';
import {useNetwork} from '@/hooks/store/useNetwork';
import {ChoiceStep} from './ChoiceStep';

const {CUSTOM_DAY_OF_MONTH, LAST_BUSINESS_DAY_OF_MONTH, LAST_DAY_OF_MONTH} = CONST.COMPANY_CARDS.STATEMENT_CLOSE_DATE;
/** Every month has it. */
const LAST_CLOSE_DAY = 28;

type CloseDateListProps = {
    testID: string;
    title: string;
    confirmText: string;
    /** One of `STATEMENT_CLOSE_DATE`, or a day of the month. */
    defaultDate?: number | string;
    /**
     * When false, the submit buttons of both pages are disabled while offline.
     */
    enabledWhenOffline: boolean;
    /**
     * Exactly one argument is set: a custom day 15 arrives as (undefined, 15), the last day of the
     * month as (`LAST_DAY_OF_MONTH`, undefined).
     */
    onSubmit: (statementPeriodEnd: string | undefined, statementPeriodEndDay: number | undefined) => void;
    onBackButtonPress: () => void;
};

/**
 * The day page gets its default already turned into a number, the offline rule already turned into
 * a button state, and submits a plain day.
 */
type DayListProps = Omit<CloseDateListProps, 'defaultDate' | 'enabledWhenOffline' | 'onSubmit'> & {
    defaultDay: number | undefined;
    isButtonDisabled: boolean;
    onSubmit: (day: number) => void;
};

function CustomCloseDateSelectionList({defaultDay, confirmText, onSubmit, ...page}: DayListProps) {
    const {translate} = useLocalize();
    // Indexes 0 to 27 become days 1 to 28.
    const days = Array.from({length: LAST_CLOSE_DAY}, (_day, index) => index + 1);
    // `ChoiceStep` works with strings, so day 15 goes in as "15" and comes back through `Number`
    // as 15. A default beyond the list, such as 31, matches no row and leaves the question
    // unanswered.
    return (
        <ChoiceStep
            {...page}
            question={translate('workspace.companyCards.settings.customDay')}
            choices={days.map((day) => ({value: String(day), text: translate('workspace.companyCards.settings.dayOfMonth', {day})}))}
            initialValue={defaultDay === undefined ? undefined : String(defaultDay)}
            buttonText={confirmText}
            error={translate('workspace.companyCards.settings.customDayError')}
            onNext={(day) => onSubmit(Number(day))}
        />
    );
}

/** When the statement of a feed's cards closes. */
export function WorkspaceCompanyCardStatementCloseDateSelectionList({
    defaultDate = LAST_DAY_OF_MONTH,
    confirmText,
    enabledWhenOffline,
    onSubmit,
    onBackButtonPress,
    ...page
}: CloseDateListProps) {
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    // Both 15 and "15" give 15. A word gives NaN, and that, like 0, becomes undefined, meaning no
    // custom day.
    const defaultDay = Number(defaultDate) || undefined;
    // A numeric default selects the custom option; a named one selects itself.
    const [chosen, setChosen] = useFollowedState<string>(defaultDay ? CUSTOM_DAY_OF_MONTH : String(defaultDate));
    const [isChoosingDay, setIsChoosingDay] = useState(false);
    useSceneChange(isChoosingDay);
    const isButtonDisabled = isOffline && !enabledWhenOffline;

    // Going back merely closes this page. The first one then reappears with the custom option
    // still chosen, because `chosen` is kept out here and not in `ChoiceStep`.
    if (isChoosingDay) {
        return (
            <CustomCloseDateSelectionList
                {...page}
                confirmText={confirmText}
                defaultDay={defaultDay}
                isButtonDisabled={isButtonDisabled}
                onSubmit={(day) => onSubmit(undefined, day)}
                onBackButtonPress={() => setIsChoosingDay(false)}
            />
        );
    }
    // Looking `chosen` up among the constants narrows a plain string to the values the choices
    // accept, and yields undefined for an unknown one. The button says "next" for the custom
    // option, which leads on to the days, and carries `confirmText` where pressing it submits. An
    // existing custom day is shown as that option's description.
    return (
        <ChoiceStep
            {...page}
            question={translate('workspace.companyCards.settings.closeDate')}
            text={translate('workspace.companyCards.settings.closeDateText')}
            choices={[
                {value: LAST_DAY_OF_MONTH, text: translate('workspace.companyCards.settings.lastDayOfMonth')},
                {value: LAST_BUSINESS_DAY_OF_MONTH, text: translate('workspace.companyCards.settings.lastBusinessDayOfMonth')},
                {
                    value: CUSTOM_DAY_OF_MONTH,
                    text: translate('workspace.companyCards.settings.customDay'),
                    description: defaultDay === undefined ? undefined : translate('workspace.companyCards.settings.dayOfMonth', {day: defaultDay}),
                },
            ]}
            initialValue={Object.values(CONST.COMPANY_CARDS.STATEMENT_CLOSE_DATE).find((date) => date === chosen)}
            buttonText={chosen === CUSTOM_DAY_OF_MONTH ? translate('common.next') : confirmText}
            isButtonDisabled={isButtonDisabled}
            onChange={setChosen}
            onNext={(date) => (date === CUSTOM_DAY_OF_MONTH ? setIsChoosingDay(true) : onSubmit(date, undefined))}
            onBackButtonPress={onBackButtonPress}
        />
    );
}
