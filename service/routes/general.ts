/*
 * Answers small requests that touch no shared state. Contact mails and watch logs are read through
 * their body classes and then dropped, and a link's preview is made up from its address without
 * fetching the page.
 */
import { OpenGraphQueryDto } from '../../src/wire/records/common';
import { MailContactDto } from '../../src/wire/records/mails';
import { IsString } from '../../src/wire/records/rules';
import { routes } from '../route';

class WatchLogDto {
  @IsString() record!: string;
}

export const general = routes({
  'POST /mails/contact': ({ body }) => void body(MailContactDto),

  /** The enciphered record of what somebody has watched. */
  'POST /video/logs': ({ body }) => void body(WatchLogDto),

  'GET /og-data': ({ url, query }) => {
    // Text that is no absolute address makes the URL constructor throw.
    const page = new URL(query(OpenGraphQueryDto).url);
    return {
      url: page.href,
      title: `A page of ${page.host}`,
      description: 'What there is to read behind the link',
      imageUrl: `${url}/cdn/demo/pictures/${page.host}`,
    };
  },
});
