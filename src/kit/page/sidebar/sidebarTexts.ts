/*
 * Names of the sidebar links per language. The keys must match the `name` of each section in
 * `Sidebar`, which looks them up.
 */
import type { OwnTexts } from '@/kit/hooks/useNamespacedTranslation';

export const sidebarTexts: OwnTexts = {
  en: { network: 'Social Network', groups: 'My Groups', social: 'Contacts', help: 'FAQs' },
  es: { network: 'Social Network', groups: 'Mis grupos', social: 'Contactos', help: 'Ayuda' },
  it: { network: 'Social Network', groups: 'I miei gruppi', social: 'Contatti', help: 'Supporto' },
  pt: { network: 'Rede social', groups: 'Os meus grupos', social: 'Contactos', help: 'Ajuda' },
};
