export {ScreenWrapper, type ScreenWrapperChildrenProps, type ScreenWrapperProps} from './ScreenWrapper';
