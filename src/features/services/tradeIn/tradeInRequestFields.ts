import type { Query } from '#platform/http.ts';
import type { TradeInFormState } from './TradeInFormBloc.ts';

/** A trade-in as the backend wants it, without the video. The list of photos travels as text. */
export function tradeInRequestFields(form: TradeInFormState): Query {
  const { tradeInVehicle, purchaseModel, showroom, contact, media } = form;
  return {
    model_id: tradeInVehicle?.model?.id,
    car_id: tradeInVehicle?.id,
    new_model_id: purchaseModel?.id,
    first_name: contact.firstName,
    last_name: contact.lastName,
    email: contact.email,
    branch_id: showroom?.id,
    phone_code: contact.phoneCode,
    phone_number: contact.phoneNumber,
    mileage: Number(form.mileage),
    attachment_ids: `[${media.photos.map(({ id }) => id).join(', ')}]`,
  };
}
