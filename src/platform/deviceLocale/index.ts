import {getLocales} from 'expo-localization';

/** The languages that the user chose in the system's settings, the most wanted first: "pt-BR", "zh-Hant-TW". */
export function getDeviceLanguageTags(): string[] {
    return getLocales().map(({languageTag}) => languageTag);
}
