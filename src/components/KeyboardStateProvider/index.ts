export {KeyboardStateProvider} from './KeyboardStateProvider';
