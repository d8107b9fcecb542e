/** Where regional traits come from: trait ids, English and French place. French letters are written plainly. */
export const traitPlaces: readonly (readonly [ids: readonly number[], english: string, french: string])[] = [
  [[4304], 'desert', 'désert'],
  [[4305], 'hills or mountains', 'collines ou montagnes'],
  [[4306], 'forest', 'forêt'],
  [[4307, 4308, 4309], 'town or village', 'ville ou village'],
  [[4310], 'marsh or river', 'marécage ou rivière'],
  [[4311, 4312, 4313], 'plains', 'plaines'],
  [[4314, 4315, 4316], 'urban', 'ville'],
  [[4642, 7278], 'Andoran', 'Andoran'], // Untold: 4642 7278
  [[7276, 7277], 'Absalom', 'Absalom'], // Untold: 7276-7277
  [[7279, 7280], 'Belkzen', 'Belkzen'], // Untold: 7279-7280
  [[7281, 7282], 'Brevoy', 'Brévoy'], // Untold: 7281-7282
  [[7283, 7284], 'Cheliax', 'Chéliax'], // Untold: 7283-7284
  [[7285, 7286], 'Druma', 'Druma'], // Untold: 7285-7286
  [[7287, 7288], 'Five Kings Mountains', 'Les Montagnes des Cinq Rois'], // Untold: 7287-7288
  [[7289, 7290], 'Galt', 'Galt'], // Untold: 7289-7290
  [[7291, 7292], 'Geb', 'Geb'], // Untold: 7291-7292
  [[7293, 7294], 'Irrisen', 'Irrisen'], // Untold: 7293
  [[7295, 7296], 'Isger', 'Isger'], // Untold: 7295-7296
  [[7297, 7298], 'Jalmeray', 'Jalmeray'], // Untold: 7297
  [[7299, 7300, 7303, 7304], 'Katapesh', 'Katapesh'], // Untold: 7299
  [[7301, 7302], 'Kyonin', 'Kyonin'], // Untold: 7302
  [[7305, 7306, 7309], 'Lastwall', 'Dernier-Rempart'], // Untold: 7305-7306 7309
  [[7307, 7308], 'Lands of the Linnorm Kings', 'Terres des Rois du Linnorm'], // Untold: 7307-7308
  [[7310, 7311], 'Realm of the Mammoth Lords', 'Royaume des Seigneurs des Mammouths'], // Untold: 7310
  [[7312, 7313], 'Mana Wastes', 'Terres sans Magie'], // Untold: 7312-7313
  [[7314, 7315], 'Mendev', 'Mendev'], // Untold: 7314-7315
  [[7316, 7317, 7318, 7319], 'Molthune', 'Molthune'], // Untold: 7316-7319
  [[7320, 7321, 7322], 'Mwangi Expanse', 'Étendues du Mwangi'], // Untold: 7320-7322
  [[7323, 7324], 'Nex', 'Nex'], // Untold: 7323-7324
  [[7325, 7326], 'Nidal', 'Nidal'], // Untold: 7326
  [[7327, 7328, 7329, 7330], 'Nirmathas', 'Nirmathas'], // Untold: 7327-7330
  [[7331, 7332], 'Numeria', 'Numérie'], // Untold: 7332
  [[7333, 7334, 7335, 7336, 7337], 'Osirion', 'Osirion'], // Untold: 7333-7337
  [[7338, 7339], 'Qadira', 'Qadira'], // Untold: 7338-7339
  [[7340, 7341], 'Rahadoum', 'Rahadoum'], // Untold: 7340-7341
  [[7342, 7343, 7345], 'Razmiran', 'Razmiran'], // Untold: 7342-7343 7345
  [[4435, 7344, 7346, 7347], 'River Kingdoms', 'Royaumes Fluviaux'], // Untold: 4435 7344 7346-7347
  [[7348, 7349, 7352], 'Sargava', 'Sargava'], // Untold: 7348 7352
  [[7350, 7351], 'The Shackles', 'Les Entraves'], // Untold: 7350-7351
  [[7353, 7354], 'Sodden Lands', 'Les Terres Humides'], // Untold: 7353-7354
  [[7355, 7356], 'Steaming Sea', 'Herméa'], // Untold: 7355-7356
  [[7357, 7358], 'Taldor', 'Taldor'], // Untold: 7357
  [[7359, 7360], 'Thuvia', 'Thuvie'], // Untold: 7359-7360
  [[7361, 7362], 'Ustalav', 'Ustalav'],
  [[7363, 7364, 7365, 7366], 'Varisia', 'Varisie'], // Untold: 7363 7365-7366
];
