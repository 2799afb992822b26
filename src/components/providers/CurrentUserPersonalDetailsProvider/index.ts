export {CurrentUserPersonalDetailsProvider} from './CurrentUserPersonalDetailsProvider';
