export {ThemeIllustrationsProvider} from './ThemeIllustrationsProvider';
