import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const domain: TranslationTable['domain'] = {
    accessRestricted: {
        title: 'Acceso restringido',
        heading: 'Solo los administradores pueden cambiar este dominio',
        subtitle: ({domainName}) =>
            html`<muted-text>Los administradores de <strong>${domainName}</strong> se encargan de estas funciones. Pregunta a uno de ellos si necesitas un cambio.</muted-text>`,
        accountCreationAndDeletion: 'Creación y eliminación de cuentas',
        companyCardManagement: 'Gestión de tarjetas de empresa',
        samlSSO: 'SAML SSO',
        workspaceCreation: 'Creación de espacios de trabajo',
    },
    add: {
        title: 'Añadir dominio',
        prompt: 'Introduce el dominio de tu empresa, tal como aparece después de la @ en los correos electrónicos de tu equipo.',
        name: 'Nombre del dominio',
        addedTitle: '¡Dominio añadido!',
        addedSubtitle: ({domainName}) => `Ahora, demuestra que ${domainName} pertenece a tu empresa. También puedes hacerlo más tarde.`,
        later: 'Más tarde',
    },
    admins: {
        title: 'Administradores',
        find: 'Buscar administrador',
        admin: 'Administrador',
        chooseSomebody: 'Elige quién será administrador.',
        consolidatedDomainBilling: 'Facturación consolidada del dominio',
        empty: 'Todavía no hay administradores',
        primaryContact: 'Contacto principal',
        primaryContactPrompt: 'Escribimos a este administrador cuando algo del dominio necesita atención.',
        addAdmin: 'Añadir administrador',
        addAdminError: 'No hemos podido añadir a este miembro como administrador. Inténtalo de nuevo.',
        consolidatedDomainBillingError: 'No hemos podido cambiar la facturación consolidada del dominio. Inténtalo de nuevo más tarde.',
        setPrimaryContactError: 'No hemos podido establecer el contacto principal. Inténtalo de nuevo más tarde.',
        settings: 'Configuración',
    },
    consolidatedDomainBillingDescription: (domainName) =>
        html`<comment><muted-text-label>Cuando está activada, el contacto principal paga todos los espacios de trabajo que pertenecen a miembros de <strong>${domainName}</strong> y recibe todos los recibos de facturación.</muted-text-label></comment>`,
    enhancedSecurity: {
        title: 'Seguridad mejorada',
        subtitle: 'Exige a los miembros de tu dominio el inicio de sesión único, paga juntos sus espacios de trabajo y mucho más.',
        enable: 'Activar',
    },
    goToDomain: 'Ir al dominio',
    notVerified: 'Sin verificar',
    retry: 'Reintentar',
    saml: 'SAML',
    samlConfigurationDetails: {
        title: 'Detalles de la configuración de SAML',
        subtitle: 'Conecta Ledgerra con el proveedor de identidad de tu empresa.',
        metadata: 'Metadatos del proveedor de identidad',
        metadataHint: 'Pega el archivo XML completo que te da tu proveedor de identidad.',
        scimToken: 'Token de SCIM',
        scimTokenPrompt: 'Tu proveedor de identidad necesita este token para añadir y quitar miembros. Trátalo como una contraseña.',
        fetchError: 'No hemos podido obtener los detalles de la configuración de SAML.',
        revealToken: 'Mostrar token',
        setMetadataGenericError: 'No hemos podido guardar los metadatos de SAML.',
    },
    samlFeatures: {
        title: 'Iniciar sesión con SAML',
        oneSignIn: 'Un solo inicio de sesión para todas las herramientas de tu empresa',
        control: 'Tú decides quién entra',
        noCodes: 'Sin códigos mágicos que esperar',
    },
    samlLogin: {
        title: 'Inicio de sesión con SAML',
        subtitle: ({domainName}) => `Cómo inician sesión los miembros con correos de ${domainName}.`,
        enable: 'Activar el inicio de sesión con SAML',
        require: 'Exigir el inicio de sesión con SAML',
        requirePrompt:
            'Los miembros ya no podrán iniciar sesión con un código mágico. Antes de activarlo, comprueba en otro navegador que el inicio de sesión con SAML funciona.',
        enableError: 'No hemos podido actualizar la configuración de SAML.',
        requireWithEmptyMetadataError: 'Añade abajo los metadatos de tu proveedor de identidad antes de exigir SAML.',
    },
    subtitle: ({domainName}) =>
        html`<muted-text><a href="${CONST.SAML_HELP_URL}">SAML SSO</a> es una función de seguridad que te da más control sobre cómo inician sesión en Ledgerra los miembros con correos de <strong>${domainName}</strong>. Para activarla, tendrás que verificar que eres un administrador autorizado de la empresa.</muted-text>`,
    verifyDomain: {
        title: 'Verificar dominio',
        prompt: ({domainName}) => html`<muted-text>Demuestra que <strong>${domainName}</strong> pertenece a tu empresa.</muted-text>`,
        openSettings: ({domainName}) => html`Ve a la empresa donde está registrado <strong>${domainName}</strong> y abre su configuración de DNS.`,
        addRecord: 'Añade un registro TXT nuevo con este valor:',
        save: 'Guarda el registro y vuelve aquí para verificar el dominio.',
        patience: 'El registro puede tardar hasta un día en verse. Mientras tanto puedes cerrar esta página: el código no cambia.',
        verifiedTitle: '¡Dominio verificado!',
        verifiedSubtitle: ({domainName}) => `${domainName} pertenece a tu empresa. Ahora puedes configurar SAML y otras funciones de seguridad.`,
        codeFetchError: 'No hemos podido obtener el código de verificación.',
        genericError: 'No hemos podido verificar tu dominio. Inténtalo de nuevo y, si el problema persiste, escribe a Dovetta.',
    },
};
