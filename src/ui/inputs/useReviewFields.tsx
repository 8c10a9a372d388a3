/*
 * Builds the two fields of a review as elements that the caller places where it likes. The caller
 * also owns the value: a field hands its change to `onChange`, and the next render checks stars
 * and message together. The resulting `errors` wait for a pause in typing, while `isWhole` enables
 * or disables the button at once.
 */
import { useCheckedForm } from './useCheckedForm';
import { CheckedField } from './CheckedField';
import { ReviewMessageInput } from './ReviewMessageInput';
import { StarRating } from './StarRating';

/**
 * Both values are falsy, which is what the check counts as empty.
 */
export const emptyReview = { stars: 0, review: '' };

interface ReviewFieldsProps {
  value: typeof emptyReview;
  onChange: (news: Partial<typeof emptyReview>) => void;
  placeholder: string;
  isLoading: boolean;
  onSend: () => unknown;
}

const missing = {
  stars: 'Elegí cuántas estrellas le das',
  review: 'Escribile un mensaje a la vendedora',
};

/** The two fields of a buyer's review: its stars, and its message with the button that sends both. */
export function useReviewFields({ value, onChange, placeholder, isLoading, onSend }: ReviewFieldsProps) {
  const { stars, review } = value;
  // This object is new in each render, but the pause depends on its JSON text, so only a changed
  // value restarts it.
  const { isWhole, errors } = useCheckedForm({ stars, review }, missing);
  return {
    stars: (
      <CheckedField center error={errors.stars}>
        <StarRating count={stars} size={30} enabled onUpdate={(count) => onChange({ stars: count })} />
      </CheckedField>
    ),
    message: (
      <CheckedField error={errors.review}>
        <ReviewMessageInput
          placeholder={placeholder}
          value={review}
          onChangeText={(text) => onChange({ review: text })}
          disabled={!isWhole}
          isLoading={isLoading}
          onPress={onSend}
        />
      </CheckedField>
    ),
  };
}
