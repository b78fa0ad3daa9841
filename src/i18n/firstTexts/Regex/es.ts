const texts = {
  address: 'Escribe una dirección válida',
  city: 'Escribe una ciudad válida',
  default: 'El formato no es válido',
  email: 'Escribe un correo válido',
  iban: 'Solo puede tener letras y números',
  name: 'No puede tener caracteres especiales',
  number: 'Tiene que ser un número',
  password: 'La contraseña debe tener al menos una minúscula, una mayúscula y un número',
  surname: 'No puede tener caracteres especiales',
};

export default texts;
