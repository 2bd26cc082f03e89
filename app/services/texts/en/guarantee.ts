/**
 * Supplies the English wording for the basic warranty, the technical support that follows it, and
 * the status words. In the basic terms {0} stands for the vehicle, {1} for the period and {2} for
 * the kilometres, while the later support has its limits written out. Those limits count total
 * mileage: a car leaving warranty at 100,000 km has 100,000 km left under the full terms, but
 * 50,000 km under reducedTerms, which stands outside the list. The last four activation conditions
 * repeat the four basic terms word for word, so an edit to one list belongs in the other too.
 */
export const guarantee = {
  title: 'Guarantee and additional tech. support',
  baseGuarantee: {
    name: 'Basic warranty',
    conditions: {
      title: 'Basic Warranty Terms',
      list: [
        'The warranty for the {0} Vehicle is {1} or {2} km, whichever comes first, with restrictions on certain components, assemblies and their parts specified in the Service Book.',
        'The warranty against paintwork defects and through-corrosion of the body is also {1} or {2} km, whichever comes first.',
        'The service life of the {0} Vehicle is 7 years or 200,000 km, whichever comes first.',
        'For a warranty repair, the Owner delivers the {0} Vehicle to the Dealer.',
        'The warranty is valid only within the Russian Federation.',
      ],
    },
    terms: {
      title: 'Terms of provision',
      list: [
        'Warranty and other repairs and all maintenance of the {0} Vehicle are carried out only by an official Dealer.',
        "The Service Book contains the Dealer's marks for all completed maintenance. The Owner checks that they are there.",
        "The {0} Vehicle is operated in accordance with the Owner's Manual.",
        'The Owner keeps the receipts and copies of the work orders for the maintenance and repairs of the {0} Vehicle.',
      ],
    },
  },
  extendedGuarantee: {
    name: 'Additional technical support',
    conditionsNotMet: 'The conditions for providing the guarantee have not been met.',
    activatedAfterWarranty: 'Activated after the end of the basic general warranty period',
    conditions: {
      title: 'Additional technical support terms',
      list: [
        'Additional technical support for the {0} Vehicle is provided for 4 years after the end of the warranty or up to 200,000 km of total mileage, whichever comes first.',
        'Repairs and maintenance of the {0} Vehicle are carried out only by an official Dealer.',
        'Manufacturing defects are repaired free of charge if all maintenance was done by an official Dealer.',
        'The Dealer chooses how to repair the defect.',
        'Additional technical support is not a warranty obligation.',
      ],
      reducedTerms: 'Additional technical support for up to 2 years or up to 150,000 km of total mileage.',
    },
    terms: {
      title: 'Activation conditions',
      list: [
        'All maintenance is done on time, as the maintenance schedule requires, with spare parts bought from an official Dealer.',
        'Warranty and other repairs and all maintenance of the {0} Vehicle are carried out only by an official Dealer.',
        "The Service Book contains the Dealer's marks for all completed maintenance. The Owner checks that they are there.",
        "The {0} Vehicle is operated in accordance with the Owner's Manual.",
        'The Owner keeps the receipts and copies of the work orders for the maintenance and repairs of the {0} Vehicle.',
      ],
    },
  },
  status: {
    active: 'Active',
    passed: 'The period has passed',
    notActive: 'Not active',
  },
};
