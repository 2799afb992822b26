export {CaretWrapper, type CaretWrapperProps} from './CaretWrapper';
