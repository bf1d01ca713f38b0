import { OpenGraphQueryDto } from '../../src/wire/records/common';
import { routes } from '../route';

export const general = routes({
  'GET /og-data': ({ url, query }) => {
    const page = new URL(query(OpenGraphQueryDto).url);
    return {
      url: page.href,
      title: `A page of ${page.host}`,
      description: 'What there is to read behind the link',
      imageUrl: `${url}/cdn/demo/pictures/${page.host}`,
    };
  },
});
