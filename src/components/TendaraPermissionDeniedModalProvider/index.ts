export {TendaraPermissionDeniedModalProvider} from './TendaraPermissionDeniedModalProvider';
