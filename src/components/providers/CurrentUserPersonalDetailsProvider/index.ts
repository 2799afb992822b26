export {CurrentUserPersonalDetailsProvider} from './CurrentUserPersonalDetailsProvider';
export {type WithCurrentUserPersonalDetailsProps, withCurrentUserPersonalDetails} from './withCurrentUserPersonalDetails';
