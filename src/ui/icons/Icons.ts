import { Account } from './Account';
import { AddUser } from './AddUser';
import { ArrowLeft } from './ArrowLeft';
import { ArrowLeftRight } from './ArrowLeftRight';
import { ArrowRight } from './ArrowRight';
import { AtmPaiement } from './AtmPaiement';
import { Bank } from './Bank';
import { BankAdd } from './BankAdd';
import { Calculator } from './Calculator';
import { Calendar } from './Calendar';
import { Camera } from './Camera';
import { CameraAdd } from './CameraAdd';
import { Card } from './Card';
import { CardWarning } from './CardWarning';
import { CashDeposit } from './CashDeposit';
import { CashWithdraw } from './CashWithdraw';
import { Chart } from './Chart';
import { Cheque } from './Cheque';
import { ChevronDown } from './ChevronDown';
import { Circle } from './Circle';
import { ClaimOnline } from './ClaimOnline';
import { ClosedEye } from './ClosedEye';
import { Coins } from './Coins';
import { ContactDocument } from './ContactDocument';
import { Copy } from './Copy';
import { Corporate } from './Corporate';
import { Cross } from './Cross';
import { CrossRounded } from './CrossRounded';
import { CustomDesign } from './CustomDesign';
import { Danger } from './Danger';
import { DebitMandate } from './DebitMandate';
import { DeleteTrash } from './DeleteTrash';
import { DeliveryGuarantee } from './DeliveryGuarantee';
import { Deposit } from './Deposit';
import { DirectDebit } from './DirectDebit';
import { DocumentEdit } from './DocumentEdit';
import { DocumentText } from './DocumentText';
import { DownArrow } from './DownArrow';
import { DownloadArrow } from './DownloadArrow';
import { Email } from './Email';
import { Erase } from './Erase';
import { Eye } from './Eye';
import { Fingerprint } from './Fingerprint';
import { Forbidden } from './Forbidden';
import { FrenchFlag } from './FrenchFlag';
import { GasStation } from './GasStation';
import { Guarantee } from './Guarantee';
import { Handshake } from './Handshake';
import { Home } from './Home';
import { Hospital } from './Hospital';
import { Hotel } from './Hotel';
import { House } from './House';
import { Information } from './Information';
import { InProgress } from './InProgress';
import { Invoices } from './Invoices';
import { Keldra } from './Keldra';
import { LeftArrow } from './LeftArrow';
import { Legal } from './Legal';
import { LegalDisclaimer } from './LegalDisclaimer';
import { LockPad } from './LockPad';
import { Logout } from './Logout';
import { MailEdit } from './MailEdit';
import { ManufacturersGuarantee } from './ManufacturersGuarantee';
import { Medecine } from './Medecine';
import { Minus } from './Minus';
import { MissingReceipt } from './MissingReceipt';
import { MobileDevice } from './MobileDevice';
import { MoneyCoins } from './MoneyCoins';
import { MutuaideAssistance } from './MutuaideAssistance';
import { NewReceipt } from './NewReceipt';
import { Notifications } from './Notifications';
import { Ok } from './Ok';
import { OkRounded } from './OkRounded';
import { Options } from './Options';
import { Others } from './Others';
import { Parameters } from './Parameters';
import { Pen } from './Pen';
import { Pending } from './Pending';
import { Phone } from './Phone';
import { PieGraph } from './PieGraph';
import { Pin } from './Pin';
import { Plane } from './Plane';
import { Plus } from './Plus';
import { Prelevement } from './Prelevement';
import { QuestionCircle } from './QuestionCircle';
import { QuestionSquare } from './QuestionSquare';
import { Radio } from './Radio';
import { RadioFilled } from './RadioFilled';
import { Receipt } from './Receipt';
import { Refresh } from './Refresh';
import { Restaurant } from './Restaurant';
import { Rib } from './Rib';
import { RightArrow } from './RightArrow';
import { Scanner } from './Scanner';
import { Search } from './Search';
import { SearchWithQuestionMark } from './SearchWithQuestionMark';
import { Send } from './Send';
import { SendMail } from './SendMail';
import { Services } from './Services';
import { Settings } from './Settings';
import { ShapesObjects } from './ShapesObjects';
import { Share } from './Share';
import { ShoppingBag } from './ShoppingBag';
import { Suitcase } from './Suitcase';
import { Support } from './Support';
import { SupportChat } from './SupportChat';
import { TapbarPlus } from './TapbarPlus';
import { Taxi } from './Taxi';
import { TextDocument } from './TextDocument';
import { TransactionLog } from './TransactionLog';
import { Transfer } from './Transfer';
import { TransferLimit } from './TransferLimit';
import { TravelGuarantee } from './TravelGuarantee';
import { Unlink } from './Unlink';
import { UpArrow } from './UpArrow';
import { User } from './User';
import { VAT } from './VAT';
import { VatCalculator } from './VatCalculator';
import { VatPercent } from './VatPercent';
import { VerticalDashedLine } from './VerticalDashedLine';
import { Warning } from './Warning';
import { Withdraw } from './Withdraw';

/** Every icon under its key. The misspelt keys are the names that the whole application uses. */
export const Icons = {
  VAT,
  Account,
  AddUser,
  ArrowLeft,
  ArrowLeftRight,
  ArrowRight,
  AtmPaiement,
  Bank,
  BankAdd,
  Calculator,
  Calendar,
  Camera,
  CameraAdd,
  Card,
  CardWarning,
  CashDeposit,
  CashWithdraw,
  Chart,
  Cheque,
  Circle,
  ClaimOnline,
  ClosedEye,
  Coins,
  ContactDocument,
  Copy,
  Corporate,
  Cross,
  CrossRounded,
  Keldra,
  CustomDesign,
  DeleteTrash,
  DeliveryGuarantee,
  Deposit,
  DirectDebit,
  DocumentEdit,
  DocumentText,
  DownArrow,
  DownloadArrow,
  Email,
  Erase,
  Eye,
  Fingerprint,
  Forbidden,
  FrenchFlag,
  Guarantee,
  Handshake,
  Home,
  Hospital,
  House,
  InProgress,
  Information,
  Invoices,
  LeftArrow,
  Legal,
  LegalDisclaimer,
  LockPad,
  Logout,
  MailEdit,
  ManufacturersGuarantee,
  Medecine,
  MissingReceipt,
  MobileDevice,
  MoneyCoins,
  MutuaideAssistance,
  NewReceipt,
  Ok,
  OkRounded,
  Options,
  Others,
  Parameters,
  Pen,
  Pending,
  Phone,
  Pin,
  Plus,
  Prelevement,
  QuestionCircle,
  QuestionSquare,
  Receipt,
  Restaurant,
  Radio,
  RadioFilled,
  RightArrow,
  Scanner,
  Search,
  SearchWithQuestionMark,
  Send,
  SendMail,
  Services,
  Settings,
  Share,
  Support,
  SupportChat,
  Suitcase,
  TapbarPlus,
  TextDocument,
  TravelGuarantee,
  Transfer,
  Unlink,
  UpArrow,
  User,
  VatPercent,
  Warning,
  Withdraw,
  VerticalDashedLine,
  Refresh,
  ShoppingBag,
  GasStation,
  Hotel,
  Plane,
  ShapesObjects,
  Taxi,
  TransferLimit,
  ChevronDown,
  Rib,
  DebitMandate,
  Danger,
  Minus,
  VatCalculator,
  Notifications,
  PieGraph,
  TransactionLog,
};
