import type {ReactNode} from 'react';
import {useSafeAreaPaddings} from '@/hooks/layout/useSafeAreaPaddings';
import type {SafeAreaInsets} from '@/styles';

type SafeAreaConsumerProps = {
    children: (safeArea: {insets: SafeAreaInsets; paddingTop: number; paddingBottom: number; safeAreaPaddingBottomStyle: {paddingBottom: number}}) => ReactNode;
};

/**
 * Hands its children what the device's edges take.
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export function SafeAreaConsumer({children}: SafeAreaConsumerProps) {
    const {insets, paddingTop, paddingBottom, safeAreaPaddingBottomStyle} = useSafeAreaPaddings();
    return children({insets, paddingTop, paddingBottom, safeAreaPaddingBottomStyle});
}
