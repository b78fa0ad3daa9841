import type { OwnTexts } from '../useNamespacedTranslation';

export const sidebarTexts: OwnTexts = {
  en: { network: 'Social Network', groups: 'My Groups', social: 'Contacts', help: "FAQ's" },
  es: { network: 'Social Network', groups: 'Mis Grupos', social: 'Contactos', help: 'Ayuda' },
  it: { network: 'Social Network', groups: 'I miei Gruppi', social: 'Contatti', help: 'Supporto' },
  pt: { network: 'Rede Social', groups: 'Meus Grupos', social: 'Contatos', help: "FAQ's" },
};
