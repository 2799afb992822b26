export {CountryFullStep, type CountryFullStepProps} from './CountryFullStep';
