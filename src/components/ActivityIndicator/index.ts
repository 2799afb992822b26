export {ActivityIndicator, type ActivityIndicatorProps, type LoadingContext} from './ActivityIndicator';
