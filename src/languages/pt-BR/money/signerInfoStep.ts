/*
 * Gathers the details of the directors who sign for a company, whether the user is one of them or
 * has to name somebody else. The texts follow that split: some ask for the user's own details,
 * others ask for a director's e-mail, confirm the request and offer a reminder. An account in
 * Australian dollars needs two directors, so some questions come in a form for one and a form for
 * two.
 */
import type {TranslationTable} from '../../types';

export const signerInfoStep: TranslationTable['signerInfoStep'] = {
    alreadyGiven: 'Seus dados já foram enviados.',
    // A yes-or-no question, where whoIsDirector asks for a person.
    areYouDirector: ({companyName}) => `Você é diretor ou executivo sênior de ${companyName}?`,
    director: 'Um diretor da empresa',
    enterDetails: 'Inserir seus dados',
    error: {
        sameSigner: 'Indique outra pessoa.',
    },
    fullName: 'Nome legal completo',
    /** Follows the name of the member who connects the account. */
    isConnecting: ({bankAccountLastFour, currency}) =>
        `está conectando uma conta bancária empresarial em ${currency} com final ${bankAccountLastFour} ao Ledgerra para pagar funcionários em ${currency}. Para a próxima etapa, precisamos dos dados de signatário de um diretor.`,
    jobTitle: 'Cargo',
    lawWantsSigner: 'A lei exige que os bancos saibam quem assina por uma empresa.',
    reminderSent: 'Enviamos um lembrete.',
    sendReminder: 'Enviar um lembrete',
    signerEmail: 'E-mail do diretor',
    signerInfo: 'Dados do signatário',
    thankYou: 'Agradecemos!',
    thankYouDescription: 'Você não precisa fazer mais nada. A conta bancária será analisada quando todos tiverem respondido.',
    twoDirectors: 'Para uma conta em dólares australianos, dois diretores precisam assinar.',
    waiting: 'Aguardando um diretor',
    // The address is the one the request went to, so the user can spot a typing error.
    waitingDescription: ({email}) => `Pedimos os dados a ${email}. Você poderá continuar assim que houver uma resposta, o que leva cerca de cinco minutos.`,
    waitingForYou: 'Faltam os seus dados',
    waitingForYouDescription:
        'Você foi indicado como diretor que assina pela empresa. A conta bancária poderá ser configurada assim que tivermos os seus dados.',
    whatsYourAddress: 'Qual é o seu endereço residencial?',
    whatsYourDOB: 'Qual é a sua data de nascimento?',
    whatsYourJobTitle: 'Qual é o seu cargo?',
    whatsYourName: 'Qual é o seu nome?',
    // Plural form, for accounts that need two signers.
    whoAreDirectors: ({companyName}) => `Quais dois diretores ou executivos seniores de ${companyName} vão assinar?`,
    // Form for a single signer.
    whoIsDirector: ({companyName}) => `Quem é diretor ou executivo sênior de ${companyName}?`,
    // Asks just for the second signer; sameSigner is the error for naming one person twice.
    whoIsOtherDirector: ({companyName}) => `Quem é o outro diretor de ${companyName}?`,
};
