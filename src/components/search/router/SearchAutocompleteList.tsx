/*
 * Draws the sections as one scrolling listbox and keeps the marked row in view. Rows are counted
 * through all sections, and that count decides both which row is marked and its native ID, which
 * has the same form as the `markedRowID` that `useSearchField` gives to the field. Scroll and
 * layout events note the visible part in a ref, and the effect reads it when the mark moves. The
 * skeleton stands below whatever rows there already are.
 */
import {useEffect, useRef} from 'react';
import {type ScrollViewInstance, type StyleProp, View, type ViewInstance, type ViewStyle} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {OptionsListSkeletonView} from '@/components/kit/status/Skeletons';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import type {SearchRouterRow} from '@/libs/model/SearchAutocompleteUtils';
import {SearchRouterItem} from './SearchRouterItem';
import type {AutocompleteSection} from './useAutocompleteSections';

/** So that the title above a section's first row comes into view with it. */
const ROOM_ABOVE = 40;

export type SearchAutocompleteListProps = {
    listID: string;
    sections: readonly AutocompleteSection[];
    /** Counted over all sections; −1 for none. */
    markedIndex: number;
    /** The chats are on their way. */
    isLoading: boolean;
    onSelectRow: (row: SearchRouterRow) => void;
    style?: StyleProp<ViewStyle>;
};

/** What a search field offers. It has few rows, so all are drawn, and it is as high as they are. */
export function SearchAutocompleteList({listID, sections, markedIndex, isLoading, onSelectRow, style}: SearchAutocompleteListProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const selectRow = useStableCallback(onSelectRow);
    const scroller = useRef<ScrollViewInstance>(null);
    // Rows are measured against this view, so their `y` doesn't depend on how far the list is
    // scrolled. It and the row wrappers are set not to collapse, since Android may otherwise drop
    // a plain wrapper from the native tree and leave nothing to measure.
    const content = useRef<ViewInstance>(null);
    // Handed to the marked row alone. React moves refs before it runs effects, so the effect below
    // finds the new row here.
    const markedRow = useRef<ViewInstance>(null);
    // A ref and not state, so that scrolling doesn't draw the list again.
    const viewport = useRef({top: 0, height: 0});

    // Depends on the index alone, so a list that was scrolled by hand stays where it is until the
    // index changes. The first row, or no mark, goes right to the top, which also shows whatever
    // stands above that row.
    useEffect(() => {
        if (markedIndex <= 0 || !content.current) {
            scroller.current?.scrollTo({y: 0, animated: false});
            return;
        }
        markedRow.current?.measureLayout(content.current, (_x, y, _width, rowHeight) => {
            // Scrolls no further than needed. With a height of 300 and a top of 0, a row 50 high
            // at 400 gives max(0, 150) = 150 and min(360, 150) = 150, so its lower edge just
            // shows. Back up to a row at 100, min(60, 150) = 60 leaves the room above it. A row at
            // 250 is in view already, and the top stays at 150.
            const {top, height} = viewport.current;
            scroller.current?.scrollTo({y: Math.max(0, Math.min(y - ROOM_ABOVE, Math.max(top, y + rowHeight - height))), animated: false});
        });
    }, [markedIndex]);

    const allRows = sections.flatMap(({rows}) => rows);
    return (
        <View style={[styles.flexShrink1, style]}>
            {allRows.length > 0 && (
                <ScrollView
                    ref={scroller}
                    id={listID}
                    {...({role: 'listbox'} as object)}
                    aria-label={translate('search.suggestions')}
                    keyboardShouldPersistTaps="always"
                    scrollEventThrottle={16}
                    onScroll={({nativeEvent}) => Object.assign(viewport.current, {top: nativeEvent.contentOffset.y})}
                    onLayout={({nativeEvent}) => Object.assign(viewport.current, {height: nativeEvent.layout.height})}
                    style={[styles.flexGrow0, styles.flexShrink1]}
                >
                    <View ref={content} collapsable={false} style={styles.pb2}>
                        {sections.map(({name, title, rows}) => (
                            <View key={name} role="group" aria-label={title}>
                                {!!title && (
                                    <Text aria-hidden style={[styles.textLabelSupporting, styles.ph5, styles.pt3, styles.pb1]}>
                                        {title}
                                    </Text>
                                )}
                                {rows.map((row) => {
                                    // Found by identity, which works because `allRows` holds the
                                    // same objects. After a section of one row, the first row of
                                    // the next has index 1, not 0.
                                    const index = allRows.indexOf(row);
                                    return (
                                        <View key={row.keyForList} ref={index === markedIndex ? markedRow : undefined} collapsable={false}>
                                            <SearchRouterItem
                                                row={row}
                                                nativeID={`${listID}-${index}`}
                                                isMarked={index === markedIndex}
                                                onSelectRow={selectRow}
                                            />
                                        </View>
                                    );
                                })}
                            </View>
                        ))}
                    </View>
                </ScrollView>
            )}
            {isLoading && (
                <View style={styles.searchRouterSkeleton}>
                    <OptionsListSkeletonView />
                </View>
            )}
        </View>
    );
}
