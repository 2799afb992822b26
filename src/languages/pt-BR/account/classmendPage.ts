/*
 * Brazilian Portuguese wording for two paths of a teachers' programme: a teacher introduces the
 * school's principal, or someone names a teacher they know. The first path may stop to ask for a
 * school email, which is added among the contact methods. One error accepts an email or a phone
 * number; the others speak of an email alone.
 */
import type {TranslationTable} from '../../types';

export const classmendPage: TranslationTable['classmendPage'] = {
    addSchoolEmail: 'Primeiro, adicione seu e-mail da escola',
    addSchoolEmailText:
        'Precisamos de um e-mail da sua escola para saber que você dá aulas lá. Você pode adicioná-lo às suas formas de contato e torná-lo o padrão.',
    contactMethods: 'Ir para formas de contato',
    emailOrPhone: 'E-mail ou telefone',
    error: {
        enterEmail: 'Insira um e-mail.',
        enterPhoneEmail: 'Insira um e-mail ou telefone válido.',
        enterValidEmail: 'Insira um e-mail válido.',
        tryDifferentEmail: 'Tente um e-mail diferente.',
    },
    iAmATeacher: 'Eu dou aulas',
    iKnowATeacher: 'Conheço alguém que dá aulas',
    introducePrincipal: 'Apresente a direção da sua escola',
    introducePrincipalText: 'Você terá um chat para as despesas da sua sala de aula.',
    principalEmail: 'E-mail do diretor ou da diretora',
    principalFirstName: 'Nome do diretor ou da diretora',
    principalLastName: 'Sobrenome do diretor ou da diretora',
    tellUsWho: 'Diga quem é, e entraremos em contato.',
};
