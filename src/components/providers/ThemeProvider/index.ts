export {ThemeProvider} from './ThemeProvider';
