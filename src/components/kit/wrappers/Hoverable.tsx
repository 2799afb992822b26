import {type ReactNode, useEffect, useState} from 'react';
import {View} from 'react-native';
import {canUseTouchScreen} from '@/platform/touchScreen';
import {webStyle} from '@/styles';

export type HoverableProps = {
    /** Content, or a function of whether the pointer is over it. */
    children: ReactNode | ((isHovered: boolean) => ReactNode);
    /** The screen is in front. Behind another one nothing tells it that the pointer has left. */
    isFocused?: boolean;
    onHoverIn?: () => void;
    onHoverOut?: () => void;
};

/** The box takes no part in the layout: what it holds is laid out as if it were not there. */
const NO_BOX = webStyle({display: 'contents'});

/** Tells its content whether the pointer is over it. On touch screens it never is. */
export function Hoverable({children, isFocused = true, onHoverIn, onHoverOut}: HoverableProps) {
    const [isHovered, setIsHovered] = useState(false);
    const [hasTouchScreen] = useState(canUseTouchScreen);
    const content = typeof children === 'function' ? children(isHovered && isFocused) : children;

    useEffect(() => {
        if (!isFocused) {
            setIsHovered(false);
        }
    }, [isFocused]);

    if (hasTouchScreen) {
        return content;
    }
    const onMouseEnter = () => {
        setIsHovered(true);
        onHoverIn?.();
    };
    const onMouseLeave = () => {
        setIsHovered(false);
        onHoverOut?.();
    };
    return (
        <View style={NO_BOX} onMouseEnter={onMouseEnter} onMouseLeave={onMouseLeave}>
            {content}
        </View>
    );
}
