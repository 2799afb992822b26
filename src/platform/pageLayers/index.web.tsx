import {Component, type ReactNode} from 'react';
import {Animated, type StyleProp, View, type ViewStyle} from 'react-native';

type PageLayerProps = {
    /** 0 while other pages hide it. */
    active: number;
    style?: StyleProp<ViewStyle>;
    pointerEvents?: 'box-none';
    children: ReactNode;
};

const canKeepLayout = () => CSS.supports('content-visibility', 'hidden');
const getHidingStyle = (): object => (canKeepLayout() ? {contentVisibility: 'hidden'} : {display: 'none'});

/**
 * A page of a stack. The library for browsers takes hidden pages out of the layout (`display: none`). Our windowed lists can't bear that: as soon as
 * a row changes they measure their rows, find them 0 high, draw more of them to fill the window, measure 0 again, and so on until React gives up
 * ("Maximum update depth exceeded"). Where they survive it, they have forgotten their place, and a scroller without a box can't be moved to make up
 * for what comes in above. So hidden pages are neither painted nor reached by pointer, keyboard and screen reader, but keep their layout.
 */
class PageLayer extends Component<PageLayerProps> {
    // A class, because only to an instance does the toolkit tell the values of an animation.
    override render() {
        const {active, style, pointerEvents, children} = this.props;
        return (
            <View pointerEvents={pointerEvents} style={[style, active === 0 && getHidingStyle()]}>
                {children}
            </View>
        );
    }
}

export const MaybeScreen = Animated.createAnimatedComponent(PageLayer);
export const MaybeScreenContainer = View;
