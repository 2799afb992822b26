/*
 * Renders one month as a grid of day buttons and reports the pressed day as text. The state
 * dateInView drives nearly everything: the title, the weeks, the height of the grid and whether
 * the month arrows work. The arrows, the year picker and the arrow keys all move the calendar by
 * setting it. The chosen day is not kept here; it comes from value, so the parent has to pass the
 * new one back for it to be marked.
 */
import {addDays} from 'date-fns/addDays';
import {addMonths} from 'date-fns/addMonths';
import {endOfMonth} from 'date-fns/endOfMonth';
import {getDaysInMonth} from 'date-fns/getDaysInMonth';
import {isSameDay} from 'date-fns/isSameDay';
import {setYear} from 'date-fns/setYear';
import {startOfDay} from 'date-fns/startOfDay';
import {startOfMonth} from 'date-fns/startOfMonth';
import {subMonths} from 'date-fns/subMonths';
import {type ComponentType, useEffect, useEffectEvent, useLayoutEffect, useRef, useState} from 'react';
import {View, type ViewProps} from 'react-native';
import Animated, {useAnimatedStyle, useDerivedValue, withTiming} from 'react-native-reanimated';
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {PressableWithFeedback, PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useControlGroupKeys} from '@/hooks/input/useControlGroupKeys';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {LedgerraIcons} from '@/styles';
import {ArrowIcon} from './ArrowIcon';
import {formatDay, getDefaultMaxDate, getDefaultMinDate, getFirstDateInView, getMonthTitle, getWeekdays, isDaySelectable, parseDay} from './calendarDates';
import {Day, type DayProps} from './Day';
import {generateMonthMatrix} from './generateMonthMatrix';
import {getYearEntries, YearPickerModal} from './YearPickerModal';

const RESIZE_MS = 150;
const DAYS_IN_WEEK = 7;

export type CalendarPickerProps = {
    /**
     * A text that is no date counts as no value: no day is marked and the calendar opens at today,
     * moved into the limits where needed.
     */
    value?: string | Date;
    /**
     * Both limits count as whole days, so their time of day does not matter.
     */
    minDate?: Date;
    maxDate?: Date;
    /** With them no other day can be chosen. */
    selectableDates?: readonly string[];
    /** Gets the day as forms write it. */
    onSelected?: (day: string) => void;
    /** Gives the keyboard to the chosen day when the calendar appears. */
    autoFocus?: boolean;
    /** Hears each key before a day does. True keeps it from the day. */
    onKey?: (key: string) => boolean;
    /** Draws one day. */
    DayComponent?: ComponentType<DayProps>;
};

/** One month, to choose a day from. */
export function CalendarPicker({value, minDate, maxDate, selectableDates, onSelected, autoFocus = false, onKey, DayComponent = Day}: CalendarPickerProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate, preferredLocale} = useLocalize();
    // Worked out once for each mounted calendar, because the defaults are made from the current
    // time and would otherwise be new dates on each render.
    const [defaultLimits] = useState(() => ({minDate: getDefaultMinDate(), maxDate: getDefaultMaxDate()}));
    const limits = {minDate: minDate ?? defaultLimits.minDate, maxDate: maxDate ?? defaultLimits.maxDate, selectableDates};

    // Its month is the one shown, and its day is the one that autoFocus goes to. The value is read
    // only for the first render: a later value moves the mark but not the month in view.
    const [dateInView, setDateInView] = useState(() => getFirstDateInView(value, limits));
    const [isYearPickerVisible, setIsYearPickerVisible] = useState(false);
    const selectedDate = parseDay(value);
    const year = dateInView.getFullYear();
    const month = dateInView.getMonth();
    // Months count from 0 here, so February is 1. The cells before the first and after the last
    // day are undefined.
    const weeks = generateMonthMatrix(year, month);

    // There is a month before only if the first allowed day lies before the 1st in view. With a
    // minimum of 9 March, April can go back, but March cannot, as 9 March is not before 1 March.
    const hasPreviousMonth = startOfDay(limits.minDate) < startOfMonth(dateInView);
    // The end of the month is its last millisecond, so a maximum on 31 March gives no next month
    // in March, while one on 1 April does.
    const hasNextMonth = startOfDay(limits.maxDate) > endOfMonth(dateInView);

    // A month takes four to six rows, and the grid glides to the new height instead of jumping.
    // February 2027 starts on a Monday and needs just four.
    const gridHeight = weeks.length * styles.calendarWeekContainer.height;
    const animatedHeight = useDerivedValue(() => withTiming(gridHeight, {duration: RESIZE_MS}));
    const gridStyle = useAnimatedStyle(() => ({height: animatedHeight.get()}));

    const chooseYear = (chosenYear: number) => {
        // From 29 February another year would lead to March.
        setDateInView(setYear(startOfMonth(dateInView), chosenYear));
        // The new month is set first and the picker is closed a frame later.
        requestAnimationFrame(() => setIsYearPickerVisible(false));
    };

    // The arrow keys lead on into the month before and the month after.
    const dayToFocus = useRef<number>(undefined);
    const {getControlProps, focusControl} = useControlGroupKeys({
        count: getDaysInMonth(dateInView),
        itemsPerRow: DAYS_IN_WEEK,
        // The index counts from 0 at the 1st of the month in view and may lie outside it. In
        // March, 34 is a week below the 28th and gives 4 April; -5 is a week above the 3rd and
        // gives 24 February in 2026.
        onLeave: (index) => {
            const date = addDays(startOfMonth(dateInView), index);
            // The date is at midnight, so the limits are cut to midnight too; a minimum at 15:00
            // would otherwise shut out its own day. Beyond the limits the month stays as it is.
            if (date >= startOfDay(limits.minDate) && date <= startOfDay(limits.maxDate)) {
                dayToFocus.current = date.getDate();
                setDateInView(date);
            }
        },
    });
    // biome-ignore lint/correctness/useExhaustiveDependencies: the days of another month are there after the change
    useLayoutEffect(() => {
        // Only a move by arrow key leaves a day here. It is cleared after use, so that the month
        // buttons and the year picker do not pull the focus into the grid later. Day 4 is control
        // 3, as controls count from 0.
        if (dayToFocus.current !== undefined) {
            focusControl(dayToFocus.current - 1);
            dayToFocus.current = undefined;
        }
    }, [dateInView, focusControl]);

    // An effect event sees the current dateInView without making it a dependency, so paging
    // through the months does not move the focus again.
    const focusChosenDay = useEffectEvent(() => focusControl(dateInView.getDate() - 1));
    useEffect(() => {
        // The dialog around it takes the focus first.
        const frame = autoFocus ? requestAnimationFrame(() => focusChosenDay()) : undefined;
        // Cancels a frame that has not run yet, so a calendar that is gone by then is not asked to
        // focus a day.
        return () => (frame === undefined ? undefined : cancelAnimationFrame(frame));
    }, [autoFocus]);

    // Runs in the capture phase, before the handlers of the day that has the focus, which is why
    // stopping the event here keeps the key from it. While Control or Meta is held, onKey is not
    // asked, and shortcuts other than A pass through.
    const hearKey: ViewProps['onKeyDownCapture'] = (event) => {
        const {key, ctrlKey, metaKey} = event.nativeEvent;
        // Control and A would mark the whole page behind the calendar
        if (ctrlKey || metaKey ? key === 'a' : onKey?.(key)) {
            event.preventDefault();
            event.stopPropagation();
        }
    };

    // Gives midnight of that day, which isDaySelectable relies on when it compares with the start
    // of the limits. startOfMonth returns a new date, so setDate leaves the state untouched.
    const getDate = (day: number) => {
        const date = startOfMonth(dateInView);
        date.setDate(day);
        return date;
    };

    const renderDay = (day: number | undefined, weekday: number) => {
        // The column is part of the key because a week can hold several empty cells, which would
        // otherwise share "day-undefined".
        const key = `${weekday}_day-${day}`;
        if (day === undefined) {
            return (
                <View key={key} style={styles.calendarDayRoot}>
                    <DayComponent disabled />
                </View>
            );
        }
        const date = getDate(day);
        // Covers the limits and selectableDates alike, so a day can be in view and still refuse
        // the press.
        const isDisabled = !isDaySelectable(date, limits);
        // Compares by calendar day, since a value passed as a Date may carry a time.
        const isSelected = !!selectedDate && isSameDay(date, selectedDate);
        return (
            <PressableWithoutFeedback
                key={key}
                {...getControlProps(day - 1)}
                role="button"
                accessibilityLabel={String(day)}
                aria-selected={isSelected}
                tabIndex={0}
                disabled={isDisabled}
                onPress={() => onSelected?.(formatDay(date))}
                style={styles.calendarDayRoot}
                dataSet={{[CONST.SELECTION_SCRAPER_HIDDEN_ELEMENT]: true}}
            >
                {({hovered, pressed}) => (
                    <DayComponent selected={isSelected} disabled={isDisabled} hovered={hovered} pressed={pressed}>
                        {day}
                    </DayComponent>
                )}
            </PressableWithoutFeedback>
        );
    };

    // The year picker stands outside the view that listens with hearKey, so typing in its search
    // field is neither passed to onKey nor robbed of Control and A.
    return (
        <>
            <View onKeyDownCapture={hearKey} style={styles.pb2}>
                <View style={styles.calendarHeader} {...{dataSet: {[CONST.SELECTION_SCRAPER_HIDDEN_ELEMENT]: true}}}>
                    <PressableWithFeedback
                        role="button"
                        accessibilityLabel={`${getMonthTitle(dateInView, preferredLocale)}, ${translate('yearPickerPage.selectYear')}`}
                        onPress={() => setIsYearPickerVisible(true)}
                        style={[styles.flexRow, styles.alignItemsCenter, styles.gap1, styles.br2, styles.pv2, styles.ph2]}
                        hoverStyle={styles.hoveredComponentBG}
                        testID="calendar-year-button"
                    >
                        <Text style={styles.headerText} testID="calendar-title">
                            {getMonthTitle(dateInView, preferredLocale)}
                        </Text>
                        <Icon src={LedgerraIcons.DownArrow} fill={theme.icon} small />
                    </PressableWithFeedback>
                    <View style={[styles.flexRow, styles.gap1]}>
                        <PressableWithFeedback
                            role="button"
                            accessibilityLabel={translate('accessibilityHints.previousMonth')}
                            disabled={!hasPreviousMonth}
                            onPress={() => setDateInView(subMonths(dateInView, 1))}
                            style={[styles.br2, styles.p1]}
                            hoverStyle={styles.hoveredComponentBG}
                            testID="prev-month-arrow"
                        >
                            <ArrowIcon disabled={!hasPreviousMonth} direction={CONST.DIRECTION.LEFT} />
                        </PressableWithFeedback>
                        <PressableWithFeedback
                            role="button"
                            accessibilityLabel={translate('accessibilityHints.nextMonth')}
                            disabled={!hasNextMonth}
                            onPress={() => setDateInView(addMonths(dateInView, 1))}
                            style={[styles.br2, styles.p1]}
                            hoverStyle={styles.hoveredComponentBG}
                            testID="next-month-arrow"
                        >
                            <ArrowIcon disabled={!hasNextMonth} />
                        </PressableWithFeedback>
                    </View>
                </View>
                <View style={[styles.calendarBody, styles.flexRow, styles.pb1]}>
                    {getWeekdays(preferredLocale).map(({short, long}) => (
                        <View key={long} style={[styles.flex1, styles.alignItemsCenter]} aria-label={long}>
                            <Text style={styles.textMicroSupporting}>{short}</Text>
                        </View>
                    ))}
                </View>
                <Animated.View style={[styles.calendarBody, styles.overflowHidden, gridStyle]}>
                    {weeks.map((week) => (
                        <View key={`week-${week.join(',')}`} style={styles.calendarWeekContainer}>
                            {week.map(renderDay)}
                        </View>
                    ))}
                </Animated.View>
            </View>
            <YearPickerModal
                isVisible={isYearPickerVisible}
                years={getYearEntries(limits.minDate.getFullYear(), limits.maxDate.getFullYear(), year)}
                currentYear={year}
                onYearChange={chooseYear}
                onClose={() => setIsYearPickerVisible(false)}
            />
        </>
    );
}
