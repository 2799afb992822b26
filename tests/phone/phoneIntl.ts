// Takes from Node's locale formatting what the phone's script engine lacks, so that code which needs it fails here.
import {getCurrencies} from '../../server/commands/currencies';

const PHONES_HAVE = ['Collator', 'DateTimeFormat', 'NumberFormat', 'getCanonicalLocales'];

// The local server runs in the same test. It lists the currencies once, and needs all of it for that.
getCurrencies();

for (const name of Object.getOwnPropertyNames(Intl).filter((member) => !PHONES_HAVE.includes(member))) {
    Reflect.deleteProperty(Intl, name);
}

// Only Android has these two.
Reflect.deleteProperty(Intl.NumberFormat.prototype, 'formatToParts');
Reflect.deleteProperty(Intl.DateTimeFormat.prototype, 'formatToParts');

Intl.DateTimeFormat = new Proxy(Intl.DateTimeFormat, {
    construct(target, [locales, options]: [string | undefined, Intl.DateTimeFormatOptions | undefined]) {
        if (options?.timeZoneName && !['short', 'long'].includes(options.timeZoneName)) {
            throw new RangeError(`A phone doesn't know the timeZoneName "${options.timeZoneName}"`);
        }
        return new target(locales, options);
    },
});

// Phones have tables of their own, in which these have cents. The server's list has none for them.
const CENTS_ON_PHONES = new Set('AFN ALL COP HUF IDR IQD IRR KPW LAK LBP MGA MMK PKR SLL SOS SYP YER'.split(' '));

Intl.NumberFormat = new Proxy(Intl.NumberFormat, {
    construct(target, [locales, options]: [string | undefined, Intl.NumberFormatOptions | undefined]) {
        const digits = CENTS_ON_PHONES.has(options?.currency ?? '') ? {minimumFractionDigits: 2, maximumFractionDigits: 2} : {};
        return new target(locales, {...digits, ...options});
    },
});
