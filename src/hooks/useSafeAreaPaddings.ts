import {useMemo} from 'react';
import {useSafeAreaInsets} from './useSafeAreaInsets';
import {useStyleUtils} from './useStyleUtils';

/** What a screen leaves free at the device's edges; `unmodifiedPaddings` are the insets as the system reports them. */
export function useSafeAreaPaddings() {
    const StyleUtils = useStyleUtils();
    const insets = useSafeAreaInsets();

    return useMemo(() => {
        const {paddingTop, paddingBottom} = StyleUtils.getPlatformSafeAreaPadding(insets);
        return {insets, paddingTop, paddingBottom, safeAreaPaddingBottomStyle: {paddingBottom}, unmodifiedPaddings: {top: insets.top, bottom: insets.bottom}};
    }, [StyleUtils, insets]);
}
