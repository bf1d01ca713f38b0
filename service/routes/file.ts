/*
 * Answers an upload request with an address; encoding the path keeps its slashes within one
 * segment.
 */
import { IsString } from '../../src/wire/records/rules';
import { routes } from '../route';

class Upload {
  @IsString() path!: string;
  @IsString() contentType!: string;
}

export const file = routes({
  'POST /files': ({ url, body }) => `${url}/uploads/${encodeURIComponent(body(Upload).path)}`,
});
