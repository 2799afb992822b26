import type {ReactNode} from 'react';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {backToFilters} from '../navigation';

type FilterScreenProps = {
    testID: string;
    /** Left out by a page that draws its own header. */
    title?: string;
    children: ReactNode;
};

/** The frame of a filter's page. Its content starts from the form, so it waits until that has been read. */
export function FilterScreen({testID, title, children}: FilterScreenProps) {
    const [, {status}] = useKorund(KORUNDKEYS.FORMS.SEARCH_ADVANCED_FILTERS_FORM);
    return (
        <ScreenWrapper testID={testID} shouldShowOfflineIndicatorInWideScreen includeSafeAreaPaddingBottom shouldEnableMaxHeight>
            {title !== undefined && <HeaderWithBackButton title={title} onBackButtonPress={backToFilters} />}
            {status === 'loading' ? <FullScreenLoadingIndicator /> : children}
        </ScreenWrapper>
    );
}
