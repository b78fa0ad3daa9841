// Input fields of the payment provider. Each has its own iframe, so that card data never gets into the page
// itself.
(() => {
  const { paymentError } = window.sandboxOutside;
  const contents = new WeakMap();

  const isAmex = (digits) => /^3[47]/.test(digits);
  const lengthOf = (digits) => (isAmex(digits) ? 15 : 16);
  const inFours = (text) => text.replace(/(.{4})(?=.)/g, '$1 ');

  /** Luhn check, which detects mistyped card numbers. */
  const hasCheckDigit = (digits) =>
    [...digits].reverse().reduce((sum, digit, index) => {
      const value = Number(digit) * (index % 2 ? 2 : 1);
      return sum + (value > 9 ? value - 9 : value);
    }, 0) %
      10 ===
    0;

  function brandOf(digits) {
    if (isAmex(digits)) return 'amex';
    if (/^(5[1-5]|2[2-7])/.test(digits)) return 'mastercard';
    return digits.startsWith('4') ? 'visa' : 'unknown';
  }

  function faultOfExpiry(digits) {
    if (digits.length < 4) return 'incomplete_expiry';
    const month = Number(digits.slice(0, 2));
    if (month < 1 || month > 12) return 'invalid_expiry_month';
    return new Date(2000 + Number(digits.slice(2)), month) > new Date()
      ? undefined
      : 'invalid_expiry_year_past';
  }

  /**
   * Field types. `normalize` removes invalid characters, `format` adds spaces, `errorOf` returns an error
   * code.
   */
  const kinds = {
    cardNumber: {
      title: 'Secure card number input frame',
      name: 'Card number',
      example: '1234 1234 1234 1234',
      autocomplete: 'cc-number',
      clean(text) {
        const digits = text.replace(/\D/g, '');
        return digits.slice(0, lengthOf(digits));
      },
      show: (digits) =>
        isAmex(digits)
          ? [digits.slice(0, 4), digits.slice(4, 10), digits.slice(10)].filter(Boolean).join(' ')
          : inFours(digits),
      faultOf(digits) {
        if (digits.length < lengthOf(digits)) return 'incomplete_number';
        return hasCheckDigit(digits) ? undefined : 'invalid_number';
      },
    },
    cardExpiry: {
      title: 'Secure expiration date input frame',
      name: 'Expiry date',
      example: 'MM / YY',
      autocomplete: 'cc-exp',
      clean: (text) =>
        text
          .replace(/\D/g, '')
          .replace(/^([2-9])/, '0$1')
          .slice(0, 4),
      show: (digits) => digits.replace(/^(..)(?=.)/, '$1 / '),
      faultOf: faultOfExpiry,
    },
    cardCvc: {
      title: 'Secure CVC input frame',
      name: 'Security code',
      example: 'CVC',
      autocomplete: 'cc-csc',
      clean: (text) => text.replace(/\D/g, '').slice(0, 4),
      show: (digits) => digits,
      faultOf: (digits) => (digits.length < 3 ? 'incomplete_cvc' : undefined),
    },
    iban: {
      title: 'Secure IBAN input frame',
      name: 'IBAN',
      example: 'IT60 X054 2811 1010 0000 0123 456',
      autocomplete: 'off',
      clean: (text) =>
        text
          .replace(/[^\da-z]/gi, '')
          .toUpperCase()
          .slice(0, 34),
      show: inFours,
      faultOf(text) {
        if (text.length < 15) return 'incomplete_iban';
        return /^[A-Z]{2}\d\d[\dA-Z]+$/.test(text) ? undefined : 'invalid_iban';
      },
    },
  };

  const css = (look = {}) =>
    Object.entries(look)
      .filter(([, value]) => typeof value !== 'object')
      .map(([name, value]) => `${name.replace(/[A-Z]/g, (sign) => `-${sign.toLowerCase()}`)}: ${value};`)
      .join(' ');

  /** The provider's font options have the names of the CSS descriptors without "font-". */
  const faces = (fonts = []) =>
    fonts
      .map(({ cssSrc, src, unicodeRange, ...font }) => {
        if (cssSrc) return `@import url(${cssSrc});`;
        const named = Object.entries(font).map(([name, value]) => `font-${name}: ${value};`);
        return `@font-face { ${named.join(' ')} ${css({ src, ...(unicodeRange && { unicodeRange }) })} }`;
      })
      .join('\n');

  function sheetOf({ base = {}, invalid = {} } = {}, fonts) {
    return `${faces(fonts)}
      body { margin: 0; }
      input { box-sizing: border-box; width: 100%; padding: 0; border: 0; outline: 0; background: none; font-size: 16px; ${css(base)} }
      input::placeholder { color: #757680; ${css(base['::placeholder'])} }
      input:focus { ${css(base[':focus'])} }
      input[aria-invalid=true] { color: #d62950; ${css(invalid)} }`;
  }

  function createField(type, given, { fonts, locale }) {
    const kind = kinds[type];
    const listeners = {};
    const tell = (event, detail) => {
      for (const listener of [...(listeners[event] ?? [])]) listener(detail);
    };
    let options = { ...given };
    let place;
    let frame;
    let input;

    function draw() {
      if (!input) return;
      input.placeholder = options.placeholder ?? kind.example;
      input.disabled = Boolean(options.disabled);
      input.ownerDocument.querySelector('style').textContent = sheetOf(options.style, fonts);
    }

    /** An incomplete value becomes an error only after the field has lost focus. */
    function judge(hasLeft) {
      const value = kind.clean(input.value);
      const fault = kind.faultOf(value);
      const isShown = value !== '' && fault && (hasLeft || !fault.startsWith('incomplete'));
      contents.set(field, { frame, value, fault });
      input.setAttribute('aria-invalid', String(Boolean(isShown)));
      tell('change', {
        elementType: type,
        empty: value === '',
        complete: !fault,
        error: isShown ? paymentError(fault, locale) : undefined,
        ...(type === 'cardNumber' && { brand: brandOf(value) }),
      });
    }

    function open() {
      if (!frame.isConnected) return;
      input = frame.contentDocument.querySelector('input');
      input.oninput = () => {
        input.value = kind.show(kind.clean(input.value));
        judge(false);
      };
      input.onfocus = () => tell('focus', { elementType: type });
      input.onblur = () => {
        tell('blur', { elementType: type });
        if (contents.get(field).fault?.startsWith('incomplete') && input.value) judge(true);
      };
      input.onkeydown = ({ key }) => {
        if (key === 'Escape') tell('escape', { elementType: type });
        if (key === 'Enter') place.closest('form')?.requestSubmit();
      };
      contents.set(field, { frame, value: '', fault: kind.faultOf('') });
      draw();
      tell('ready', { elementType: type });
    }

    const focus = () => input?.focus();

    const field = {
      mount(target) {
        place = typeof target === 'string' ? document.querySelector(target) : target;
        if (!place?.isConnected)
          throw new Error(`The place for the payment field "${type}" is not on the page.`);
        frame = document.createElement('iframe');
        frame.title = kind.title;
        frame.style.cssText = `display: block; width: 100%; height: ${options.style?.base?.lineHeight ?? '1.2em'}; min-height: 1.2em; border: 0;`;
        frame.srcdoc = `<!doctype html><style></style><input aria-label="${kind.name}" autocomplete="${kind.autocomplete}" inputmode="${type === 'iban' ? 'text' : 'numeric'}">`;
        frame.onload = open;
        place.append(frame);
        place.addEventListener('click', focus);
        if (place.id)
          document.querySelector(`label[for="${CSS.escape(place.id)}"]`)?.addEventListener('click', focus);
      },
      unmount() {
        place?.removeEventListener('click', focus);
        frame?.remove();
        input = undefined;
        contents.delete(field);
      },
      destroy() {
        field.unmount();
        tell('destroyed');
      },
      update(next) {
        options = { ...options, ...next };
        draw();
      },
      on(event, listener) {
        listeners[event] = [...(listeners[event] ?? []), listener];
        return field;
      },
      off(event, listener) {
        listeners[event] = listener ? (listeners[event] ?? []).filter((one) => one !== listener) : [];
        return field;
      },
      focus,
      blur: () => input?.blur(),
      clear() {
        if (!input) return;
        input.value = '';
        judge(false);
      },
    };
    return field;
  }

  window.sandboxOutside.paymentFields = {
    create: createField,
    /**
     * State of a field for payment.js: its value and error code. Undefined if the field isn't on the page.
     */
    read(field) {
      const content = contents.get(field);
      return content?.frame.isConnected ? content : undefined;
    },
  };
})();
