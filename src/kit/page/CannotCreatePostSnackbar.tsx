import { type OwnTexts, useNamespacedTranslation } from '../hooks/useNamespacedTranslation';
import { KitSnackbar } from '../messages/KitSnackbar';

const texts: OwnTexts = {
  en: {
    cannotCreatePost:
      'We are not able to process your request. Your account has been limited in order to moderate the use of some features, as well as ensure their proper use on the platform.',
  },
  es: {
    cannotCreatePost:
      'Por el momento no es posible continuar con esta solicitud. Tu cuenta ha sido limitada para moderar el uso de algunas funciones de la plataforma y asegurar su uso correcto.',
  },
  it: {
    cannotCreatePost:
      'Al momento non è possibile proseguire con questa richiesta. Il tuo account è stato limitato al fine di moderare la fruizione di alcune funzionalità della piattaforma e garantirne il corretto utilizzo.',
  },
  pt: {
    cannotCreatePost:
      'Não podemos processar a sua solicitação. A sua conta foi limitada para moderar o uso de alguns recursos, bem como garantir o seu uso adequado na plataforma.',
  },
};

interface CannotCreatePostSnackbarProps {
  open: boolean;
  setOpen: (isOpen: boolean) => void;
}

export function CannotCreatePostSnackbar({ open, setOpen }: CannotCreatePostSnackbarProps) {
  const { t } = useNamespacedTranslation('PageWrapper', texts);
  return (
    <KitSnackbar variant="error" open={open} onClose={() => setOpen(false)} message={t('cannotCreatePost')} />
  );
}
