export {CountryFullStep} from './CountryFullStep';
