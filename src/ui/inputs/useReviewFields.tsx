import { useState } from 'react';
import { useCheckedForm } from './useCheckedForm';
import { CheckedField } from './CheckedField';
import { ReviewMessageInput } from './ReviewMessageInput';
import { StarRating } from './StarRating';

interface ReviewFieldsProps {
  placeholder: string;
  isLoading: boolean;
  onSend: (review: { stars: number; review: string }) => unknown;
}

const missing = {
  stars: 'Elegí cuántas estrellas le das',
  review: 'Escribile un mensaje a la vendedora',
};

/** The two fields of a buyer's review: its stars, and its message with the button that sends both. */
export function useReviewFields({ placeholder, isLoading, onSend }: ReviewFieldsProps) {
  const [stars, setStars] = useState(0);
  const [review, setReview] = useState('');
  const { isWhole, errors } = useCheckedForm({ stars, review }, missing);
  return {
    isBegun: !!review.trim(),
    stars: (
      <CheckedField center error={errors.stars}>
        <StarRating count={stars} size={30} enabled onUpdate={setStars} />
      </CheckedField>
    ),
    message: (
      <CheckedField error={errors.review}>
        <ReviewMessageInput
          placeholder={placeholder}
          value={review}
          onChangeText={setReview}
          disabled={!isWhole}
          isLoading={isLoading}
          onPress={() => onSend({ stars, review })}
        />
      </CheckedField>
    ),
  };
}
