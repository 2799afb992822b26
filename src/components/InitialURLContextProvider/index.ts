export {InitialURLContextProvider} from './InitialURLContextProvider';
