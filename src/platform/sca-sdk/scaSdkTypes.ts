/** The vendor's kit for strong authentication. It takes and gives texts; messages and their lists are JSON. */
export type ScaSdk = {
  /** Fetches the requests that wait for this phone; `getMessages` then gives them. */
  getNewMessages: () => Promise<unknown>;
  getMessages: () => Promise<string>;
  /** Takes a PIN or a one-time code. A result with "Error" or "Exception" in it is a failure too. */
  approveMessage: (message: string, pin?: string, otp?: string) => Promise<string>;
  rejectMessage: (message: string, pin?: string, otp?: string) => Promise<string>;
  /** Registers this phone under a code of the back end and a new PIN. */
  createIssuer: (registrationCode: string, pin: string) => Promise<unknown>;
  /** This phone's number, the same for good. */
  getDeviceSerialNumber: () => Promise<string>;
  /** Asks for a finger or a face with this text, and gives a one-time code for it. */
  getBiometricOtp: (prompt: string) => Promise<string>;
  enrollPushNotification: (token: string) => Promise<unknown>;
  /** Forgets the fetched requests; those that still wait come back with the next fetch. */
  clearMessages: () => Promise<unknown>;
};
