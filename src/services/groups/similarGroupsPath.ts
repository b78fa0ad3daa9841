import { urlPath } from '@/lib/urls';

interface Group {
  title?: string | undefined;
  /** Tag of the service; "custom" if it isn't in the catalogue. */
  serviceTag?: string | undefined;
}

/** Path of a search for alternatives to a group: by service, or else by title. */
export const similarGroupsPath = ({ title = '', serviceTag }: Group): string =>
  serviceTag && serviceTag !== 'custom' ? urlPath`/search?tags=${serviceTag}` : urlPath`/search?q=${title}`;
