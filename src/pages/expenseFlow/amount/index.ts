export {IOURequestStepAmount} from './IOURequestStepAmount';
