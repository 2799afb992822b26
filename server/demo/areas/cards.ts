import {CONST} from '@/CONST';
import {setConnection} from '../../outside/cardIssuer';
import {addBankCards, changeFeed, giveCompanyCard, listFeedsOf} from '../../records/cards/companyCards';
import type {DemoArea} from '../stage';
import {FESTIVAL_FUND_ID} from '../year';

const {CHASE, VISA} = CONST.COMPANY_CARD.FEED_BANK_NAME;
const DAY_S = 24 * 60 * 60;

/** The festival's Visa has cards that nobody has yet. Its cards of another bank have lost their connection. */
export const addCards: DemoArea = ({records, people: {priya}, festival, services, ago}) => {
    addBankCards(
        records,
        FESTIVAL_FUND_ID,
        VISA,
        ['4417', '9023', '5561', '7788', '7796'].map((end) => `411111XXXXXX${end}`),
    );
    const cardNumbers = ['CREDIT CARD...3390', 'CREDIT CARD...3408'];
    const expiration = Math.floor(services.clock.now() / 1000) + 60 * DAY_S;
    // The search suggests the feed whose name comes first, and nothing has been bought with these.
    const nickname = 'Touring Chase';
    changeFeed(records, FESTIVAL_FUND_ID, CHASE, {nickname, settings: {preferredPolicy: festival.id}, connection: {accountList: cardNumbers, expiration}});
    const place = listFeedsOf(records.store, festival.id).find(({feed}) => feed === CHASE);
    const [cardNumber = ''] = cardNumbers;
    if (place) {
        giveCompanyCard(records, place, {accountID: priya.accountID, cardNumber, cardTitle: "Priya's card"});
        setConnection(records, FESTIVAL_FUND_ID, CHASE, true, ago(0));
    }
};
