export {GoodspirePage} from './GoodspirePage';
export {ImTeacherPage, IntroSchoolPrincipalPage} from './ImTeacherPage';
export {KnowATeacherPage} from './KnowATeacherPage';
