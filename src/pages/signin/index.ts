export {getRenderOptions} from './getRenderOptions';
export {SignInPage, type SignInPageHandle, type SignInPageProps, SignInPageWrapper} from './SignInPage';
