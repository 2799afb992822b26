export {AvatarPage} from './AvatarPage';
