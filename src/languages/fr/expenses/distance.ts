import type {TranslationTable} from '../../types';

export const distance: TranslationTable['distance'] = {
    addStop: 'Ajouter une étape',
    address: 'Adresse',
    chooseARate: 'Choisissez le taux de remboursement par mile ou par kilomètre de l’espace de travail.',
    deleteWaypoint: 'Supprimer l’étape',
    mapOf: ({stops}) => (stops.length > 0 ? `Carte de ${stops.join(', ')}` : 'Carte'),
    moved: ({name, place, count}) => `${name} est maintenant l’étape ${place} sur ${count}.`,
    moveHint: 'Maintenez une étape et faites-la glisser pour la déplacer, ou appuyez sur Alt et une flèche.',
    switchUnit: ({distance}) => `${distance}. Changer d’unité`,
    error: {
        atLeastTwoDifferentWaypoints: 'Veuillez saisir au moins deux adresses différentes.',
        duplicateWaypoints: 'Veuillez retirer les étapes en double.',
        invalidDistance: 'Veuillez saisir une distance valide avant de continuer.',
        routeFailed: 'Nous n’avons pas pu calculer l’itinéraire. Veuillez réessayer.',
        tooLong: 'Le montant est trop élevé. Veuillez réduire la distance.',
        selectSuggestedAddress: 'Veuillez choisir une adresse proposée ou utiliser votre position.',
    },
    mapPending: {
        title: 'Carte en attente',
        subtitle: 'La carte sera créée dès que vous serez de nouveau en ligne.',
        onlineSubtitle: 'Un instant, nous préparons la carte.',
    },
    waypointDescription: {
        start: 'Départ',
        stop: 'Étape',
    },
};
