export {RequestorStep} from './RequestorStep';
