export * from './IntlStore';
export * from './locales';
export type {PlainTranslationKey, PluralForms, Translate, TranslationArguments, TranslationKey, TranslationTable} from './types';
