/*
 * Supplies the Japanese wording for business travel: accepting terms, verifying the company and
 * its domain, booking, and showing trips and their reservations. Some entries are fragments, not
 * sentences. carRental begins with a particle and needs a place before it, while flightTo and
 * trainTo end in a colon and need something after them. The main subtitle breaks off at a comma,
 * and toLearnMore supplies the ending, so changing one means checking the other.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const travel: TranslationTable['travel'] = {
    carRental: 'のレンタカー',
    bookADemo: 'デモを予約',
    errorMessage: '出張機能を設定できませんでした。後でもう一度お試しください。',
    flightTo: 'フライト：',
    header: '出張を予約',
    nightIn: '泊：',
    nightsIn: '泊：',
    // phoneErrorMethodsRoute becomes the link target, so it must be a route that leads to adding a
    // work email address.
    phoneError: ({phoneErrorMethodsRoute}) =>
        html`<rbr>出張を予約するには、<a href="${phoneErrorMethodsRoute}">アカウントに仕事用のメールアドレスを追加</a>してください。</rbr>`,
    subtitle: 'Ledgerra Travel を使うと、お得な出張プランを利用し、事業の経費をすべて1か所で管理できます。ご質問がある場合は、',
    termsAndConditions: {
        title: '出張の規約に同意',
        subtitle: `出張の予約には Ledgerra Travel を使用します。先に<a href="${CONST.VETUS_PUBLIC_URLS.TRAVEL_TERMS_URL}">利用規約</a>をお読みください。`,
        label: 'Ledgerra Travel の利用規約に同意します',
        defaultWorkspaceError:
            'Ledgerra Travel を有効にするには、デフォルトのワークスペースを設定する必要があります。設定 > ワークスペース に移動し、ワークスペースの横の縦に並んだ3つの点をクリック > デフォルトのワークスペースに設定 を選択してから、もう一度お試しください！',
    },
    toLearnMore: 'して詳細をご確認ください。',
    trainTo: '列車：',
    verifyCompany: {
        title: '会社を確認しましょう',
        prompt: '会社で出張機能を使うには、もう少し情報が必要です。Dovetta が一緒に確認します。',
        confirm: 'Dovetta とチャット',
        // Worded as a request to enable travel for the domain, not as advice to the user, so its
        // tone differs from the prompt above.
        dovettaMessage: ({domain}) => `ドメイン ${domain} で出張機能を有効にできませんでした。確認のうえ、このドメインの出張機能を有効にしてください。`,
    },
    manageTrips: {
        subtitle: '航空券、ホテル、レンタカー、列車を予約できます。出張ごとに専用のルームが作られ、予約と経費がすべてまとまります。',
        bookTrip: '出張を予約または管理',
        bookDemo: 'デモを予約',
    },
    blocked: {title: 'ここではまだ出張を予約できません', prompt: '対処方法については Dovetta にご相談ください。'},
    requested: {title: 'お申し込みを受け付けました', prompt: '予約できるようになったらお知らせします。'},
    site: {
        couldNotOpen: '出張予約サイトを開けませんでした。後でもう一度お試しください。',
        windowBlocked: '出張予約サイトのウィンドウがブラウザにブロックされました。許可してから、もう一度お試しください。',
    },
    domainSelector: {
        title: '会社のドメイン',
        subtitle: 'どのドメインの出張ですか？',
        /** Marks the domain of the person's own address. */
        yours: 'あなたのドメイン',
    },
    domainPermission: {
        title: '許可を依頼',
        // Needs a known domain; subtitleWithoutDomain covers the other case by naming the
        // workspace administrators instead.
        subtitle: ({domain}) => html`出張機能を設定できるのは ${domain} の管理者のみです。`,
        /** Where no domain is known. */
        subtitleWithoutDomain: '出張機能を設定できるのはワークスペースの管理者のみです。',
    },
    publicDomain: {
        title: '出張の予約には会社のメールアドレスが必要です',
        subtitle: 'ワークスペースの管理者が、会社のメールアドレスをデフォルトの連絡方法にしている必要があります。',
        addEmail: '仕事用のメールアドレスを追加',
    },
    trip: {
        viewTrip: '出張を表示',
        // Takes no argument itself: one is a finished string, while other is a function that
        // receives the count later. A count of 3 gives ほか3件の予約.
        moreBookings: () => ({one: 'ほか1件の予約', other: (count: number) => `ほか${count}件の予約`}),
        emptyTitle: '予約はありません',
        emptySubtitle: 'この出張には予約がないか、すべてキャンセルされています。',
    },
    reservation: {
        /** What is shown, above its details. */
        way: ({from, to}) => `${from}から${to}`,
        flight: 'フライト',
        hotel: 'ホテル',
        car: 'レンタカー',
        train: '列車',
        other: '予約',
        traveler: '出張者',
        confirmationNumber: '予約番号',
        departure: '出発',
        arrival: '到着',
        arrivalGate: '到着ゲート',
        layover: '乗り継ぎ',
        /** How long one waits for the next flight, and where. */
        layoverIn: ({duration, place}) => `${place} で ${duration}`,
        duration: '所要時間',
        airline: '航空会社',
        flightNumber: '便名',
        cabin: '客室クラス',
        seat: '座席',
        coach: '号車',
        service: '列車名',
        railCompany: '鉄道会社',
        checkIn: 'チェックイン',
        checkOut: 'チェックアウト',
        address: '住所',
        room: '部屋',
        // Same shape as moreBookings: other is called with the count, so 2 gives 2部屋.
        roomCount: () => ({one: '1部屋', other: (count: number) => `${count}部屋`}),
        pickUp: '受け取り',
        dropOff: '返却',
        carModel: '車種',
        rentalCompany: 'レンタカー会社',
        cancellation: 'キャンセル',
        cancelBy: 'キャンセル期限',
        changeBooking: 'この予約を変更',
    },
};
