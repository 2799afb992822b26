export {ThemeStylesProvider} from './ThemeStylesProvider';
