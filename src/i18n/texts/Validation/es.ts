const texts = {
  between: 'La fecha debe estar entre el && y el &&',
  bool: 'Tienes que marcar esta casilla',
  eq: 'Debe coincidir con el campo anterior',
  incl: 'Elige una de las opciones sugeridas',
  max: 'Es demasiado largo: el máximo de caracteres es $$',
  maxNumber: 'El valor máximo es &&',
  min: 'Es demasiado corto: el mínimo de caracteres es $$',
  minNumber: 'El valor mínimo es &&',
};

export default texts;
