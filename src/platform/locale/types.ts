/** The language that the user set for the device, such as "ko-KR". */
export type DeviceLocale = () => string;
