import {useLocalize} from '@/hooks/look/useLocalize';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {LOCALE_TO_LANGUAGE_STRING, SORTED_LOCALES} from '@/languages';
import {setLocale} from '@/libs/actions/App';
import {SelectionScreen} from '@/pages/frames/SelectionScreen';

export function LanguagePage() {
    const {translate, preferredLocale} = useLocalize();
    // Differs from the language on the screen when the chosen one could not be loaded
    const [storedLocale] = useKorundWithSnapshot(KORUNDKEYS.NVP_PREFERRED_LOCALE);
    return (
        <SelectionScreen
            testID="LanguagePage"
            title={translate('languagePage.language')}
            needsConnection
            choices={SORTED_LOCALES.map((locale) => ({value: locale, label: LOCALE_TO_LANGUAGE_STRING[locale]}))}
            value={preferredLocale}
            isDefault={storedLocale !== preferredLocale}
            onChoose={(locale) => setLocale(locale, storedLocale)}
        />
    );
}
