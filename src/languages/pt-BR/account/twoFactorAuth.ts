/*
 * Supplies the Brazilian Portuguese wording for turning two-factor authentication on and off. The
 * texts follow the setup in order: save the recovery codes, scan the code or type the key, then
 * enter six digits. Other texts cover turning it off and the cases where an account has to set it
 * up before going on.
 */
import type {TranslationTable} from '../../types';

/**
 * Some strings depend on their surroundings: authenticatorAppSteps ends in a colon because the key
 * follows it, and downloadFileName has no accents or spaces because it names a file.
 */
export const twoFactorAuth: TranslationTable['twoFactorAuth'] = {
    headerTitle: 'Autenticação em duas etapas',
    disableTwoFactorAuth: 'Desativar autenticação em duas etapas',
    disabled: 'A autenticação em duas etapas está desativada',
    noAuthenticatorApp: 'Você não precisa mais de um app autenticador para entrar no Ledgerra.',
    keepCodesSafe: 'Guarde estes códigos de recuperação em segurança',
    codesLoseAccess:
        'Se você perder seu app autenticador, um destes códigos permite entrar. Cada um funciona uma vez. Copie-os ou baixe-os agora: você não os verá novamente.',
    copy: 'Copiar',
    copyCodesFirst: 'Copie ou baixe seus códigos antes de continuar.',
    downloadFileName: 'ledgerra-codigos-de-recuperacao',
    recoveryCodes: 'Códigos de recuperação',
    scanCode: 'Escaneie este código com seu app autenticador',
    authenticatorAppSteps: 'Qualquer app autenticador serve. Se não conseguir escanear o código, digite esta chave no app:',
    openAuthenticatorApp: 'Abrir seu app autenticador',
    enterCode: 'Depois, insira os seis dígitos que o app mostra.',
    enabledTitle: 'A autenticação em duas etapas está ativada',
    enabledDescription: 'Sempre que você entrar, também pediremos um código do seu app autenticador.',
    successTitle: 'Sua conta está mais segura agora',
    enterCodeToDisable: 'Insira um código do seu app autenticador para desativar a autenticação em duas etapas.',
    requiredTitle: 'Configure a autenticação em duas etapas',
    requiredDescription: 'Sua conta precisa ser protegida com um segundo código antes de você continuar.',
    requiredByXero: 'O Xero pede a todos que o conectam a um workspace que protejam a conta com um segundo código.',
    setUp: 'Configurar',
};
