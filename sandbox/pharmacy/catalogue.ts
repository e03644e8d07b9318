/*
 * Builds each pharmacy's stock from one shared table of medicines. Prices and row ids depend on
 * the pharmacy, while medicine ids do not, so orders can look a medicine up in any stock. For
 * pharmacy 2, with 10 percent off, the first row gets id 200, medicine id 100 and a price of 40.5
 * rounded to 41.
 */
import type { Pharmacy } from "./pharmacies";

/**
 * A medicine's position sets its ids and picture address, so add new rows at the end. Row ids of
 * different pharmacies stay apart only while there are at most 100 rows.
 */
export const MEDICINES: [name: string, price: number, unit: string, pack: string][] = [
  ["Paracetamol 500 mg", 45, "strip", "10 tablets"],
  ["Vitamin D3 Capsules", 620, "bottle", "30 capsules"],
  ["Cetirizine 10 mg", 160, "strip", "10 tablets"],
  ["Omeprazole 20 mg", 340, "pack", "14 capsules"],
  ["Honey and Ivy Cough Syrup", 210, "bottle", "120 ml"],
  ["Ibuprofen 400 mg", 95, "strip", "10 tablets"],
  ["Oral Rehydration Salts", 30, "sachet", "1 sachet"],
  ["Calcium with Vitamin D and Magnesium Chewable Tablets", 890, "bottle", "30 tablets"],
  ["Metformin 500 mg", 180, "pack", "50 tablets"],
  ["Amlodipine 5 mg", 240, "pack", "20 tablets"],
  ["Saline Nasal Spray", 150, "bottle", "30 ml"],
  ["Folic Acid 5 mg", 110, "pack", "100 tablets"],
  ["Loratadine 10 mg", 190, "strip", "10 tablets"],
  ["Iron Syrup", 275, "bottle", "120 ml"],
  ["Atorvastatin 10 mg", 420, "pack", "10 tablets"],
  ["Zinc 20 mg", 130, "strip", "10 tablets"],
  ["Lubricating Eye Drops", 385, "bottle", "15 ml"],
  ["Vitamin C 500 mg", 260, "pack", "40 tablets"],
  ["Antacid Suspension", 170, "bottle", "120 ml"],
  ["Glucose Test Strips", 2450, "pack", "50 strips"],
  ["Multivitamin Tablets", 1150, "bottle", "60 tablets"],
];

/** A row's `id` is the pharmacy's own. Orders name the medicine, whose id only the house pharmacy's rows share. */
export const stockOf = (pharmacy: Pharmacy) =>
  MEDICINES.map(([name, listPrice, unit, quantity_text], index) => ({
    id: pharmacy.id * 100 + index,
    medicine_id: 100 + index,
    pharmacy_id: pharmacy.id,
    name,
    listPrice,
    price: Math.round((listPrice * (100 - pharmacy.discount)) / 100),
    unit,
    quantity_text,
  }));

/**
 * Drops the list price from what the app receives. Strips and sachets share the pack picture, so
 * the first row uses "pack-100.svg".
 */
export const catalogueOf = (origin: string, pharmacy: Pharmacy) =>
  stockOf(pharmacy).map(({ listPrice: _listPrice, ...row }) => ({
    ...row,
    image: `${origin}/media/medicines/${row.unit === "bottle" ? "bottle" : "pack"}-${row.medicine_id}.svg`,
  }));
