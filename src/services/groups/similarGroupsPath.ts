import { address } from '@/lib/address';

interface Group {
  title?: string | undefined;
  /** The service's; "custom" stands for whatever is none of a list. */
  serviceTag?: string | undefined;
}

/** Where whoever was turned away from a group finds others: of its service, or else of a like name. */
export const similarGroupsPath = ({ title = '', serviceTag }: Group): string =>
  serviceTag && serviceTag !== 'custom' ? address`/search?tags=${serviceTag}` : address`/search?q=${title}`;
