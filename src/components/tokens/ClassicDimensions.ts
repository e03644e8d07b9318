/** The spacing, font sizes and control sizes of the classic screens. */
export const ClassicDimensions = {
  // Spacing
  very_small: 2,
  small: 5,
  medium: 10,
  medium_space: 10,
  large: 15,
  extra_large: 20,

  // Font sizes
  extra_small_font_size: 11.2,
  small_font_size: 12,
  medium_font_size: 12,
  normal_body_size: 12.8,
  general_font_size: 13,
  large_font_size: 16,
  extra_large_font_size: 18,
  bold_font_size: 22,

  // Controls
  button_height: 35,
  big_button_height: 43,
  big_button_height_on_doc_detail_screen: 50,
  border_radius: 3,
};
