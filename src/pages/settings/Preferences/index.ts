export {LanguagePage} from './LanguagePage';
export {PreferencesPage} from './PreferencesPage';
export {ThemePage} from './ThemePage';
