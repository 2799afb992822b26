/*
 * Lists the chats of the inbox in a windowed list, each row computing its option from its own
 * report. Two things are kept beside the data: the offset at which scrolling came to rest, and the
 * row the keyboard was last on. Together with the active chat they decide which single row the Tab
 * key reaches. Offsets are saved per route, so the list opens again where it was left.
 */
import {useRoute} from '@react-navigation/native';
import {memo, useCallback, useEffect, useEffectEvent, useLayoutEffect, useRef, useState} from 'react';
import type {KeyDownEvent, StyleProp, ViewStyle} from 'react-native';
import {WindowedList, type WindowedListHandle} from '@/components/kit/lists/WindowedList';
import {useScrollEventEmitter} from '@/hooks/layout/useScrollEventEmitter';
import {useScrollOffset} from '@/hooks/layout/useScrollOffset';
import {useWindowDimensions} from '@/hooks/layout/useWindowDimensions';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import {useComputed} from '@/hooks/store/useComputed';
import {getOptionData} from '@/libs/model/SidebarUtils';
import {getReport} from '@/libs/records/reports';
import {getRowHeight, type OptionMode} from './OptionRowContent';
import {OptionRowLHN, type OptionRowLHNProps} from './OptionRowLHN';

/** A row follows its own report, so that a new message draws no other. */
const OptionRowLHNData = memo(({reportID, ...props}: Omit<OptionRowLHNProps, 'optionItem'> & {reportID: string}) => {
    // Without an option the row draws nothing, but its ID stays in data and still counts for the
    // indexes below.
    const option = useComputed(() => getOptionData(getReport(reportID)), [reportID]);
    return option ? <OptionRowLHN {...props} optionItem={option} /> : null;
});

type LHNOptionsListProps = Pick<OptionRowLHNProps, 'onSelectRow' | 'canOpenMenu'> & {
    data: readonly string[];
    optionMode: OptionMode;
    /** The chat whose row is marked. */
    activeReportID?: string;
    contentContainerStyles?: StyleProp<ViewStyle>;
    onFirstItemRendered: () => void;
};

const getKey = (reportID: string) => reportID;

/**
 * A result may lie outside the list, such as -1 for ArrowUp on the first row. The caller then
 * finds no report and leaves the key alone, so the moves do not wrap around.
 */
const MOVES: Readonly<Record<string, (index: number, count: number) => number>> = {
    ArrowUp: (index) => index - 1,
    ArrowDown: (index) => index + 1,
    Home: () => 0,
    End: (_index, count) => count - 1,
};

/** The rows of the inbox. They are one stop of the Tab key; the arrow keys move among them. */
export function LHNOptionsList({data, optionMode, activeReportID, contentContainerStyles, onSelectRow, canOpenMenu, onFirstItemRendered}: LHNOptionsListProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {windowHeight} = useWindowDimensions();
    const route = useRoute();
    const {getScrollOffset, saveScrollOffset} = useScrollOffset();
    const list = useRef<WindowedListHandle>(null);
    const rowHeight = getRowHeight(optionMode);

    const [restingOffset, setRestingOffset] = useState(() => getScrollOffset(route) ?? 0);
    const emitScrolling = useScrollEventEmitter(() => setRestingOffset(getScrollOffset(route) ?? 0));
    const onOffsetChange = (offset: number) => {
        // Saving comes first, because the callback of the emitter reads the saved offset back.
        saveScrollOffset(route, offset);
        emitScrolling();
    };
    const restoreOffset = useEffectEvent(() => list.current?.scrollToOffset(restingOffset));
    // This runs once, before the first paint, so the list does not show its top and then jump.
    // Later offsets come from the user and must not be restored.
    useLayoutEffect(() => restoreOffset(), []);
    useEffect(onFirstItemRendered, [onFirstItemRendered]);

    const [keyboard, setKeyboard] = useState<{reportID: string; isThere: boolean}>();
    const moveByKey = useStableCallback((from: string, event: KeyDownEvent) => {
        const index = MOVES[event.nativeEvent.key]?.(data.indexOf(from), data.length) ?? -1;
        const reportID = data[index];
        if (reportID) {
            event.preventDefault();
            // The row moved to may be out of sight and not drawn, so the list scrolls there before
            // the state asks that row to take the keyboard.
            list.current?.scrollToIndex(index);
            setKeyboard({reportID, isThere: true});
        }
    });
    // The blur of the old row can arrive when the keyboard is already on a new one, whose state is
    // then kept. If the row is still the last one, it only loses isThere and remains the place
    // where Tab returns.
    const leave = useCallback((reportID: string) => setKeyboard((last) => (last?.reportID === reportID ? {reportID, isThere: false} : last)), []);

    // Only the rows in sight are sure to be drawn.
    const firstInSight = Math.min(Math.ceil(restingOffset / rowHeight), data.length - 1);
    // With rows of 64, an offset of 100 and a window of 640, the first row wholly in sight is 2
    // and the slice takes ten rows, 2 to 11. The cap at the last index leaves one row even if the
    // list has become shorter than the offset.
    const inSight = data.slice(firstInSight, firstInSight + Math.ceil(windowHeight / rowHeight));
    // The keyboard's last row goes before the active chat, but either counts only while in sight.
    // Otherwise the first row in sight takes over, as Tab could not reach a row that is not drawn.
    const tabStop = [keyboard?.reportID, activeReportID].find((reportID) => !!reportID && inSight.includes(reportID)) ?? inSight[0];

    const getKind = useCallback(() => optionMode, [optionMode]);
    const getExpectedLength = useCallback(() => rowHeight, [rowHeight]);

    return (
        <WindowedList
            ref={list}
            testID="lhn-options-list"
            role="list"
            accessibilityLabel={translate('sidebarScreen.listOfChats')}
            style={styles.flex1}
            contentContainerStyle={[styles.sidebarListContainer, contentContainerStyles]}
            keyboardShouldPersistTaps="always"
            data={data}
            getKey={getKey}
            getKind={getKind}
            getExpectedLength={getExpectedLength}
            shouldKeepPlace
            onOffsetChange={onOffsetChange}
            renderItem={(reportID) => (
                <OptionRowLHNData
                    reportID={reportID}
                    viewMode={optionMode}
                    isActive={reportID === activeReportID}
                    isTabStop={reportID === tabStop}
                    hasKeyboard={reportID === keyboard?.reportID && keyboard.isThere}
                    canOpenMenu={canOpenMenu}
                    onSelectRow={onSelectRow}
                    onKeyDown={moveByKey}
                    onBlur={leave}
                />
            )}
        />
    );
}
