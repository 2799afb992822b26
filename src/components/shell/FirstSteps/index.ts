export {FirstStepsGate} from './FirstStepsGate';
