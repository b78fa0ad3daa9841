/** Where all groups of a row are: the search asks what the row has asked, from the same list. */
export function searchAddress(row: string): string {
  const [list = '', query] = row.split('?');
  const parameters = new URLSearchParams(query);
  parameters.delete('size');
  return `/search/groups?${new URLSearchParams([['api', list], ...parameters])}`;
}
