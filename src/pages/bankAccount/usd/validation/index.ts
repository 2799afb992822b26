export {ValidationStep} from './ValidationStep';
