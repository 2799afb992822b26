export {ValidateCodeActionContent, type ValidateCodeActionContentProps} from './ValidateCodeActionContent';
