import {useState} from 'react';
import type {FocusEvent, PointerEvent} from 'react-native';
import {isKeyboardFocus} from '@/components/kit/wrappers/Pressable';

/** Whether a mouse is over a view, or the keyboard's focus somewhere in it. */
export function useAttention() {
    const [isHovered, setIsHovered] = useState(false);
    const [isFocused, setIsFocused] = useState(false);
    return {
        hasAttention: isHovered || isFocused,
        attentionProps: {
            onPointerEnter: ({nativeEvent}: PointerEvent) => setIsHovered(nativeEvent.pointerType === 'mouse'),
            onPointerLeave: () => setIsHovered(false),
            onFocus: (event: FocusEvent) => setIsFocused(isKeyboardFocus(event)),
            // Not while the focus only moves on inside: what it is moving to would be gone before it is there.
            onBlur: ({currentTarget, nativeEvent}: FocusEvent) => {
                const next = 'relatedTarget' in nativeEvent ? nativeEvent.relatedTarget : undefined;
                if (!(next && currentTarget instanceof Node && next instanceof Node && currentTarget.contains(next))) {
                    setIsFocused(false);
                }
            },
        },
    };
}
