import {useRef} from 'react';
import {FullPageOfflineBlockingView} from '@/components/kit/layout/BlockingViews';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {RadioListItem, SelectionList} from '@/components/kit/lists/SelectionList';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {LOCALE_TO_LANGUAGE_STRING, SORTED_LOCALES} from '@/languages';
import {setLocale} from '@/libs/actions/App';
import {Navigation} from '@/libs/Navigation';
import type {Locale} from '@/types';

export function LanguagePage() {
    const {translate, preferredLocale} = useLocalize();
    // Differs from the language on the screen when the chosen one could not be loaded
    const [storedLocale] = useKorundWithSnapshot(KORUNDKEYS.NVP_PREFERRED_LOCALE);
    // A quick second tap must not change the language again while the page closes
    const hasChosen = useRef(false);

    const rows = SORTED_LOCALES.map((locale) => ({
        value: locale,
        keyForList: locale,
        text: LOCALE_TO_LANGUAGE_STRING[locale],
        isSelected: locale === preferredLocale,
    }));
    const choose = ({value}: {value: Locale}) => {
        if (hasChosen.current) {
            return;
        }
        hasChosen.current = true;
        setLocale(value, storedLocale);
        Navigation.goBack();
    };
    return (
        <ScreenWrapper testID="LanguagePage">
            <HeaderWithBackButton title={translate('languagePage.language')} />
            <FullPageOfflineBlockingView>
                <SelectionList
                    data={rows}
                    ListItem={RadioListItem}
                    initiallyFocusedItemKey={preferredLocale}
                    shouldSingleExecuteRowSelect
                    onSelectRow={choose}
                />
            </FullPageOfflineBlockingView>
        </ScreenWrapper>
    );
}
