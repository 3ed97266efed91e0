/** Identifiers by which automated tests find the controls of the phone verification and of the sign-up. */
export const EnumSignupPhoneNumberEntry = {
  title: 'phoneNumberEntryTitle',
  phoneNumberInput: 'phoneNumberInput',
  countryCodePicker: 'countryCodePicker',
  sendCodeBtn: 'sendCodeBtn',
} as const;

/**
 * `as const` keeps each value as a literal type, so a misspelt identifier can be caught by the
 * compiler.
 */
export const EnumSignupPhoneNumberVerification = {
  title: 'phoneNumberVerificationTitle',
  keyboardAwareWrapper: 'keyboardAwareWrapper',
  fieldCodeBtn: 'fieldCodeBtn',
  resendCodeBtn: 'resendCodeBtn',
  modifyPhoneNumberBtn: 'modifyPhoneNumberBtn',
  contactSupportBtn: 'contactSupportBtn',
} as const;

/**
 * The key `validateBtn` returns in the objects for the e-mail and the password, each time with its
 * own value. A test must take it from the object of the right screen.
 */
export const EnumSignupNameTestIds = {
  firstnameInput: 'firstnameInput',
  firstnameError: 'firstnameError',
  lastnameInput: 'lastnameInput',
  lastnameError: 'lastnameError',
  validateBtn: 'validateNamesBtn',
} as const;

export const EnumSignupEmailTestIds = {
  emailInput: 'emailInput',
  emailError: 'emailError',
  validateBtn: 'validateEmailBtn',
} as const;

export const EnumSignupPasswordTestIds = {
  passwordInput: 'passwordInput',
  validateBtn: 'validatePasswordBtn',
  passwordValidMsg: 'passwordValidMsg',
  checkTermsBtn: 'checkTermsBtn',
} as const;

export const EnumSignupConfirmEmailTestIds = {
  resendEmailBtn: 'resendEmailBtn',
  editEmailBtn: 'editEmailBtn',
  scrollView: 'scrollView',
} as const;

/**
 * Here the value doesn't follow the pattern of the other titles, which end in `Title`. Use the
 * constant instead of composing the text.
 */
export const EnumSignupEmailValidatedTestIds = {
  title: 'titleEmailConfirmation',
  signInBtn: 'signInBtn',
} as const;
