/*
 * Connects the general Picker to the language stored for the account. The stored choice is shown
 * if this app offers it, and otherwise the language its texts are in. A new choice goes to
 * setLocale; the component keeps no state of its own and follows the store.
 */
import {Picker} from '@/components/kit/pickers/Picker';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {isAvailableLocale, LOCALE_TO_LANGUAGE_STRING, SORTED_LOCALES} from '@/languages';
import {setLocale} from '@/libs/actions/Locale';
import {AccountUtils} from '@/libs/model/AccountUtils';

/** The language of the app, for people who are not signed in yet. */
export function LocalePicker({size = 'normal'}: {size?: 'normal' | 'small'}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate, preferredLocale: spokenLocale} = useLocalize();
    // May be undefined, or a language that isn't offered. It goes to setLocale as it is stored,
    // not as shownLocale, so the two can differ: with "sv" stored and English on the screen,
    // setLocale gets "sv" as the former choice.
    const [preferredLocale] = useKorund(KORUNDKEYS.NVP_PREFERRED_LOCALE);
    // Read just to lock the picker while a validate code is being submitted.
    const [account] = useKorund(KORUNDKEYS.ACCOUNT);

    // Another device may have chosen a language that this version of the app doesn't offer
    const shownLocale = preferredLocale && isAvailableLocale(preferredLocale) ? preferredLocale : spokenLocale;

    // The mark follows shownLocale, like the value below, so the menu and the closed line agree.
    const items = SORTED_LOCALES.map((locale) => ({
        value: locale,
        label: LOCALE_TO_LANGUAGE_STRING[locale],
        keyForList: locale,
        isSelected: locale === shownLocale,
    }));
    return (
        <Picker
            label={size === 'normal' ? translate('languagePage.language') : undefined}
            accessibilityLabel={translate('languagePage.language')}
            items={items}
            value={shownLocale}
            size={size}
            isDisabled={AccountUtils.isValidateCodeFormSubmitting(account)}
            shouldAllowDisabledStyle={false}
            shouldShowOnlyTextWhenDisabled={false}
            containerStyles={size === 'small' ? styles.pickerContainerSmall : undefined}
            backgroundColor={theme.signInPage}
            onInputChange={(locale) => setLocale(locale, preferredLocale)}
        />
    );
}
