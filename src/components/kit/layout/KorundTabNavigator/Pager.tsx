import {type ReactNode, useCallback, useEffect, useRef, useState} from 'react';
import {type Animated, ScrollView, type ScrollViewInstance, View} from 'react-native';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import {canUseTouchScreen} from '@/platform/touchScreen';
import {PageFrame} from './PageFrame';
import {useFirstWidth} from './useFirstWidth';

/** A browser doesn't say when scrolling has ended. */
const SETTLED_AFTER_MS = 120;

type PagerProps = {
    pages: readonly {key: string; content: ReactNode}[];
    index: number;
    /** Follows the pages while they move. */
    position: Animated.Value;
    onPageSelected: (index: number) => void;
    isSwipeEnabled?: boolean;
};

/** Pages side by side, of which one is seen. A finger moves them. */
export function Pager({pages, index, position, onPageSelected, isSwipeEnabled = true}: PagerProps) {
    const styles = useThemeStyles();
    const scrollView = useRef<ScrollViewInstance>(null);
    // A page that another one covers measures nothing. Its tabs keep their width, and with it what they hold.
    const [{width, isShown}, setRoom] = useState({width: 0, isShown: false});
    useFirstWidth(scrollView, (firstWidth) => setRoom({width: firstWidth, isShown: true}));
    const shownIndex = useRef<number>(undefined);
    /** Where a pressed tab is taking the pages. They may stand still on their way there, which chooses nothing. */
    const target = useRef<number>(undefined);
    const settleTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
    useEffect(() => () => clearTimeout(settleTimer.current), []);

    const offset = useRef(0);
    const settle = useStableCallback(() => {
        if (target.current !== undefined) {
            // The first key that is typed breaks off a browser's scrolling, and nothing else would end it.
            scrollView.current?.scrollTo({x: target.current, animated: false});
            return;
        }
        const reachedIndex = Math.round(offset.current / width);
        if (reachedIndex !== index && pages[reachedIndex]) {
            shownIndex.current = reachedIndex;
            onPageSelected(reachedIndex);
        }
    });
    const settleLater = useCallback(() => {
        clearTimeout(settleTimer.current);
        settleTimer.current = setTimeout(settle, SETTLED_AFTER_MS);
    }, [settle]);

    useEffect(() => {
        if (!isShown) {
            return;
        }
        const isMove = shownIndex.current !== undefined && shownIndex.current !== index;
        shownIndex.current = index;
        target.current = isMove ? index * width : undefined;
        scrollView.current?.scrollTo({x: index * width, animated: isMove});
        if (isMove) {
            settleLater();
        } else {
            offset.current = index * width;
            position.setValue(index);
        }
    }, [index, width, isShown, position, settleLater]);

    return (
        <ScrollView
            ref={scrollView}
            testID="TabPages"
            horizontal
            pagingEnabled
            // With a pointer one presses the tabs.
            scrollEnabled={isSwipeEnabled && canUseTouchScreen()}
            bounces={false}
            showsHorizontalScrollIndicator={false}
            keyboardShouldPersistTaps="always"
            scrollEventThrottle={1}
            onLayout={({nativeEvent: {layout}}) => setRoom((before) => ({width: layout.width || before.width, isShown: layout.width > 0}))}
            // A finger takes the pages over.
            onTouchStart={() => {
                target.current = undefined;
            }}
            onScroll={({nativeEvent}) => {
                if (isShown) {
                    offset.current = nativeEvent.contentOffset.x;
                    if (target.current !== undefined && Math.abs(offset.current - target.current) < 1) {
                        target.current = undefined;
                    }
                    position.setValue(offset.current / width);
                    settleLater();
                }
            }}
            style={styles.flex1}
        >
            {width > 0 &&
                pages.map(({key, content}, pageIndex) => (
                    <View key={key} style={[{width}, styles.h100]}>
                        <PageFrame isActive={pageIndex === index}>{content}</PageFrame>
                    </View>
                ))}
        </ScrollView>
    );
}
