import type { ShippingAddress } from '#/account/types';
import type { Id } from '#/api/catalogue/Id';

/** What a screen that was opened for an address hands it to. */
export type AddressCallBack = (address: ShippingAddress) => void;

export type AddressForm = {
  receiver_name: string;
  phone: string;
  city_id: Id;
  /** The region in words. */
  city: string;
  address: string;
  is_default: boolean;
};

export const maskPhone = (phone?: string | null) =>
  String(phone ?? '').replace(/^(\d{3})\d{4}(?=\d)/, '$1****');

/** The server may hide the middle of a number. It can only be kept, or typed afresh. */
export const isMasked = (phone: string) => phone.includes('*');

export const regionText = (address?: ShippingAddress) =>
  `${address?.province_name ?? ''}${address?.city_name ?? ''}`;

export const formOf = (address?: ShippingAddress): AddressForm => ({
  receiver_name: address?.receiver_name ?? '',
  phone: String(address?.phone ?? ''),
  city_id: address?.city_id ?? '',
  city: regionText(address),
  address: address?.address ?? '',
  is_default: Number(address?.is_default) === 1,
});

/** What is sent; nothing while a field is empty. */
export const savedFields = ({ receiver_name, phone, city_id, address, is_default }: AddressForm) =>
  receiver_name && phone && city_id && address
    ? { receiver_name, phone, city_id, address, is_default: Number(is_default) }
    : null;
