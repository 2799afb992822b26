export {ValidateCodeCountdown, type ValidateCodeCountdownHandle} from './ValidateCodeCountdown';
