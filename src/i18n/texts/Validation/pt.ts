const texts = {
  between: 'A data tem de estar entre && e &&',
  bool: 'Tens de marcar esta caixa',
  eq: 'Tem de ser igual ao campo anterior',
  incl: 'Escolhe uma das sugestões',
  max: 'É demasiado longo: o máximo de caracteres é $$',
  maxNumber: 'O valor máximo é &&',
  min: 'É demasiado curto: o mínimo de caracteres é $$',
  minNumber: 'O valor mínimo é &&',
};

export default texts;
