import type {ReactNode} from 'react';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {FILTER_NAMES, type FilterKey} from '../form/table';
import {backToFilters} from '../navigation';
import {TypedConditions} from './TypedConditions';

type FilterScreenProps = {
    testID: string;
    /** Left out by a page that draws its own header. */
    filterKey?: FilterKey;
    children: ReactNode;
};

/** The frame of a filter's page. Its content starts from the form, so it waits until that has been read. */
export function FilterScreen({testID, filterKey, children}: FilterScreenProps) {
    const {translate} = useLocalize();
    const [, {status}] = useKorund(KORUNDKEYS.FORMS.SEARCH_ADVANCED_FILTERS_FORM);
    return (
        <ScreenWrapper testID={testID} shouldShowOfflineIndicatorInWideScreen includeSafeAreaPaddingBottom shouldEnableMaxHeight>
            {!!filterKey && <HeaderWithBackButton title={translate(FILTER_NAMES[filterKey])} onBackButtonPress={backToFilters} />}
            {!!filterKey && <TypedConditions filterKey={filterKey} />}
            {status === 'loading' ? <FullScreenLoadingIndicator /> : children}
        </ScreenWrapper>
    );
}
