const texts = {
  between: 'La fecha debe estar entre el && y el &&',
  bool: 'Tienes que marcar esta casilla',
  eq: 'Debe coincidir con el campo anterior',
  incl: 'Elige una de las opciones sugeridas',
  max: 'Máximo de caracteres: $$',
  maxNumber: 'El valor máximo es &&',
  min: 'Mínimo de caracteres: $$',
  minNumber: 'El valor mínimo es &&',
};

export default texts;
