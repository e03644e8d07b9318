export { default as UPLOAD_PRESCRIPTION } from "./images/illustrations/upload-prescription.svg";
export { default as SELECT_MEDICINE } from "./images/illustrations/select-medicine.svg";
export { default as EMPTY_CART } from "./images/illustrations/empty-cart.svg"; // 160 by 130
export { default as DISCOUNT_TAG } from "./images/illustrations/discount-tag.svg";
export { default as DELIVERY_VAN } from "./images/illustrations/delivery-van.svg";
export { default as PHARMACY_PLACEHOLDER } from "./images/illustrations/pharmacy.svg";
