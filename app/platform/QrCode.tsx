import QRCode from 'react-native-qrcode-svg';

/** A QR picture of a text; nothing when the text is empty or too long for one. */
export const QrCode = ({ value, size, color }: { value: string; size: number; color?: string }) => (
  <QRCode value={value} size={size} color={color} onError={() => undefined} />
);
