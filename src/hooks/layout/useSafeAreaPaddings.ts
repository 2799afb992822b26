import {useMemo} from 'react';
import {useStyleUtils} from '@/hooks/look/useStyleUtils';
import {useSafeAreaInsets} from './useSafeAreaInsets';

/** What a screen leaves free at the device's edges; `unmodifiedPaddings` are the insets as the system reports them. */
export function useSafeAreaPaddings() {
    const StyleUtils = useStyleUtils();
    const insets = useSafeAreaInsets();

    return useMemo(() => {
        const {paddingTop, paddingBottom} = StyleUtils.getPlatformSafeAreaPadding(insets);
        return {insets, paddingTop, paddingBottom, safeAreaPaddingBottomStyle: {paddingBottom}, unmodifiedPaddings: {top: insets.top, bottom: insets.bottom}};
    }, [StyleUtils, insets]);
}
