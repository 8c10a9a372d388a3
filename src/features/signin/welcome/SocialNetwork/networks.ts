export const networks = [
  {
    key: 'instagram',
    field: 'showroomInstagram',
    label: 'Instagram',
    icon: 'instagram',
    prefix: 'instagram.com/',
  },
  {
    key: 'facebook',
    field: 'showroomFacebook',
    label: 'Facebook',
    icon: 'facebook',
    prefix: 'facebook.com/',
  },
  { key: 'web', field: 'showroomWeb', label: 'Pagina web', icon: 'globe', prefix: '' },
] as const;

export type Network = (typeof networks)[number];
type Addresses = Record<Network['key'], string>;

/** The texts in the fields before the user has typed anything. */
export const bare = Object.fromEntries(networks.map(({ key, prefix }) => [key, prefix])) as Addresses;

const wholeAddress =
  /^((ftp|https?):\/\/)?(www.)?(?!.*(ftp|https?|www.))[\w-]+(\.[A-Za-z]+)+(\/[\w#]+)*(\/\w+\?\w+=\w+(&\w+=\w+)*)?$/;
const someAddress = /[-\w@:%.+~#=]{1,256}\.[a-z0-9()]{1,6}\b/i;

/** Whether the text looks like the complete address of a page in this network. */
export const isWhole = ({ prefix }: Network, text: string): boolean =>
  wholeAddress.test(text) && text.includes(prefix);

/** Whether at least one address is filled in. */
export const canAsk = (addresses: Addresses): boolean =>
  networks.some(({ key, prefix }) =>
    prefix
      ? addresses[key].includes(prefix) && addresses[key].length > prefix.length
      : someAddress.test(addresses[key]),
  );
