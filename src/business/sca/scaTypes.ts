import type { MDMessageType, ScaActionStatus } from '@/business/sca/scaConstants';

/** What an operation says of itself. `amount` is decimal text, `deviceName` the phone that started the operation. */
export type ScaSignData = {
  type?: MDMessageType;
  beneficiaryName?: string;
  iban?: string;
  bic?: string;
  amount?: string;
  currency?: string;
  merchantName?: string;
  deviceName?: string;
};

/** A request that waits on this phone. It goes back to the vendor as a whole, unknown fields included. */
export type ScaMessage = {
  messageId: string;
  /** Milliseconds since 1970. */
  timestamp: number;
  signData?: string;
  /** `signData` parsed; absent, like `type`, when it can't be read. */
  signDataConverted?: ScaSignData;
  type?: MDMessageType;
  [field: string]: unknown;
};

/** The back end's record of an operation that waits for the main phone. */
export type ScaAction = { status: ScaActionStatus; mainDeviceName: string };

/** An enrolled phone; `createdAt` is in ISO 8601. */
export type ScaDevice = { deviceName: string; createdAt: string };

export type ScaState = {
  /** This phone's number at the vendor. */
  deviceSerialNumber?: string;
  messages: ScaMessage[];
  devices?: ScaDevice[];
  /** Milliseconds between two looks for new messages. */
  fetchMessageInterval: number;
  /** The request that the order in front asks the user to approve. */
  shownMessageId?: string;
};
