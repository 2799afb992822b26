/*
 * Turns the validators of the stdnum library into plain yes-or-no checks and offers them in two
 * tables. A number passes through the wrapper first, which turns away text without a digit and
 * reduces the validator's result to its isValid flag. The VAT table is keyed by country code and
 * typed with plain strings, so a code without an entry, such as BG, gives undefined at run time.
 * Greece stands under GR, although its VAT numbers begin with EL. The company table has fixed
 * keys, so a misspelt one doesn't compile. The checks share no state and can be called in any
 * order.
 */
import {validate as checkAT} from 'stdnum/lib/cjs/at/uid';
import {validate as checkBE} from 'stdnum/lib/cjs/be/vat';
import {validate as checkBusinessNumber} from 'stdnum/lib/cjs/ca/bn';
import {validate as checkCY} from 'stdnum/lib/cjs/cy/vat';
import {validate as checkCZ} from 'stdnum/lib/cjs/cz/dic';
import {validate as checkICO} from 'stdnum/lib/cjs/cz/ico';
import {validate as checkDE} from 'stdnum/lib/cjs/de/vat';
import {validate as checkDK} from 'stdnum/lib/cjs/dk/cvr';
import {validate as checkEE} from 'stdnum/lib/cjs/ee/kmkr';
import {validate as checkRegistrikood} from 'stdnum/lib/cjs/ee/registrikood';
import {validate as checkES} from 'stdnum/lib/cjs/es/nif';
import {validate as checkFI} from 'stdnum/lib/cjs/fi/alv';
import {validate as checkFR} from 'stdnum/lib/cjs/fr/tva';
import {validate as checkGB} from 'stdnum/lib/cjs/gb/vat';
import {validate as checkGR} from 'stdnum/lib/cjs/gr/vat';
import {validate as checkHR} from 'stdnum/lib/cjs/hr/oib';
import {validate as checkHU} from 'stdnum/lib/cjs/hu/anum';
import {validate as checkIE} from 'stdnum/lib/cjs/ie/vat';
import {validate as checkIT} from 'stdnum/lib/cjs/it/iva';
import {validate as checkLT} from 'stdnum/lib/cjs/lt/pvm';
import {validate as checkLU} from 'stdnum/lib/cjs/lu/tva';
import {validate as checkLV} from 'stdnum/lib/cjs/lv/pvn';
import {validate as checkMT} from 'stdnum/lib/cjs/mt/vat';
import {validate as checkNL} from 'stdnum/lib/cjs/nl/btw';
import {validate as checkPL} from 'stdnum/lib/cjs/pl/nip';
import {validate as checkREGON} from 'stdnum/lib/cjs/pl/regon';
import {validate as checkPT} from 'stdnum/lib/cjs/pt/nif';
import {validate as checkRO} from 'stdnum/lib/cjs/ro/cif';
import {validate as checkCUI} from 'stdnum/lib/cjs/ro/cui';
import {validate as checkSE} from 'stdnum/lib/cjs/se/vat';
import {validate as checkSI} from 'stdnum/lib/cjs/si/ddv';
import {validate as checkSK} from 'stdnum/lib/cjs/sk/dph';
import {validate as checkEIN} from 'stdnum/lib/cjs/us/ein';

/**
 * True means that the number is well formed by the validator's rules, not that it is registered:
 * nothing is looked up.
 */
type Check = (number: string) => boolean;

/**
 * Wraps one validator, and the order of its two conditions matters. For an empty text or "ATU" the
 * digit test is false and the validator is never called, so the answer is false. For "ATU1" the
 * digit is found and the validator decides. What else it returns, such as the reason for a
 * refusal, is dropped.
 */
const knows =
    (validate: (number: string) => {isValid: boolean}): Check =>
    (number) =>
        // Without a digit some of them fail.
        /\d/.test(number) && validate(number).isValid;

/** By country of the European Union. Each takes a number with or without the letters of its country. Bulgaria's are checked wrongly there. */
export const VAT_NUMBER_CHECKS: Readonly<Record<string, Check>> = {
    AT: knows(checkAT),
    BE: knows(checkBE),
    CY: knows(checkCY),
    CZ: knows(checkCZ),
    DE: knows(checkDE),
    DK: knows(checkDK),
    EE: knows(checkEE),
    ES: knows(checkES),
    FI: knows(checkFI),
    FR: knows(checkFR),
    GR: knows(checkGR),
    HR: knows(checkHR),
    HU: knows(checkHU),
    IE: knows(checkIE),
    IT: knows(checkIT),
    LT: knows(checkLT),
    LU: knows(checkLU),
    LV: knows(checkLV),
    MT: knows(checkMT),
    NL: knows(checkNL),
    PL: knows(checkPL),
    PT: knows(checkPT),
    RO: knows(checkRO),
    SE: knows(checkSE),
    SI: knows(checkSI),
    SK: knows(checkSK),
};

/** Numbers that companies have besides. Czech and Slovak registers count alike. */
export const COMPANY_NUMBER_CHECKS = {
    britishVAT: knows(checkGB),
    canadianBusiness: knows(checkBusinessNumber),
    czech: knows(checkICO),
    employer: knows(checkEIN),
    estonian: knows(checkRegistrikood),
    polish: knows(checkREGON),
    romanian: knows(checkCUI),
};
