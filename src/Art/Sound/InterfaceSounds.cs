namespace Art.Sound;

/// <summary>The sounds of the interface, by the names under which the game asks for them: short, wooden, bell-like. Up is good, down is away.</summary>
public static class InterfaceSounds
{
    public static readonly IReadOnlyDictionary<string, Action<Recording>> All = new Dictionary<string, Action<Recording>>
    {
        // keys and panels
        ["Confirm"] = r => r.Woods("F5 C6").Bells("F6", at: 0.07, gain: 0.25),
        ["Cancel"] = r => r.Woods("C6 F5", gain: 0.9),
        ["Tap"] = r => r.Woods("D6", half: 0.014),
        ["Click"] = r => r.Woods("A5", half: 0.012).Woods("A6", gain: 0.3, half: 0.006),
        ["Open"] = r => r.Woods("F4 C5 F5", 0.045).Whoosh(0.16, 400, 1500, gain: 0.35),
        ["OpenVar1"] = r => r.Woods("G4 D5 G5", 0.045).Whoosh(0.16, 500, 1800, gain: 0.35),
        ["Close"] = r => r.Woods("F5 C5 F4", 0.04, gain: 0.9).Whoosh(0.14, 1500, 400, gain: 0.3),
        ["CloseVar1"] = r => r.Woods("G5 D5 G4", 0.04, gain: 0.9).Whoosh(0.14, 1800, 500, gain: 0.3),
        ["ToggleOn"] = r => r.Woods("C5 G5", 0.05, half: 0.02),
        ["ToggleOff"] = r => r.Woods("G5 C5", 0.05, half: 0.02),
        ["Error"] = r => r.Woods("C4 . G3", 0.06, half: 0.05).Thud(0.12, 0.4, 98),
        ["SliderTick"] = r => r.Woods("F6", half: 0.008),
        ["MenuSwipeRight"] = r => r.Whoosh(0.2, 600, 1500, fromPan: -0.5, toPan: 0.6).Woods("C6", at: 0.12, gain: 0.3, half: 0.012),
        ["MenuSwipeLeft"] = r => r.Whoosh(0.2, 1500, 600, fromPan: 0.5, toPan: -0.6).Woods("A5", at: 0.12, gain: 0.3, half: 0.012),
        ["ContextMenuOpen"] = r => r.Woods("A4 D5 A5", 0.035, half: 0.02),
        ["ContextMenuClose"] = r => r.Woods("A5 D5", 0.04, gain: 0.8, half: 0.02),
        ["TutorialDialog"] = r => r.Plucks("C5 F5", 0.09).Woods("F6", at: 0.18, gain: 0.3, half: 0.015),

        // something waits
        ["Notification"] = r => r.Bells("C6 F6", 0.11, half: 0.16),
        ["NotificationVar1"] = r => r.Bells("D6 A5 D6", 0.09, half: 0.14),
        ["RequestAppear"] = r => r.Woods("F5", half: 0.02).Bells("A5 C6", 0.08, at: 0.05, gain: 0.45),
        ["ChatMessageReceived"] = r => r.Bubbles(2, hz: 620, step: 0.08).Bells("G6", at: 0.09, gain: 0.15),
        ["ChatMessageSent"] = r => r.Whoosh(0.16, 700, 2200, gain: 0.7).Woods("D6", at: 0.1, gain: 0.5, half: 0.014),
        ["ChatChannelSelect"] = r => r.Bubbles(1, hz: 520).Woods("C6", at: 0.04, gain: 0.4, half: 0.014),

        // money and the like come in
        ["GainCoins"] = r => r.Coins(4).Bells("F6 C7", 0.06, gain: 0.3),
        ["GainCoinsSellVehicle"] = r => r.Motor(0.22, 16, 28, gain: 0.35).Coins(6, 0.16).Bells("C6 F6", 0.07, at: 0.24, gain: 0.3),
        ["GainNotes"] = r => r.Paper(5).Bells("A5+C6 F6", 0.1, at: 0.12, gain: 0.4),
        ["GainFuel"] = r => r.Bubbles(4).Bells("C6", at: 0.26, gain: 0.3),
        ["GainTokens"] = r => r.Woods("D6 A5 D6 F6", 0.05, half: 0.025).Bells("A6", at: 0.2, gain: 0.25),
        ["GainEventTickets"] = r => r.Paper(3, step: 0.03).Bells("G5 C6 G6", 0.06, at: 0.08, gain: 0.45),
        ["GainPlayerXp"] = r => r.Bells("F5 A5 C6 F6", 0.05, gain: 0.45, half: 0.07),
        ["GainVehicle"] = r => r.Motor(0.4, 14, 34, gain: 0.5).Toot(0.14, 0.32).Toot(0.24, 0.5).Shimmer(5, 0.5),
        ["GainBooster"] = r => r.Whoosh(0.35, 300, 2600, gain: 0.6).Bells("C6 F6 C7", 0.07, at: 0.2),
        ["GainDecoration"] = r => r.Thud(gain: 0.6, hz: 160).Plucks("F5 A5 D6", 0.08, 0.1).Shimmer(5, 0.28),

        // and go
        ["SpendCoins"] = r => r.Coins(3, step: 0.04).Woods("F5 C5", 0.06, 0.06, 0.7),
        ["SpendNotes"] = r => r.Paper(4, step: 0.035).Woods("D5 A4", 0.07, 0.1, 0.7),
        ["SpendFuel"] = r => r.Bubbles(3, hz: 420, step: 0.06).Woods("C5", at: 0.18, gain: 0.5),
        ["PurchaseCoins"] = r => r.Woods("F5", half: 0.02).Coins(9, 0.06, 0.04).Bells("F5+A5+C6 F6", 0.14, at: 0.14, gain: 0.35),
        ["PurchaseNotes"] = r => r.Woods("F5", half: 0.02).Paper(8, 0.04, 0.035).Bells("A5+C6+F6 A6", 0.14, at: 0.3, gain: 0.35),
        ["PurchaseFuel"] = r => r.Bubbles(6, step: 0.06).Bells("C6 F6", 0.09, at: 0.36, gain: 0.4),
        ["PurchaseVehicle"] = r => r.Coins(4, step: 0.04).Motor(0.35, 16, 32, 0.18, 0.5).Toot(0.24, 0.5).Bells("F6+A6", at: 0.55, gain: 0.3),
        ["PurchaseInstaFill"] = r => r.Whoosh(0.2, 500, 2400, gain: 0.5).Woods("C5 F5 A5 C6 F6", 0.03, 0.05).Bells("F6", at: 0.22, gain: 0.4),
        ["PurchaseInstaComplete"] = r => r.Ratchet(8, step: 0.022, rise: 90).Bells("C6+F6 A6", 0.1, at: 0.2, gain: 0.45),
        ["PurchaseExtraDrivers"] = r => r.Toot(0.1, gain: 0.4).Woods("F5 A5 C6", 0.06, 0.14).Bells("F6", at: 0.32, gain: 0.4),
        ["PurchaseInfiniteRequests"] = r => r.Plucks("F5 C6 A5 C6 F6", 0.055).Shimmer(6, 0.25),
        ["PurchaseDoubleRewards"] = r => r.Bells("F5+C6 . F5+C6 A5+F6", 0.08, gain: 0.45).Coins(3, 0.3),
        ["PurchaseUnlockLevel"] = r => r.Ratchet(4, step: 0.03).Thud(0.13, 0.6, 180).Bells("F5 C6 F6", 0.07, at: 0.18, gain: 0.5),
        ["ShipPurchase"] = r => r.Coins(4, step: 0.04).ShipBell(2, 0.22).Splash(0.3, 0.4),

        // boosts
        ["BoostRoad"] = r => r.Motor(0.4, 18, 46, gain: 0.5).Whoosh(0.35, 400, 2600, 0.1, -0.5, 0.5, 0.7).Bells("F6", at: 0.35, gain: 0.3),
        ["BoostSupplyProduct"] = r => r.Ratchet(7, step: 0.03, rise: 80).Woods("C5 F5 C6", 0.06, 0.16).Bells("A6", at: 0.32, gain: 0.3),
        ["BoostSupplyIngredient"] = r => r.Thud(gain: 0.6, hz: 170).Ratchet(6, 0.08, 0.03, 1100, 80).Woods("A4 D5 A5", 0.06, 0.18),

        // growing
        ["UpgradeVehicle"] = r => r.Ratchet(6, step: 0.03).Woods("F5 A5 C6", 0.07, 0.18).Toot(0.16, 0.4, gain: 0.35).Bells("F6", at: 0.4, gain: 0.35),
        ["MassUpgradeVehicle"] = r => r.Ratchet(12, step: 0.024).Woods("F5 A5 C6 F6", 0.07, 0.2).Toot(0.12, 0.5, gain: 0.3).Toot(0.22, 0.66, 392, 0.35).Shimmer(6, 0.6),
        ["UpgradeRoad"] = r => r.Gravel(0.25).Thud(0.2, 0.7, 120).Woods("F4 C5 F5", 0.07, 0.24).Bells("C6", at: 0.42, gain: 0.35),
        ["UpgradeGasStation"] = r => r.Bubbles(3).Woods("F5 A5 C6", 0.07, 0.2).Bells("F6 F6", 0.1, at: 0.4, gain: 0.35),
        ["UpgradeBusStop"] = r => r.Hiss(0.2).Woods("F5 A5 C6", 0.07, 0.14).Bells("A6 F6", 0.13, at: 0.34, gain: 0.35),
        ["UpgradeFacility"] = r => r.Hammers(3, step: 0.13).Woods("F5 A5 C6 F6", 0.06, 0.4).Shimmer(6, 0.6),
        ["UpgradeSeaport"] = r => r.Hammers(2, step: 0.14).ShipBell(2, 0.32).Woods("F5 A5 C6", 0.08, 0.34).Splash(0.3, 0.3),
        ["UpgradeShip"] = r => r.Ratchet(6, step: 0.03, hz: 900).ShipBell(1, 0.2).Woods("F5 C6", 0.08, 0.24).Splash(0.3, 0.4),

        // put down, taken away
        ["PlaceVehicle"] = r => r.Thud(gain: 0.8, hz: 150).Motor(0.35, 18, 12, 0.08, 0.5).Woods("C5 F5", at: 0.1, gain: 0.5),
        ["PlaceGasStation"] = r => r.Thud().Hammers(2, 0.14, 0.13).Bubbles(2, 0.36).Bells("C6 F6", 0.1, at: 0.44, gain: 0.35),
        ["PlaceBusStop"] = r => r.Thud().Hammers(2, 0.14, 0.13).Bells("A6 F6", 0.14, at: 0.42, gain: 0.4),
        ["ParkVehicle"] = r => r.Motor(0.4, 24, 10, gain: 0.6).Hiss(0.25, 0.36, 0.25).Thud(0.42, 0.5, 110),
        ["BuildingPopUp"] = r => r.Whoosh(0.1, 300, 900, gain: 0.4).Thud(0.08, 0.9, 150).Woods("C6", at: 0.09, gain: 0.4, half: 0.015),
        ["RemoveVehicle"] = r => r.Motor(0.3, 26, 14, gain: 0.5).Woods("C5 A4 F4", 0.08, 0.12),
        ["RemoveRoad"] = r => r.Gravel(0.3, seed: 9).Woods("C5 F4", 0.09, 0.16),
        ["RemoveGasStation"] = r => r.Thud(hz: 110).Bubbles(2, 0.08, 300).Woods("C5 A4 F4", 0.07, 0.14),
        ["RemoveBusStop"] = r => r.Thud(hz: 120).Hiss(0.2, 0.05).Woods("D5 A4 F4", 0.07, 0.14),
        ["RemovePlaceableBuilding"] = r => r.Thud(hz: 140).Whoosh(0.2, 1200, 400, 0.06, gain: 0.5).Woods("A4 F4", 0.08, 0.14),
        ["RemoveRoute"] = r => r.Plucks("C5 A4 F4", 0.07).Woods("F4", at: 0.2, gain: 0.5),
        ["ClearWarehouse"] = r => r.Thud(gain: 0.7, hz: 170).Thud(0.11, 0.8, 140).Thud(0.2, 0.9, 110).Gravel(0.15, 0.2),

        // chosen on the map
        ["SelectVehicle"] = r => r.Toot(0.11, gain: 0.45).Toot(0.2, 0.17, gain: 0.5),
        ["SelectRoad"] = r => r.Gravel(0.08).Woods("C5 F5", 0.06, 0.03),
        ["SelectGeneric"] = r => r.Woods("A5 D6", 0.05, half: 0.02),
        ["SelectRoute"] = r => r.Plucks("F5 C6", 0.06).Woods("F6", at: 0.1, gain: 0.25, half: 0.012),
        ["SelectRouteStart"] = r => r.Plucks("C5 F5 G5", 0.07),
        ["SelectRouteEnd"] = r => r.Plucks("G5 C6 F6", 0.07).Bells("F6", at: 0.16, gain: 0.25),

        // roads
        ["BuildRoadStep"] = r => r.Gravel(0.07).Thud(0.02, 0.6, 150),
        ["BuildRoad"] = r => r.Gravel(0.3).Thud(0.12, 0.8, 120).Thud(0.3, 0.9, 130).Woods("F4 C5 F5 A5", 0.06, 0.4).Bells("C6", at: 0.62, gain: 0.35),
        ["RoadBuildConnect"] = r => r.Thud(gain: 0.5, hz: 220).Woods("F5 C6", 0.045, half: 0.02).Bells("F6", at: 0.05, gain: 0.25),
        ["RoadBuildMove"] = r => r.Gravel(0.05, seed: 2).Woods("F4+F5", half: 0.032),
        ["StreetLampStep"] = r => r.Bells("C7", gain: 0.4, half: 0.05).Woods("C6", gain: 0.4, half: 0.01),

        // goods arrive
        ["CityReceivesGoods"] = r => r.Thud(gain: 0.4, hz: 180).Woods("C5 F5", 0.06, 0.03, 0.8, 0.025),
        ["FactoryReceivesGoods"] = r => r.Thud(gain: 0.8, hz: 140).Ratchet(4, 0.08, 0.03, 1000, 60),
        ["GasStationRefuel"] = r => r.Bubbles(5, hz: 300, step: 0.06).Bells("F6", at: 0.32, gain: 0.3),
        ["VehicleRefuel"] = r => r.Ratchet(2, step: 0.05, hz: 800).Bubbles(5, 0.08, 280, 0.055).Woods("F5 C6", 0.06, 0.38, 0.6),
        ["CityRequestCompleted"] = r => r.Plucks("F5 A5 C6", 0.07).Bells("F6+A6", at: 0.22, gain: 0.4).Coins(3, 0.3),

        // ships and deals
        ["ShipRefuel"] = r => r.Bubbles(7, hz: 210, step: 0.07).ShipBell(1, 0.45, 0.35),
        ["ShipArrive"] = r => r.Brass("F3+C4", 1.1, gain: 0.45).Splash(0.3, 0.25).ShipBell(2, 1, 0.35),
        ["ShipDepart"] = r => r.ShipBell(2, gain: 0.35).Brass("F3+C4 . F3+C4", 0.5, 0.5, 0.4).Splash(0.9, 0.25),
        ["OpenShipShop"] = r => r.Woods("F4 C5 F5", 0.045).ShipBell(1, 0.12, 0.4),
        ["TradeDealTap"] = r => r.Paper(2, step: 0.03).Woods("C5", at: 0.04, gain: 0.8, half: 0.02),
        ["TradeDealAccept"] = r => r.Thud(gain: 0.9, hz: 190).Paper(1).Bells("F5 C6", 0.09, at: 0.08, gain: 0.45),
        ["TradeDealCancel"] = r => r.Paper(2, step: 0.04).Woods("A4 F4", 0.06, 0.06),
        ["TradeDealAbort"] = r => r.Paper(6, step: 0.022).Woods("D5 A4 D4", 0.07, 0.1),
        ["TradeDealRegenerate"] = r => r.Paper(7, step: 0.03).Woods("C5 D5 G5", 0.05, 0.2),
        ["TradeDealClaim"] = r => r.Thud(gain: 0.5, hz: 180).Coins(5, 0.06).Plucks("F5 A5 C6 F6", 0.06, 0.12).Bells("F6", at: 0.36, gain: 0.35),
        ["PaySeaportRequirement"] = r => r.Coins(3, step: 0.04).Thud(0.12, 0.9, 120).Hammers(1, 0.24).Woods("F4 C5", 0.07, 0.3),
        ["UnlockSeaport"] = r => r.Brass("F3+C4", 0.7, gain: 0.3).Plucks("F4 C5 F5 A5 C6 F6", 0.09, 0.25).ShipBell(3, 0.8, 0.4).Chords("F4+A4+C5+F5", at: 0.8).Shimmer(8, 0.9).Splash(0.5, 0.25),

        // contracts
        ["ContractAccept"] = r => r.Thud(gain: 0.9, hz: 200).Paper(2, 0.02).Woods("F5 A5", 0.06, 0.08),
        ["ContractReroll"] = r => r.Paper(6, step: 0.03).Woods("A4 D5 A5", 0.05, 0.16),
        ["ContractGetNew"] = r => r.Whoosh(0.18, 500, 1700, gain: 0.4).Paper(3, 0.06).Woods("C5 G5", 0.06, 0.14),
        ["ContractCompletedBronze"] = r => r.Thud(gain: 0.5, hz: 200).Plucks("F4 A4 C5", 0.1).Chords("F4+A4+C5+F5", at: 0.32).Bells("F5", at: 0.32, gain: 0.4),
        ["ContractCompletedSilver"] = r => r.Thud(gain: 0.5, hz: 200).Plucks("F4 A4 C5 F5", 0.09).Chords("F4+C5+F5+A5", at: 0.38).Bells("A5 C6", 0.12, at: 0.38).Shimmer(5, 0.5),
        ["ContractCompletedGold"] = r => r.Thud(gain: 0.5, hz: 200).Brass("C4 F4 A4", 0.11).Plucks("F4 A4 C5 F5 A5", 0.08).Chords("F4+C5+F5+A5+C6", at: 0.42).Brass("F4+A4+C5", 0.8, 0.42, 0.22).Shimmer(8, 0.5, 0.22),

        // requests
        ["RequestCompletedSmall"] = r => r.Plucks("F5 C6", 0.08).Bells("A5+F6", at: 0.18, gain: 0.45),
        ["RequestCompletedMedium"] = r => r.Plucks("F5 A5 C6", 0.08).Chords("F4+A4+C5", at: 0.26, gain: 0.4).Bells("A5+F6 C6", 0.12, at: 0.26, gain: 0.4),
        ["RequestCompletedLarge"] = r => r.Plucks("F4 C5 F5 A5 C6", 0.08).Chords("Bb3+F4+D5 F4+C5+A5", 0.28, 0.42).Bells("D6 F6 A6", 0.14, at: 0.42).Shimmer(7, 0.75),

        // the day's presents
        ["DailyRewardsMinor"] = r => r.Paper(3, step: 0.04).Bells("C6 F6", 0.09, at: 0.12),
        ["DailyRewardsModerate"] = r => r.Paper(4, step: 0.04).Bells("C6 F6 A6", 0.09, at: 0.14).Chords("F4+A4+C5", at: 0.32, gain: 0.35),
        ["DailyRewardsMajor"] = r => r.Paper(5, step: 0.04).Plucks("F5 A5 C6 F6", 0.07, 0.16).Chords("F4+A4+C5+F5", at: 0.44).Shimmer(8, 0.46, 0.22),
        ["DailyRewardsDoubled"] = r => r.Bells("F5+C6 . F5+C6", 0.09).Coins(6, 0.26, 0.045).Bells("A6", at: 0.5, gain: 0.35),
        ["DailyRewardClaimed"] = r => r.Thud(gain: 0.5, hz: 210).Plucks("C5 F5 A5", 0.06, 0.04).Bells("C6", at: 0.2, gain: 0.35),

        // while figures roll and cards turn
        ["SequenceTickGoods"] = r => r.Woods("C5", half: 0.016).Thud(gain: 0.2, hz: 220),
        ["SequenceTickCoins"] = r => r.Coins(1),
        ["SequenceTickNotes"] = r => r.Paper(1).Woods("A5", gain: 0.3, half: 0.01),
        ["SequenceTickFuel"] = r => r.Bubbles(1, hz: 360),
        ["SequenceTickPlayerXp"] = r => r.Bells("F6", gain: 0.5, half: 0.04),
        ["SequenceTickCityXp"] = r => r.Bells("C6", gain: 0.5, half: 0.04).Woods("C5", gain: 0.3, half: 0.012),
        ["SequenceFlipCard"] = r => r.Whoosh(0.12, 900, 2200, gain: 0.6).Paper(1, 0.06).Woods("D6", at: 0.1, gain: 0.4, half: 0.012),
        ["SequenceDealCard"] = r => r.Whoosh(0.1, 1800, 900, fromPan: 0.4, toPan: -0.1, gain: 0.6).Thud(0.08, 0.35, 260),
        ["SequenceHideShield"] = r => r.Whoosh(0.35, 1600, 400, gain: 0.6).Bells("C6 F5", 0.12, at: 0.04, gain: 0.3),
        ["SequenceGainStars"] = r => r.Bells("A6 D7", 0.05, half: 0.08).Woods("A5", gain: 0.4, half: 0.015),
        ["CompletedSequenceStep1"] = r => r.Woods("F4 C5", 0.08).Bells("F5", at: 0.1, gain: 0.4),
        ["CompletedSequenceStep2"] = r => r.Woods("G4 D5", 0.08).Bells("G5 C6", 0.08, at: 0.1, gain: 0.4),
        ["CompletedSequenceStep3"] = r => r.Woods("A4 F5", 0.08).Bells("A5 C6 F6", 0.08, at: 0.1, gain: 0.45).Shimmer(4, 0.32),

        // the great moments
        ["EnterGame"] = r => r.Plucks("F4 C5 F5 A5", 0.1).Chords("F3+C4+A4+F5", 0.3, 0.42, 0.4).Bells("C6 F6", 0.14, at: 0.42, gain: 0.4).Toot(0.12, 0.85, gain: 0.14),
        ["AreaUnlocked"] = r => r.Whoosh(0.9, 250, 2000, fromPan: -0.6, toPan: 0.6, gain: 0.7).Plucks("F4 C5 F5 G5 C6 F6", 0.1, 0.3).Chords("F3+C4+A4+C5+F5", at: 0.92).Shimmer(8, 0.95, 0.2),
        ["CityLevelUp"] = r => r.Hammers(2, step: 0.12).Brass("C4 F4 A4", 0.12, 0.26, 0.3).Chords("F4+A4+C5+F5", at: 0.62).Bells("F5 C6 F6 A6", 0.1, at: 0.62, gain: 0.45),
        ["PlayerLevelUp"] = r => r.Brass("F4 F4 A4 C5", 0.13, 0, 0.3).Plucks("F4 F4 A4 C5", 0.13).Chords("Bb3+F4+D5 C4+G4+E5 F4+C5+A5+F6", 0.3, 0.54)
            .Brass("F4+A4+C5", 1, 1.14, 0.25).Bells("D6 E6 F6", 0.3, at: 0.54).Shimmer(8, 1.2, 0.25),
    };
}
