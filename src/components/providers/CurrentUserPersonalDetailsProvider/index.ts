export {CurrentUserPersonalDetailsProvider} from './CurrentUserPersonalDetailsProvider';
export {withCurrentUserPersonalDetails} from './withCurrentUserPersonalDetails';
