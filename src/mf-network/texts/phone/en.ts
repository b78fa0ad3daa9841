export default {
  Create: {
    phone: {
      title: 'Verify your phone number',
      placeholder: 'Phone number',
      prefix: 'Dial code',
      send: 'Send the code',
      invalid: "We couldn't send you the code. Check the number and try again.",
      whatsapp: "I don't want WhatsApp messages about my groups",
      description: {
        title: 'What is it for?',
        body: 'Whoever joins your group pays you. So we make sure that you are who you say you are.',
      },
    },
    email: {
      title: 'Verify your email first',
      description:
        'Before we can send you the code, you need to verify your email address. Look for our message in your inbox or ask us to send it again.',
      tryAgainButton: 'I have verified it',
      resendButton: 'Send the email again',
      verificationError: 'Your email address is not verified yet',
      resendError: "We couldn't send the email. Please try again later.",
    },
    codeValidation: {
      title: 'Enter the code',
      phoneNumber: 'Phone number: {{cellphone}}',
      placeholder: 'Code',
      verify: 'Verify and create the group',
      confirmed: '{{cellphone}} is verified',
      resend: 'Resend the code',
      maxRequest: "We couldn't send you another code. Please try again later.",
      failed: "We couldn't check the code. Please try again.",
      invalid_code: 'This code is wrong. Try again.',
      no_code_found: 'This code is no longer valid. Ask for a new one.',
      too_many_tries: 'Too many tries. Ask for a new code.',
      too_many_request: 'You have asked for too many codes. Wait a while, then try again.',
      alreadyVerified: 'This phone number already belongs to an account',
    },
  },
};
