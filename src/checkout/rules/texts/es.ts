import type en from './en';

export default {
  Rules: {
    title: 'Reglas para compartir',
    scope: 'Con quién puedes compartir',
    mode: 'Cómo se comparte',
    scopes: {
      household:
        'El plan es para personas que viven juntas. Cada participante lo usa solo para sí y no lo pasa a nadie más.',
      family:
        'El plan es para los miembros de un grupo familiar, tal como lo define el proveedor. Cada persona tiene su propio puesto.',
      licence:
        'La licencia cubre un número de dispositivos. El admin la comparte con personas de confianza, y cada una usa solo los dispositivos acordados.',
    },
    modes: {
      profiles:
        'El admin guarda los datos de acceso en Vaultlet, y cada persona usa su propio perfil. No cambies la contraseña ni toques los perfiles de otras personas.',
      invitation:
        'El admin te invita al plan, y entras con tu propia cuenta. No se comparte ninguna contraseña.',
      installation: 'El admin te da acceso a través de Vaultlet, e instalas la app en tus dispositivos.',
    },
  },
} satisfies typeof en;
