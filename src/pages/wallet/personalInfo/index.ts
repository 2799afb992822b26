export {PersonalInfoPage} from './PersonalInfoPage';
