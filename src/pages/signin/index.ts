export {getRenderOptions} from './getRenderOptions';
export {SignInModal} from './SignInModal';
export {SignInPage, type SignInPageHandle, type SignInPageProps, SignInPageWrapper} from './SignInPage';
