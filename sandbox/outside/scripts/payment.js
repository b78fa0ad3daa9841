// Stands in for the payment provider's script: the fields of a card and of a bank account. A field is whole once it
// holds as many signs as a card or an IBAN has; a card number that ends in 0 is refused.
(() => {
  const kinds = {
    cardNumber: {
      placeholder: '1234 1234 1234 1234',
      length: 16,
      groups: /(.{4})(?=.)/g,
      name: 'Card number',
    },
    cardExpiry: {
      placeholder: 'MM / YY',
      length: 4,
      groups: /^(..)(?=.)/,
      name: 'Expiry date',
      between: ' / ',
    },
    cardCvc: { placeholder: 'CVC', length: 3, groups: /$^/, name: 'Security code' },
    iban: {
      placeholder: 'IT60 X054 2811 1010 0000 0123 456',
      length: 27,
      groups: /(.{4})(?=.)/g,
      name: 'IBAN',
    },
  };

  const cssOf = ({ fontFamily, fontSize, fontWeight, lineHeight, color }) => ({
    fontFamily,
    fontSize,
    fontWeight,
    height: lineHeight,
    color,
  });

  function createElement(name, options) {
    const { placeholder, length, groups, between = ' ' } = kinds[name];
    const listeners = { change: [], focus: [], blur: [] };
    const tell = (event, detail) => {
      for (const listener of listeners[event]) listener(detail);
    };
    const input = document.createElement('input');
    const sheet = document.createElement('style');
    let current = {};

    const isRefused = (value) => name === 'cardNumber' && value.length === length && value.endsWith('0');
    const typedValue = () => input.value.replace(/[^\da-z]/gi, '').slice(0, length);

    function draw() {
      const { base = {}, invalid = {} } = current.style ?? {};
      const look = isRefused(typedValue()) ? { ...base, ...invalid } : base;
      Object.assign(input.style, {
        width: '100%',
        border: 0,
        padding: 0,
        background: 'none',
        outline: 'none',
      });
      Object.assign(input.style, cssOf(look));
      sheet.textContent = `.${input.className}::placeholder { color: ${base['::placeholder']?.color ?? '#aab7c4'} }`;
    }

    function update(next) {
      current = { ...current, ...next };
      input.placeholder = current.placeholder ?? placeholder;
      input.disabled = Boolean(current.disabled);
      draw();
    }

    input.className = `sandbox-${name}`;
    input.ariaLabel = kinds[name].name;
    input.inputMode = name === 'iban' ? 'text' : 'numeric';
    input.onfocus = () => tell('focus');
    input.onblur = () => tell('blur');
    input.oninput = (event) => {
      // The page around never gets to see it.
      event.stopPropagation();
      const value = typedValue();
      input.value = value.replace(groups, `$1${between}`);
      draw();
      tell('change', {
        elementType: name,
        empty: value === '',
        complete: value.length === length && !isRefused(value),
        error: isRefused(value) ? { message: 'Your card number is invalid.' } : undefined,
      });
    };
    update(options);

    return {
      mount(place) {
        place.append(sheet, input);
        const label = document.querySelector(`label[for="${place.id}"]`);
        label?.addEventListener('click', () => input.focus());
      },
      update,
      destroy() {
        input.remove();
        sheet.remove();
      },
      on: (event, listener) => listeners[event].push(listener),
    };
  }

  window.Stripe = () => ({
    elements() {
      const created = {};
      return {
        create(name, options = {}) {
          created[name] = createElement(name, options);
          return created[name];
        },
        getElement: (name) => created[name] ?? null,
      };
    },
  });
})();
