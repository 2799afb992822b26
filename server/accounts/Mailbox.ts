import type {Clock} from '../Clock';
import type {Database} from '../storage/Database';

export type Mail = {mailID: number; recipient: string; subject: string; body: string; code: string | null; link: string | null; sent: number};

export type NewMail = {recipient: string; subject: string; body: string; code?: string; link?: string};

const KEPT_MAILS = 500;

/** Mails and text messages go nowhere: they lie here, and the page /dev/inbox shows them. */
export class Mailbox {
    constructor(
        private readonly database: Database,
        private readonly clock: Clock,
        private readonly log: (line: string) => void,
    ) {}

    send({recipient, subject, body, code, link}: NewMail): void {
        const mailID = this.database.insert(
            'INSERT INTO mails (recipient, subject, body, code, link, sent) VALUES (?, ?, ?, ?, ?, ?)',
            recipient,
            subject,
            body,
            code ?? null,
            link ?? null,
            this.clock.now(),
        );
        this.database.run('DELETE FROM mails WHERE mailID <= ?', mailID - KEPT_MAILS);
        this.log(code ? `Code for ${recipient}: ${code}` : `Mail to ${recipient}: ${subject}`);
    }

    /** Newest first. */
    list(recipient?: string): Mail[] {
        return recipient === undefined
            ? this.database.all<Mail>('SELECT * FROM mails ORDER BY mailID DESC LIMIT 100')
            : this.database.all<Mail>('SELECT * FROM mails WHERE recipient = ? ORDER BY mailID DESC LIMIT 100', recipient);
    }
}
