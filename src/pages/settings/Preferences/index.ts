export {LanguagePage} from './LanguagePage';
export {PreferencesPage} from './PreferencesPage';
export {PriorityModePage} from './PriorityModePage';
export {ThemePage} from './ThemePage';
