import {useMemo} from 'react';
import {getCountryNames} from '@/components/kit/pickers/PlaceSelector';
import {PushRowList} from '@/components/kit/pickers/PushRowWithModal';
import {useLocalize} from '@/hooks/look/useLocalize';
import {returnChoice} from '@/hooks/navigation/useReturnedChoice';
import type {ScreenRoute} from '@/libs/Navigation';
import {PanelPage} from '@/pages/frames/PanelPage';
import type {SCREENS} from '@/SCREENS';

/** Chooses the country for the page that shows an address, and gives it back to that. */
export function AddressCountryPage({route}: {route: ScreenRoute<typeof SCREENS.SETTINGS.PROFILE.ADDRESS_COUNTRY>}) {
    const {translate, localeCompare} = useLocalize();
    const {backTo, country = ''} = route.params;
    const names = useMemo(() => getCountryNames(translate, localeCompare), [translate, localeCompare]);
    return (
        <PanelPage testID="AddressCountryPage" title={translate('common.country')} backTo={backTo}>
            <PushRowList
                selectedOption={country}
                optionsList={names}
                searchInputTitle={translate('common.search')}
                onOptionChange={(code) => returnChoice(backTo, 'country', code)}
            />
        </PanelPage>
    );
}
