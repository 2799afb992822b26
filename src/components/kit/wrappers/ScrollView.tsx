import {type ComponentRef, type Ref, use} from 'react';
import {ScrollView as ToolkitScrollView, type ScrollViewProps as ToolkitScrollViewProps} from 'react-native';
import {TabStopContext} from '@/hooks/input/TabStopContext';
import {useBottomSafeSafeAreaPaddingStyle} from '@/hooks/layout/useBottomSafeSafeAreaPaddingStyle';

/** With a right inset of exactly 0 the phone's scroll bar jumps to the middle of the screen after a rotation. */
const SCROLL_INDICATOR_INSETS = {right: Number.MIN_VALUE};

export type ScrollViewRef = ComponentRef<typeof ToolkitScrollView>;

export type ScrollViewProps = ToolkitScrollViewProps & {
    addBottomSafeAreaPadding?: boolean;
    addOfflineIndicatorBottomSafeAreaPadding?: boolean;
    ref?: Ref<ScrollViewRef>;
};

export function ScrollView({
    children,
    contentContainerStyle,
    addBottomSafeAreaPadding = false,
    addOfflineIndicatorBottomSafeAreaPadding = addBottomSafeAreaPadding,
    scrollIndicatorInsets = SCROLL_INDICATOR_INSETS,
    ...props
}: ScrollViewProps) {
    const paddedContentStyle = useBottomSafeSafeAreaPaddingStyle({
        addBottomSafeAreaPadding,
        addOfflineIndicatorBottomSafeAreaPadding,
        style: contentContainerStyle,
    });
    // Browsers make one that holds no control a stop of the Tab key, so that the arrows scroll it.
    const tabIndex = use(TabStopContext) ? props.tabIndex : -1;
    return (
        <ToolkitScrollView {...props} tabIndex={tabIndex} contentContainerStyle={paddedContentStyle} scrollIndicatorInsets={scrollIndicatorInsets}>
            {children}
        </ToolkitScrollView>
    );
}
