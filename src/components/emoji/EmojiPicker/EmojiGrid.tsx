/*
 * Draws the emoji entries as rows of equal height and leaves out those far from the view.
 * Scrolling reports its offset, from which the top row is worked out, and that row decides which
 * ones are drawn. The parent steers through the ref: one method scrolls to a category, the other
 * keeps the keyboard's entry in sight. Rows are found by plain arithmetic on an entry's index, so
 * the entries have to be laid out in full rows.
 */
import {type Ref, useImperativeHandle, useRef, useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {ScrollView, type ScrollViewRef} from '@/components/kit/wrappers/ScrollView';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {
    type Emoji,
    type EmojiCategory,
    getEmojiCodeWithSkinColor,
    getLocalEmojiName,
    getRemovedSkinToneEmoji,
    isEmojiEntry,
    isHeaderEntry,
    type PickerEntry,
} from '@/libs/text/EmojiUtils';
import {EmojiPickerCell} from './EmojiPickerCell';
import {COLUMNS, getRow, NO_CELL, ROW_HEIGHT} from './grid';

/** Drawn beyond each end of what is seen. */
const SPARE_ROWS = 5;

export type EmojiGridHandle = {
    /** Brings the row of an entry to the top. */
    scrollToEntry: (index: number) => void;
    /** Scrolls as little as it takes to show an entry. */
    reveal: (index: number) => void;
};

type SharedProps = {
    /** The cells have it, followed by their place. */
    id: string;
    /**
     * Row r begins at entry r * COLUMNS. A header is drawn only if it is the first entry of its
     * row, so the entries before it have to fill their rows.
     */
    entries: readonly PickerEntry[];
    skinTone: number;
    activeEmoji: string | undefined;
    /**
     * A place in entries, not a count of emoji. Rows without the keyboard get NO_CELL instead.
     */
    keyboardIndex: number;
    onSelect: (emoji: Emoji) => void;
};

type EmojiGridProps = SharedProps & {
    height: number;
    /** Stays at the top while its emoji pass below it. */
    stickyCategory: EmojiCategory | undefined;
    /**
     * Called at each scroll event and each reveal, also when the row is still the same.
     */
    onTopRowChange: (row: number) => void;
    ref: Ref<EmojiGridHandle>;
};

function CategoryHeader({category, isSticky = false}: {category: EmojiCategory; isSticky?: boolean}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <View aria-hidden style={[styles.emojiHeaderContainer, isSticky && styles.emojiStickyHeader]}>
            <Text style={styles.textLabelSupporting}>{translate(`emojiPicker.headers.${category}`)}</Text>
        </View>
    );
}

/**
 * Each row is placed by its own top, so it stands right even when the rows above it are not drawn.
 */
function GridRow({row, id, entries, skinTone, activeEmoji, keyboardIndex, onSelect}: SharedProps & {row: number}) {
    const styles = useThemeStyles();
    const {preferredLocale = CONST.LOCALES.DEFAULT} = useLocalize();
    const first = row * COLUMNS;
    const firstEntry = entries[first];
    // Entries that are no emoji are dropped, and the column is counted afterwards. The emoji of a
    // row therefore have to come before any filler, or the ids and the keyboard's cell would be
    // off.
    const cells = entries.slice(first, first + COLUMNS).filter(isEmojiEntry);
    return (
        <View role="none" style={[styles.emojiRow, {top: row * ROW_HEIGHT}]}>
            {isHeaderEntry(firstEntry) && <CategoryHeader category={firstEntry.code} />}
            {cells.map((emoji, column) => (
                <EmojiPickerCell
                    key={emoji.code}
                    id={`${id}${first + column}`}
                    role="option"
                    accessibilityLabel={getLocalEmojiName(emoji, preferredLocale).replaceAll('_', ' ')}
                    aria-selected={first + column === keyboardIndex}
                    // The keyboard stays in the search field and steers from there.
                    tabIndex={-1}
                    emoji={getEmojiCodeWithSkinColor(emoji, skinTone)}
                    isHighlighted={!!activeEmoji && getRemovedSkinToneEmoji(activeEmoji) === getRemovedSkinToneEmoji(emoji.code)}
                    isKeyboardOn={first + column === keyboardIndex}
                    onPress={() => onSelect(emoji)}
                />
            ))}
        </View>
    );
}

/** Of some 250 rows only those in and around the view are drawn. All are equally high, so nothing has to be measured. */
export function EmojiGrid({id, entries, skinTone, activeEmoji, keyboardIndex, onSelect, height, stickyCategory, onTopRowChange, ref}: EmojiGridProps) {
    const {translate} = useLocalize();
    const scrollView = useRef<ScrollViewRef>(null);
    // A ref, because reveal needs the latest offset but a change of it alone need not draw
    // anything.
    const offset = useRef(0);
    const [topRow, setTopRow] = useState(0);
    const rowCount = Math.ceil(entries.length / COLUMNS);

    // With rows of 40, an offset of 79.5 gives floor(80.5 / 40) = 2. Pulling beyond the upper end
    // can make the offset negative, which counts as row 0.
    const follow = (y: number) => {
        offset.current = y;
        // A screen with fractions of pixels stops just short of a row.
        const row = Math.max(0, Math.floor((y + 1) / ROW_HEIGHT));
        setTopRow(row);
        onTopRowChange(row);
    };
    // Without a dependency list the handle is renewed at each render, so reveal works with the
    // current height and sticky category.
    useImperativeHandle(ref, () => ({
        scrollToEntry: (index) => scrollView.current?.scrollTo({y: getRow(index) * ROW_HEIGHT, animated: true}),
        reveal: (index) => {
            const top = getRow(index) * ROW_HEIGHT;
            // Take rows of 40, a height of 200 and an entry in row 10, whose top is 400. From
            // offset 0 the view moves to 240, where the row just fits at the bottom. From 600 it
            // moves to 360 under a sticky header, which covers one row, or to 400 without. From
            // 300 it stays.
            const y = Math.max(0, top + ROW_HEIGHT - height, Math.min(offset.current, stickyCategory ? top - ROW_HEIGHT : top));
            scrollView.current?.scrollTo({y, animated: false});
            // Doesn't wait for the scroll event, so the revealed row is drawn with the next
            // render.
            follow(y);
        },
    }));

    const firstRow = Math.max(0, topRow - SPARE_ROWS);
    // The end is exclusive. With top row 20, a height of 200 and rows of 40, rows 15 to 29 are
    // drawn.
    const endRow = Math.min(rowCount, topRow + Math.ceil(height / ROW_HEIGHT) + SPARE_ROWS);
    // If the entries have become far fewer, topRow may lie beyond them and the length be negative.
    // Array.from takes that as 0.
    const rows = Array.from({length: endRow - firstRow}, (_, index) => firstRow + index);
    // The toolkit's types don't know this role, its web build does.
    const listProps: object = {role: 'listbox'};

    // The inner view is as high as all rows together, so the scrolling range is right though few
    // are drawn. The sticky header stands outside the scroll view and doesn't move with it.
    return (
        <View style={{height}}>
            <ScrollView
                tabIndex={-1}
                ref={scrollView}
                keyboardShouldPersistTaps="handled"
                scrollEventThrottle={16}
                onScroll={({nativeEvent}) => follow(nativeEvent.contentOffset.y)}
            >
                <View {...listProps} id={id} aria-label={translate('reportActionCompose.emoji')} style={{height: rowCount * ROW_HEIGHT}}>
                    {rows.map((row) => (
                        <GridRow
                            key={row}
                            row={row}
                            id={id}
                            entries={entries}
                            skinTone={skinTone}
                            activeEmoji={activeEmoji}
                            keyboardIndex={getRow(keyboardIndex) === row ? keyboardIndex : NO_CELL}
                            onSelect={onSelect}
                        />
                    ))}
                </View>
            </ScrollView>
            {!!stickyCategory && <CategoryHeader category={stickyCategory} isSticky />}
        </View>
    );
}
