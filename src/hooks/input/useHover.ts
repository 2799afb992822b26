import {useCallback, useMemo, useState} from 'react';
import {canUseTouchScreen} from '@/platform/touchScreen';

/**
 * `{hovered, bind}`: spread `bind` onto an element. A finger leaves no trace of having been there, so touch screens never hover.
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export function useHover() {
    const [hovered, setHovered] = useState(false);
    const [hasTouchScreen] = useState(canUseTouchScreen);

    const onMouseEnter = useCallback(() => setHovered(!hasTouchScreen), [hasTouchScreen]);
    const onMouseLeave = useCallback(() => setHovered(false), []);

    return useMemo(() => ({hovered, bind: {onMouseEnter, onMouseLeave}}), [hovered, onMouseEnter, onMouseLeave]);
}
