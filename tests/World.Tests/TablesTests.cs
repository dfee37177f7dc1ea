/*
 * Changes one piece of text in one of the game's table files, has Converter read the tables and
 * checks which messages come out. Each case gives a file, a text that stands in it, its
 * replacement and the message expected. ProblemsAfter makes the change in memory while the file is
 * being read, so nothing on disk is touched. The tests look for part of a message and tolerate
 * other problems beside it, except the one about existing companies, which compares whole
 * messages. The cases rely on the real tables, so an edit there can call for new texts here.
 */
using World.Output;
using World.Tables;

namespace World.Tests;

/// <summary>The messages for somebody who edits a table.</summary>
public sealed class TablesTests
{
    /// <summary>
    /// Looked up once for the class. Both the tables, in its folder "world", and the written
    /// configuration are read from here, so no test can run without it.
    /// </summary>
    private static readonly string Assets = GameFiles.FindAssets();

    [TestCase("vehicles.csv", "Dora,Robin,2,", "Dora,Robin,two,", "vehicles.csv, line 3, column UnlockPlayerLevel: \"two\" is not a whole number")]
    [TestCase("facilities.csv", "BuildTime", "BuildTimes", "facilities.csv, line 1, column BuildTimes: the game knows no such value; is the name misspelt?")]
    [TestCase("facilities.csv", "BuildTime", "BuildTimes", "facilities.csv, line 1: the column BuildTime is missing")]
    [TestCase("goods.csv", "Apples,Apples,", "Apples,Ap,ples,", "goods.csv, line 2: has 9 cells, expected 8 as in the first line; a text with a comma needs quotes")]
    [TestCase("settings.csv", "StartingCoins", "StartingCoin", "settings.csv, line 2, column Key: the game has no setting \"StartingCoin\"")]
    [TestCase("social.json", "\"MemberCap\": 15", "\"MemberCaps\": 15", "social.json, line 13, AllianceGeneral.MemberCaps: the game knows no such value; is the name misspelt?")]
    [TestCase("social.json", "\"Limit\": \"36h\"", "\"Limit\": \"36\"", "\"36\" is not a time such as 90s, 5m, 2h or 1d")]
    public void AWrongCellIsNamedWithItsPlace(string file, string right, string wrong, string told) =>
        Assert.That(ProblemsAfter(file, right, wrong), Has.Some.Contains(told));

    /// <summary>
    /// Here the changed text can still be read, but it breaks a rule of play or disagrees with
    /// another table. Many values lie just beyond a limit: 59 notes where a place alone costs 60, a
    /// pack of 61 notes where 60 are allowed, a fourth slot where a town has three. For the Retail
    /// goods the ingredients are worth 64, so 1.4 to 2 times that is about 90 to 128: 115 fits and
    /// 60 doesn't. To insert a row, the replacement holds the new row, a line break and then the
    /// old text again.
    /// </summary>
    [TestCase("goods.csv", "Flour:1;Eggs:1", "Flour:1;Cars:1", "Cars comes at level 47, later than the factory that needs it")]
    [TestCase("social.json", "\"CoinsByNoteValue:5\"", "\"EventTickets:5\"", "a tier can pay only")]
    [TestCase("social.json", "\"AdjustSettings\": {\"MinimumRole\": \"CEO\"", "\"AdjustSettings\": {\"MinimumRole\": \"Director\"", "AdjustSettings is the head's alone")]
    [TestCase("goods.csv", "Honey,Honey,Fresh", "Honey,Honey,Sticky", "no ship carries Honey")]
    [TestCase("goods.csv", "Eggs,Eggs,Fresh", "Pancakes,Eggs,Fresh,ColdStorage,1,11,1,\nEggs,Eggs,Fresh", "column Type: there is no model \"pancakes\" in GoodsBook")]
    [TestCase("goods.csv", "Retail,3,115,12,", "Retail,3,60,6,", "column Value: its ingredients are worth 64; a factory makes 1.4 to 2 times as much of them")]
    [TestCase("vehicles.csv", "Stag,Stag,36,Universal,35", "Stag,Stag,36,Universal,30", "column MaxCargoCount: at level 36 nobody wants this: Bison, upgraded to level 2,")]
    [TestCase("ships.csv", "Maru,Tern,15", "Coot,Tern,15,Fresh,60,24,8,20,5m,false,Coins:64000,0\nMaru,Tern,15", "there is no model \"coot\" of level 1 in ShipBook")]
    [TestCase("pictures.csv", "solid/FastForward/blue", "solid/FastForwards/blue", "column Picture: there is no picture \"solid/FastForwards/blue\"")]
    [TestCase("facilities.csv", "Apple orchard,Apple orchard,Farm", "Apple orchard,Apple orchard,Factory", "a factory is for sale and must not stand on the map; a farm or mine must")]
    [TestCase("cities.csv", "Creamley,Parameters/CITY_CREAMLEY,568,604", "Creamley,Parameters/CITY_CREAMLEY,568,700", "Creamley reaches into the next area")]
    [TestCase("cities.csv", "Siltby,Parameters/CITY_SILTBY,366,388", "Siltby,Parameters/CITY_SILTBY,450,430", "Siltby stands in water or rock, or too close to it")]
    [TestCase("roads.csv", "655 733;720 743;762 742", "655 733;850 925;762 742", "Old Mail Road east leaves the land")]
    [TestCase("outlines.json", "[[726, 628], [720, 743], [724, 818]]", "[]", "without the old bridges there is no way to this place at level 10; a river needs a ford")]
    [TestCase("points.csv", "Juicery site,653.26,814.03", "Juicery site,655,740", "Juicery site: expected free")]
    [TestCase("goals.csv", "City/Creamley", "City/Cocobel", "City/Cocobel is not there at level 4")]
    [TestCase("contracts.csv", "Transport,Apples;Eggs", "Transport,Apples;Cars", "contracts.csv, line 2, column Types: Cars is not there at level 5")]
    [TestCase("goals.csv", "Smoother roads,UpgradeRoad,,2", "Smoother roads,UpgradeRoad,,3", "level 5 doesn't offer what this needs")]
    [TestCase("goals.csv", "Facility/Dairy,Resource/Cheese", "Facility/Juicery,Resource/Cheese", "level 6 doesn't offer what this needs")]
    [TestCase("goals.csv", "BuyVehicle,Puffin", "BuyVehicle,Hare", "level 9 doesn't offer what this needs")]
    [TestCase("contracts.csv", "CityLevelUp,,,Silver,5,11,4", "CityLevelUp,,,Silver,5,11,2", "is too small for each star to ask for more")]
    [TestCase("contracts.csv", "CompleteRequest,,Medium,Silver,5", "CompleteRequest,,Large,Silver,5", "some of its levels don't offer what it needs")]
    [TestCase("contracts.csv", "CityLevelUp,,,Silver,48,51", "CityLevelUp,,,Silver,48,60", "some of its levels don't offer what it needs")]
    [TestCase("event_shop.csv", "Vehicle:Tortoise", "Notes:3", "vehicles and decorations must come first")]
    [TestCase("event_shop.csv", "Vehicle:Snail", "Vehicle:Slug", "event_shop.csv, line 3, column Reward: names something that does not exist")]
    [TestCase("settings.csv", "RoadParkingLotDistanceFromFacility,7", "RoadParkingLotDistanceFromFacility,0", "must be 2.2 or more, or no road can end at a facility")]
    [TestCase("city_levels.csv", "6,900,3", "6,900,4", "must be 1 to 3: a town has no fourth slot")]
    [TestCase("products.json", "\"FuelGeneration\", \"Value\": 30", "\"NoAds\", \"Value\": 30", "needs a FuelGeneration with a Value and a Timespan")]
    [TestCase("products.json", "\"NotesAmount\": 20,", "\"NotesAmount\": 30,", "is worth 60 notes, and must cost twice that")]
    [TestCase("products.json", "\"Cooldown\": \"45d\",", "", "needs a Cooldown, or must exclude its own purchase")]
    [TestCase("products.json", "\"Token:10\", \"Notes:20\"", "\"Notes:61\"", "holds more than 60 notes")]
    [TestCase("products.json", "\"Consumable\", \"ReferencePriceEUR\": 1.49", "\"Consumable\", \"ReferencePriceEUR\": 2.99", "minutes of income, more than 25")]
    [TestCase("products.json", "\"valueGained\": 50,", "\"valueGained\": 50, \"discountValue\": 25,", "cheaper than the struck price, not 25 %")]
    [TestCase("products.json", "\"valueGained\": 50,", "\"valueGained\": 95,", "more than its pieces cost, not 95 %")]
    [TestCase("settings.csv", "CityInstantCompleteCostMultiplier,1", "CityInstantCompleteCostMultiplier,0.5", "nobody should take \"coins, pack of 10 notes\"")]
    [TestCase("shop.csv", "ExtraDrivers,8h,,false,false,Notes:18", "ExtraDrivers,8h,,false,false,Notes:90", "nobody should take \"Helpers for a shift")]
    [TestCase("shop.csv", "IncreasedRequestRewards,1h,,false,false,Notes:200", "IncreasedRequestRewards,1h,,false,false,Notes:300", "is worth its price to nobody")]
    [TestCase("settings.csv", "FacilitySupplyBoosterPriceMultiplierLong,1200", "FacilitySupplyBoosterPriceMultiplierLong,500", "nobody should take \"all of an ingredient for the oldest factory, 1 h\"")]
    [TestCase("settings.csv", "FacilitySupplyBoosterPriceMultiplierMedium,500", "FacilitySupplyBoosterPriceMultiplierMedium,300", "nobody would send lorries beside \"all of an ingredient for the oldest factory, 1 h\"")]
    [TestCase("shop.csv", "Snail,false,false,Notes:85", "Snail,false,false,Notes:140", "nobody should take \"Snail\" for 140 notes beside \"Polar Bear\" for 130")]
    [TestCase("shop.csv", "Bus stop,false,false,Notes:60", "Bus stop,false,false,Notes:59", "is less than the 60 notes for a place alone")]
    [TestCase("shop.csv", "Owl,false,false,Notes:150", "Owl,false,false,Notes:100", "its thing is given back for more than it has cost")]
    [TestCase("vehicles.csv", "8,700,35,true", "8,11000,35,true", "a Hare of level 1 is given back for more than the 35 notes that it has cost")]
    [TestCase("shop.csv", "Balloon stand,false,false,Notes:35", "Golden tractor,false,false,Notes:35", "nothing gives or sells this")]
    [TestCase("event_shop.csv", "Notes:15,15", "Notes:15,10", "notes become more in league 1")]
    [TestCase("contracts.csv", "VehicleLevelUp,Squirrel,,Bronze,12", "VehicleLevelUp,Magpie,,Bronze,12", "as another upgrade of its tier")]
    [TestCase("daily_rewards.json", "[\"Fuel:10\", \"CoinsWorth:4\"", "[\"Notes:2\", \"CoinsWorth:4\"", "the shop's gift is coins, fuel or a booster")]
    [TestCase("words.csv", "goods,Apples", "goods,Pears", "\"Apples\" has no translation; words.csv needs a line goods,Apples")]
    public void WhatCannotBePlayedIsFound(string file, string right, string wrong, string told) =>
        Assert.That(ProblemsAfter(file, right, wrong), Has.Some.Contains(told));

    /// <summary>
    /// These need the configuration that was written earlier, because only a comparison with it
    /// shows that something has gone. A row is taken out together with its line break, so that no
    /// blank line stays behind; the searched text therefore matches only where the break is a bare
    /// \n. The message must be equal as a whole, including the counts, such as 5 of 6 road levels.
    /// </summary>
    [TestCase("vehicles.csv", "Magpie,Magpie", "Jay,Magpie", "vehicles.csv: \"Magpie\" is gone, but companies have it")]
    [TestCase("road_levels.csv", "6,Express road,42,110,6000,2,2.4,90\n", "", "RoadLevelInfos: only 5 of 6 levels are left, but companies have them all")]
    [TestCase("vehicle_growth.csv", "1,5,14,2.2,1.9,10,1.6,0.75,60\n", "", "VehicleInfos: only 4 of 5 levels are left, but companies have them all")]
    public void WhatCompaniesHaveStays(string file, string right, string wrong, string told) =>
        Assert.That(ProblemsAfter(file, right, wrong, File.ReadAllText(Path.Combine(Assets, GameFiles.Configuration))), Has.Some.EqualTo(told));

    /// <summary>
    /// Shows that reading goes on after the first mistake, so that an editor sees them together.
    /// </summary>
    [Test]
    public void AllMistakesAreToldAtOnce()
    {
        // The replacement hits each place where the text occurs, so one call spoils several rows.
        // The 3 expected below depends on how many rows of road_levels.csv hold ",1,2.4,": a road
        // level added with these values changes the count.
        var found = ProblemsAfter("road_levels.csv", ",1,2.4,", ",one,2.4,");

        Assert.That(found, Has.Exactly(3).Contains("\"one\" is not a whole number"));
    }

    /// <summary>
    /// Reads the tables with one text replaced and returns the problems found. The argument written
    /// is passed on to Converter.Read; it stays null except in the test about what companies have.
    /// </summary>
    private static IReadOnlyList<string> ProblemsAfter(string file, string right, string wrong, string? written = null)
    {
        // This function supplies the text of each table by its name. If a case misspells its file,
        // nothing is replaced and the test fails because its message is missing.
        var tables = new WorldTables(name =>
        {
            var text = File.ReadAllText(Path.Combine(Assets, "world", name));
            if (name != file) return text;
            // Without this check, a text that no longer stands in the table would leave it
            // unchanged, and the case would fail without showing why.
            Assert.That(text, Does.Contain(right));
            return text.Replace(right, wrong);
        }, new Problems());
        Converter.Read(tables, written);
        // The problems are collected rather than thrown, so they are complete only after
        // Converter.Read has returned.
        return tables.Problems.Found;
    }
}
