/*
 * Brazilian Portuguese wording for adding, verifying, removing and choosing the default among a
 * user's contact methods. Failure texts are grouped by the step that failed. Entries that name a
 * login are functions, and the help text alone contains markup.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const contacts: TranslationTable['contacts'] = {
    contactMethod: 'Forma de contato',
    contactMethods: 'Formas de contato',
    enterMagicCode: ({contactMethod}) => `Insira o código mágico enviado para ${contactMethod}. Ele deve chegar em um ou dois minutos.`,
    // Two logins meet here: contactMethod is the one being added, while login is the one that
    // received the code. Swapping them would send the user to the wrong inbox. In enterMagicCode
    // the code goes to contactMethod itself.
    enterOwnMagicCode: ({contactMethod, login}) => `Para adicionar ${contactMethod}, insira o código mágico que enviamos para ${login}.`,
    forgetRefused: 'Esta forma de contato não foi adicionada. Você pode removê-la e tentar novamente.',
    failedNewContact: 'Falha ao adicionar esta forma de contato.',
    genericFailureMessages: {
        contactMethodRequired: 'A forma de contato é obrigatória.',
        deleteContactMethod: 'Falha ao excluir esta forma de contato. Entre em contato com o Dovetta para obter ajuda.',
        enteredMethodIsAlreadySubmitted: 'Esta forma de contato já existe.',
        invalidContactMethod: 'Forma de contato inválida.',
        requestContactMethodValidateCode: 'Falha ao enviar um novo código mágico. Aguarde um pouco e tente novamente.',
        setDefaultContactMethod: 'Falha ao definir uma nova forma de contato padrão. Entre em contato com o Dovetta para obter ajuda.',
        validateSecondaryLogin: 'Código mágico incorreto ou inválido. Tente novamente ou solicite um novo código.',
    },
    getInTouch: 'Usaremos esta forma de contato sempre que precisarmos falar com você.',
    // The email is used twice, as the mailto target and as the visible link text. The SMS short
    // code comes from CONST and is read at each call.
    helpText: ({email}) =>
        html`Adicione mais maneiras de fazer login e enviar recibos para o Ledgerra.<br/><br/>Adicione um endereço de e-mail para encaminhar recibos para <a href="mailto:${email}">${email}</a> ou adicione um número de telefone para enviar recibos por SMS para ${CONST.SMS.RECEIPT_SHORT_CODE} (apenas números dos EUA).`,
    newContactMethod: 'Nova forma de contato',
    pleaseVerify: 'Verifique esta forma de contato.',
    removeAreYouSure: 'Tem certeza de que deseja remover esta forma de contato? Esta ação não pode ser desfeita.',
    removeContactMethod: 'Remover forma de contato',
    setAsDefault: 'Definir como padrão',
    yourDefaultContactMethod: 'Esta é sua forma de contato padrão. Para removê-la, primeiro torne outra a padrão.',
};
