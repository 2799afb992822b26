export {BeneficialOwnersStep} from './BeneficialOwnersStep';
