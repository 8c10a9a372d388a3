// The provinces with their localities. Each locality has a name, a postal code, its degrees south and west,
// and its branches:
// "C" is a branch of Correo Argentino, "O" one of Oca, "L" a locker. A branch with a small letter accepts no
// parcels from senders, one with "?" has no coordinates.
export const provinceTable = `
Ciudad Autónoma de Buenos Aires
Almagro 1172 34.61 58.42 COO, Balvanera 1032 34.61 58.40 COL, Barracas 1270 34.65 58.38 CO,
Belgrano 1428 34.56 58.46 CCC?OOL, Boedo 1218 34.63 58.42 O, Caballito 1405 34.62 58.44 CCOOL,
Chacarita 1427 34.59 58.45 COL, Colegiales 1426 34.57 58.45 C, Constitución 1137 34.63 58.38 COL,
Flores 1406 34.63 58.46 CCO, La Boca 1161 34.64 58.36 C, Liniers 1408 34.64 58.52 O,
Mataderos 1440 34.66 58.50 CO, Monserrat 1069 34.61 58.38 CC, Núñez 1429 34.55 58.46 CC,
Palermo 1425 34.59 58.42 CCCOOOLL, Parque Patricios 1262 34.64 58.40 COL, Recoleta 1113 34.59 58.40 CCOL,
Retiro 1059 34.59 58.38 CO, Saavedra 1430 34.55 58.48 CO, San Telmo 1103 34.62 58.37 CL,
Villa Crespo 1414 34.60 58.44 CC, Villa del Parque 1417 34.60 58.49 COL,
Villa Devoto 1419 34.60 58.51 CC, Villa Urquiza 1431 34.57 58.49 C

Buenos Aires
Adrogué 1846 34.80 58.38 Co, Avellaneda 1870 34.66 58.37 CCOL, Azul 7300 36.78 59.86 CO,
Bahía Blanca 8000 38.72 62.27 CCOL, Balcarce 7620 37.85 58.26 Co, Banfield 1828 34.74 58.39 CCOL,
Berazategui 1884 34.77 58.21 CCOL, Bernal 1876 34.71 58.28 CCO, Campana 2804 34.16 58.96 CCO,
Carmen de Patagones 8504 40.80 62.98 C, Chascomús 7130 35.57 58.01 Co, Chivilcoy 6620 34.90 60.02 CO,
Ezeiza 1804 34.85 58.53 CCOL, Florencio Varela 1888 34.80 58.28 CCO, Hurlingham 1686 34.59 58.63 CO,
Ituzaingó 1714 34.66 58.66 CCOL, Junín 6000 34.58 60.94 CCO, La Plata 1900 34.92 57.95 CCCOOL,
Lanús 1824 34.70 58.40 CCCOOL, Lomas de Zamora 1832 34.76 58.41 CCCOOL, Luján 6700 34.57 59.10 CCO,
Mar del Plata 7600 38.00 57.56 CCCOOL, Martínez 1640 34.49 58.50 CO, Mercedes 6600 34.65 59.43 CO,
Merlo 1722 34.67 58.73 CCOL, Moreno 1744 34.63 58.79 CCCOOL, Morón 1708 34.65 58.62 CCOL,
Necochea 7630 38.55 58.74 CCO, Olavarría 7400 36.89 60.32 CCO, Olivos 1636 34.51 58.49 CO,
Pergamino 2700 33.89 60.57 CCO, Pilar 1629 34.46 58.91 CCOL, Pinamar 7167 37.11 56.86 Co,
Quilmes 1878 34.73 58.26 CCOL, Ramos Mejía 1704 34.64 58.56 CCO, San Antonio de Areco 2760 34.25 59.47 C,
San Isidro 1642 34.47 58.53 CO, San Justo 1754 34.68 58.56 CCO, San Martín 1650 34.57 58.53 CCCOOL,
San Miguel 1663 34.54 58.71 CCOL, San Nicolás de los Arroyos 2900 33.33 60.21 CCO,
Tandil 7000 37.32 59.13 CCO, Tigre 1648 34.43 58.58 Co, Trenque Lauquen 6400 35.97 62.73 Co,
Tres Arroyos 7500 38.37 60.28 CO, Vicente López 1638 34.53 58.48 CCO, Villa Gesell 7165 37.26 56.97 Co,
Zárate 2800 34.10 59.03 CCO

Catamarca
Andalgalá 4740 27.58 66.32 C, Belén 4750 27.65 67.03 C, Fiambalá 5345 27.67 67.62 C,
San Fernando del Valle de Catamarca 4700 28.47 65.78 CCOL, Tinogasta 5340 28.06 67.56 C

Chaco
Barranqueras 3503 27.48 58.94 CO, Charata 3730 27.21 61.19 Co,
Presidencia Roque Sáenz Peña 3700 26.79 60.44 CCO, Resistencia 3500 27.46 58.98 CCCOOL,
Villa Ángela 3540 27.57 60.72 CO

Chubut
Comodoro Rivadavia 9000 45.86 67.50 CCO, Esquel 9200 42.91 71.32 Co, Gaiman 9105 43.29 65.49 c,
Lago Puelo 9211 42.07 71.60 c, Puerto Madryn 9120 42.77 65.04 CO, Rawson 9103 43.30 65.10 C,
Trelew 9100 43.25 65.31 CCO

Córdoba
Alta Gracia 5186 31.65 64.43 CO, Bell Ville 2550 32.63 62.69 Co, Capilla del Monte 5184 30.86 64.53 C,
Córdoba 5000 31.41 64.18 CCCOOL, Cosquín 5166 31.25 64.47 C, Jesús María 5220 30.98 64.09 Co,
La Falda 5172 31.09 64.49 C, Mina Clavero 5889 31.72 65.01 c, Río Cuarto 5800 33.13 64.35 CCOL,
Río Tercero 5850 32.17 64.11 CO, San Francisco 2400 31.43 62.08 CO, Villa Carlos Paz 5152 31.42 64.50 CO,
Villa General Belgrano 5194 31.98 64.56 c, Villa María 5900 32.41 63.24 CCO

Corrientes
Corrientes 3400 27.47 58.83 CCOL, Curuzú Cuatiá 3460 29.79 58.05 Co, Esquina 3196 30.02 59.53 Co,
Goya 3450 29.14 59.26 CO, Mercedes 3470 29.18 58.08 Co, Paso de los Libres 3230 29.71 57.09 CO,
Santo Tomé 3340 28.55 56.04 Co

Entre Ríos
Colón 3280 32.22 58.14 Co, Concepción del Uruguay 3260 32.48 58.23 CO, Concordia 3200 31.39 58.02 CCO,
Gualeguay 2840 33.14 59.31 Co, Gualeguaychú 2820 33.01 58.52 CCOL, Paraná 3100 31.73 60.53 CCOL,
Victoria 3153 32.62 60.16 C, Villaguay 3240 31.86 59.03 Co

Formosa
Clorinda 3610 25.29 57.72 CO, El Colorado 3603 26.31 59.37 C, Formosa 3600 26.18 58.17 CCOL,
Las Lomitas 3630 24.71 60.59 C, Pirané 3606 25.73 59.11 C

Jujuy
Humahuaca 4630 23.20 65.35 C, La Quiaca 4650 22.10 65.59 C, Palpalá 4612 24.26 65.21 CO,
Purmamarca 4618 23.75 65.50 -, San Pedro de Jujuy 4500 24.23 64.87 CO,
San Salvador de Jujuy 4600 24.20 65.30 CCOL, Tilcara 4624 23.58 65.39 c

La Pampa
General Acha 8200 37.38 64.60 C, General Pico 6360 35.66 63.76 CO, Realicó 6200 35.04 64.25 C,
Santa Rosa 6300 36.62 64.28 CCO, Toay 6303 36.67 64.38 c

La Rioja
Aimogasta 5310 28.56 66.81 c, Chamical 5380 30.36 66.31 C, Chilecito 5360 29.16 67.50 CO,
La Rioja 5300 29.41 66.85 CCOL, Villa Unión 5350 29.32 68.23 c

Mendoza
General Alvear 5620 34.98 67.69 Co, Godoy Cruz 5501 32.93 68.83 CCO, Guaymallén 5519 32.90 68.81 CCOL,
Las Heras 5539 32.85 68.83 CO, Luján de Cuyo 5507 33.03 68.88 CO, Maipú 5515 32.98 68.78 CO,
Malargüe 5613 35.48 69.58 C, Mendoza 5500 32.89 68.83 CCCOOL, San Martín 5570 33.08 68.47 CCO,
San Rafael 5600 34.62 68.33 CCO, Tunuyán 5560 33.58 69.02 Co

Misiones
Apóstoles 3350 27.91 55.75 C, Eldorado 3380 26.41 54.63 c, Jardín América 3328 27.04 55.23 Co,
Leandro N. Alem 3315 27.60 55.33 C, Oberá 3360 27.49 55.12 CO, Posadas 3300 27.37 55.90 CCOL,
Puerto Iguazú 3370 25.60 54.57 Co

Neuquén
Centenario 8309 38.83 68.13 C, Chos Malal 8353 37.38 70.27 C, Cutral Có 8322 38.93 69.23 Co,
Junín de los Andes 8371 39.95 71.07 C, Neuquén 8300 38.95 68.06 CCOL, Plottier 8316 38.97 68.23 Co,
San Martín de los Andes 8370 40.16 71.35 Co, Villa La Angostura 8407 40.76 71.65 C,
Zapala 8340 38.90 70.05 Co

Río Negro
Cinco Saltos 8303 38.82 68.06 C, Cipolletti 8324 38.93 67.99 CCO, El Bolsón 8430 41.96 71.53 C,
General Roca 8332 39.03 67.58 CO, Las Grutas 8521 40.81 65.08 c,
San Carlos de Bariloche 8400 41.15 71.31 CCOL, Viedma 8500 40.81 63.00 CO,
Villa Regina 8336 39.10 67.07 Co

Salta
Cachi 4417 25.12 66.17 c, Cafayate 4427 26.07 65.98 C, General Güemes 4430 24.67 65.05 Co,
Metán 4440 25.50 64.97 C, Rosario de la Frontera 4190 25.80 64.97 C, Salta 4400 24.79 65.41 CCCOOL,
San Ramón de la Nueva Orán 4530 23.14 64.32 CO, Tartagal 4560 22.52 63.80 CO

San Juan
Caucete 5442 31.65 68.28 Co, Chimbas 5413 31.48 68.53 CO, Pocito 5427 31.68 68.58 CO,
San José de Jáchal 5460 30.24 68.75 Co, San Juan 5400 31.54 68.54 CCCOOL

San Luis
La Punta 5710 33.18 66.31 C, Merlo 5881 32.34 65.01 C, Potrero de los Funes 5707 33.22 66.23 -,
San Luis 5700 33.30 66.34 CCOL, Villa Mercedes 5730 33.68 65.46 CCO

Santa Cruz
Caleta Olivia 9011 46.44 67.53 C, El Calafate 9405 50.34 72.28 C, El Chaltén 9301 49.33 72.89 -,
Las Heras 9017 46.54 68.94 C, Pico Truncado 9015 46.80 67.96 C, Puerto Deseado 9050 47.75 65.89 C,
Puerto San Julián 9310 49.31 67.73 C, Río Gallegos 9400 51.62 69.22 CCO

Santa Fe
Casilda 2170 33.04 61.17 Co, Esperanza 3080 31.45 60.93 Co, Funes 2132 32.92 60.81 C,
Rafaela 2300 31.25 61.49 CCO, Reconquista 3560 29.15 59.65 CCO, Rosario 2000 32.95 60.64 CCCOOL,
San Lorenzo 2200 32.74 60.74 CO, Santa Fe 3000 31.65 60.71 CCCOOL, Santo Tomé 3016 31.66 60.77 CO,
Sunchales 2322 30.94 61.56 C, Venado Tuerto 2600 33.75 61.97 CO,
Villa Gobernador Gálvez 2124 33.03 60.63 CCO

Santiago del Estero
Añatuya 3760 28.46 62.84 Co, Frías 4230 28.64 65.13 C, La Banda 4300 27.73 64.24 CO,
Santiago del Estero 4200 27.80 64.26 CCCOOL, Termas de Río Hondo 4220 27.49 64.86 Co

Tierra del Fuego
Río Grande 9420 53.79 67.71 CO, Tolhuin 9412 54.51 67.19 c, Ushuaia 9410 54.81 68.32 COL

Tucumán
Aguilares 4152 27.43 65.61 Co, Concepción 4146 27.34 65.60 Co, Famaillá 4132 27.05 65.40 Co,
Monteros 4142 27.17 65.50 Co, San Miguel de Tucumán 4000 26.82 65.22 CCCOOL,
Tafí del Valle 4137 26.85 65.71 c, Tafí Viejo 4103 26.73 65.26 CO, Yerba Buena 4107 26.82 65.32 CO`;
