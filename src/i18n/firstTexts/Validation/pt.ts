const texts = {
  between: 'A data tem de estar entre && e &&',
  bool: 'Tens de marcar esta caixa',
  eq: 'Tem de ser igual ao campo anterior',
  incl: 'Escolhe uma das sugestões',
  max: 'Máximo de caracteres: $$',
  maxNumber: 'O valor máximo é &&',
  min: 'Mínimo de caracteres: $$',
  minNumber: 'O valor mínimo é &&',
};

export default texts;
