/*
 * Carries the Polish wording for the survey shown to someone switching back to the classic app,
 * from the reason through a follow-up question to the thanks, plus the offline notice and the
 * offer of a call. Reasons and prompts are keyed by the same CONST.EXIT_SURVEY.REASONS values, so
 * one chosen reason finds both its label and its matching question. The benefits use their own
 * BENEFIT constants in the same way.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

/**
 * Computed keys take their names from the constants' values when the module loads, so a reason
 * added to CONST needs an entry in both reasons and prompts. The tip's address is filled in at
 * that same moment, which makes it a plain string and not a function.
 */
export const exitSurvey: TranslationTable['exitSurvey'] = {
    header: 'Zanim odejdziesz',
    reasonPage: {
        title: 'Skąd ta zmiana?',
        subtitle: 'Powiedz nam, dlaczego chcesz wrócić do Ledgerra Classic.',
    },
    reasons: {
        [CONST.EXIT_SURVEY.REASONS.FEATURE_NOT_AVAILABLE]: 'Potrzebuję funkcji, która jest dostępna tylko w Ledgerra Classic.',
        [CONST.EXIT_SURVEY.REASONS.DONT_UNDERSTAND]: 'Nie rozumiem, jak korzystać z New Ledgerra.',
        [CONST.EXIT_SURVEY.REASONS.PREFER_CLASSIC]: 'Rozumiem, jak korzystać z New Ledgerra, ale wolę Ledgerra Classic.',
    },
    prompts: {
        [CONST.EXIT_SURVEY.REASONS.FEATURE_NOT_AVAILABLE]: 'Jakiej funkcji potrzebujesz, która nie jest dostępna w Nowym Ledgerra?',
        [CONST.EXIT_SURVEY.REASONS.DONT_UNDERSTAND]: 'Co próbujesz zrobić?',
        [CONST.EXIT_SURVEY.REASONS.PREFER_CLASSIC]: 'Dlaczego wolisz Ledgerra Classic?',
    },
    responsePlaceholder: 'Twoja odpowiedź',
    thankYou: 'Dziękujemy za opinię!',
    thankYouSubtitle: 'Twoja odpowiedź pomaga nam ulepszać New Ledgerra.',
    goToLedgerraClassic: 'Przełącz na Ledgerra Classic',
    offlineTitle: 'Wygląda na to, że utknąłeś tutaj…',
    offline:
        'Ledgerra Classic wymaga połączenia z internetem, a wygląda na to, że jesteś offline. New Ledgerra działa bez niego, więc możesz tu zostać, dopóki nie wrócisz do trybu online.',
    quickTip: 'Szybka wskazówka...',
    quickTipSubTitle: `Możesz przejść bezpośrednio do Ledgerra Classic, odwiedzając ${CONST.LEDGERRA_URL}. Dodaj ją do zakładek jako łatwy skrót!`,
    bookACall: 'Umów rozmowę',
    bookACallTitle: 'Czy chcesz porozmawiać z product managerem?',
    benefits: {
        [CONST.EXIT_SURVEY.BENEFIT.CHATTING_DIRECTLY]: 'Bezpośrednie czatowanie przy wydatkach i raportach',
        [CONST.EXIT_SURVEY.BENEFIT.EVERYTHING_MOBILE]: 'Możliwość robienia wszystkiego na urządzeniu mobilnym',
        [CONST.EXIT_SURVEY.BENEFIT.TRAVEL_EXPENSE]: 'Podróże i wydatki w tempie czatu',
    },
    bookACallTextTop: 'Przechodząc na Ledgerra Classic, przegapisz:',
    bookACallTextBottom: 'Powiedz nam, czego Ci tu brakuje. Być może już da się to zrobić.',
    takeMeToLedgerraClassic: 'Przenieś mnie do Ledgerra Classic',
};
