/*
 * Switches the app's locale by buttons and shows words, numbers, an amount, a date and a list to
 * compare under it. The switch puts sample loaders into the shared `LANGUAGES` object during its
 * first render, before its buttons can be pressed. Some examples read the locale through a hook,
 * while others call formatting functions without naming a locale.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {LOCALE_TO_LANGUAGE_STRING} from '@/languages';
import {en} from '@/languages/en';
import {LANGUAGES} from '@/languages/languages';
import {setLocale} from '@/libs/actions/Locale';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import {formatToLongDateWithWeekday, formatWithUTCTimeZone} from '@/libs/text/DateUtils';
import {formatList} from '@/libs/text/Localize';
import type {Family} from '../types';

const DAY = '2026-01-05';
/**
 * A locale added here needs a loader in `LANGUAGES` too; the samples below bring one for each of
 * these except 'en'.
 */
const SHOWN_LOCALES = ['en', 'de', 'ja', 'pt-BR'] as const;

/** Small tables, so that a switch can be seen whichever languages the app has. Only the word for a total is translated. */
function bringSampleLanguages(): void {
    // The inner spread keeps the other words of `common` in English; without it `total` would be
    // the only one left there.
    const withTotal = (total: string) => ({...en, common: {...en.common, total}});
    // Only a function is stored here, so the date-fns locale is imported when somebody calls it
    // and not at the start. An existing loader under the same key is replaced for the whole app.
    LANGUAGES.de = async () => ({table: withTotal('Gesamt'), dates: (await import('date-fns/locale/de')).de});
    LANGUAGES.ja = async () => ({table: withTotal('合計'), dates: (await import('date-fns/locale/ja')).ja});
    LANGUAGES['pt-BR'] = async () => ({table: withTotal('Total geral'), dates: (await import('date-fns/locale/pt-BR')).ptBR});
}

/** Knows nothing of languages, as most components that show an amount. */
function Amount({amount, currency}: {amount: number; currency: string}) {
    return <Text testID="amount">{convertToDisplayString(amount, currency)}</Text>;
}

/**
 * Keeps the day it was first given: a later change of the prop has no effect, yet both texts are
 * formatted anew on each render.
 */
function Day({day}: {day: string}) {
    const [today] = useState(day);
    return <Text testID="day">{`${formatToLongDateWithWeekday(today)} (${formatWithUTCTimeZone(today, 'MMM d')})`}</Text>;
}

function Word() {
    const {translate, toLocaleOrdinal, numberFormat} = useLocalize();
    // 'common.total' is the very key that the sample tables change, so with 'de' loaded the first
    // word becomes 'Gesamt'.
    return <Text testID="word">{`${translate('common.total')} ${numberFormat(1234567.5)} ${toLocaleOrdinal(4)}`}</Text>;
}

function LanguageSwitch() {
    const styles = useThemeStyles();
    const {preferredLocale} = useLocalize();
    // The function is passed, not called, so React runs it as the initial state when the switch
    // mounts. Its result is not used. Running it again does no harm, since it assigns the same
    // entries.
    useState(bringSampleLanguages);
    return (
        <View style={[styles.flexRow, styles.flexWrap, styles.gap2]}>
            {SHOWN_LOCALES.map((locale) => (
                <Button
                    key={locale}
                    small
                    success={locale === preferredLocale}
                    text={LOCALE_TO_LANGUAGE_STRING[locale]}
                    onPress={() => setLocale(locale, preferredLocale)}
                />
            ))}
        </View>
    );
}

export const languages: Family = {
    name: 'Languages',
    examples: [
        {name: 'Switch', isWide: true, render: () => <LanguageSwitch />},
        {name: 'Words and numbers', render: () => <Word />},
        {name: 'Amount', render: () => <Amount amount={123450} currency="EUR" />},
        {name: 'Day', render: () => <Day day={DAY} />},
        {name: 'List', render: () => <Text testID="list">{formatList(['Ann', 'Bo', 'Cy'])}</Text>},
    ],
};
