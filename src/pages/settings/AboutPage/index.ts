export {AboutPage} from './AboutPage';
