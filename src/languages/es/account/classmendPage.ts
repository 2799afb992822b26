/*
 * Supplies the Spanish texts with which school staff add a school email, or someone introduces a
 * teacher or a principal. All entries are fixed strings, checked against the shared translation
 * type.
 */
import type {TranslationTable} from '../../types';

/**
 * The errors distinguish an empty email, an invalid email, an entry that is neither a valid email
 * nor phone number, and an address that has to be replaced by another.
 */
export const classmendPage: TranslationTable['classmendPage'] = {
    addSchoolEmail: 'Añade primero tu correo de la escuela',
    addSchoolEmailText:
        'Necesitamos un correo de tu escuela para saber que das clases allí. Puedes añadirlo a tus métodos de contacto y convertirlo en el predeterminado.',
    contactMethods: 'Ir a métodos de contacto',
    emailOrPhone: 'Correo o número de teléfono',
    error: {
        enterEmail: 'Introduce un correo electrónico.',
        enterPhoneEmail: 'Introduce un correo electrónico o un número de teléfono válido.',
        enterValidEmail: 'Introduce un correo electrónico válido.',
        tryDifferentEmail: 'Prueba con otro correo electrónico.',
    },
    iAmATeacher: 'Soy docente',
    iKnowATeacher: 'Conozco a un docente',
    introducePrincipal: 'Preséntanos a la dirección de tu escuela',
    introducePrincipalText: 'Tendrás un chat para los gastos de tu clase.',
    principalEmail: 'Correo electrónico de quien dirige la escuela',
    principalFirstName: 'Nombre de quien dirige la escuela',
    principalLastName: 'Apellido de quien dirige la escuela',
    tellUsWho: 'Dinos quién es y nos pondremos en contacto.',
};
