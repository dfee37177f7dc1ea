/*
 * Checks ObjectParams, the catalogue of how things look: the links between levels, the choice of a
 * sprite by amount, and whether the game's real configuration is fully covered. The first tests
 * fill small catalogues by hand, so the expected numbers can be read from them. EverythingHasALook
 * instead opens the game's assets and compares ObjectParams.Current with the loaded parameters.
 * Its queries collect the entries that lack something and expect that list to be empty, so a
 * failure names the culprits.
 */
using Engine.Pictures;
using Simulation.Catalog;
using Simulation.Catalog.Designs;
using Simulation.Configuration;
using Simulation.Goals;
using Simulation.Shopping;
using static Simulation.Configuration.Parameters;
using static Simulation.Configuration.Parameters.InAppProduct;

namespace Simulation.Tests.Catalog;

public sealed class ObjectParamsTests
{
    [Test]
    public void LevelsKnowTheirNumberAndTheNext()
    {
        // Covers three places where levels live: directly in the catalogue, in a vehicle, and in a
        // variant of that vehicle.
        var catalog = new ObjectParams { RoadLevelInfos = [new(), new(), new()], VehicleInfos = [new() { LevelInfos = [new()], VariantInfos = [new() { LevelInfos = [new(), new()] }] }] };
        catalog.SeaportInfo1.LevelInfos = [new(), new()];

        // Level, NextLevel and BaseInfo are derived here from the position in the lists, so it has
        // to run after the lists are filled.
        catalog.GenerateShortcuts();

        var vehicle = catalog.VehicleInfos[0];
        Assert.Multiple(() =>
        {
            // Levels count from 1, so index 1 is level 2.
            Assert.That(catalog.RoadLevelInfos[1].Level, Is.EqualTo(2));
            Assert.That(catalog.RoadLevelInfos[1].NextLevel, Is.SameAs(catalog.RoadLevelInfos[2]));
            Assert.That(catalog.RoadLevelInfos[2].NextLevel, Is.Null);
            Assert.That(vehicle.LevelInfos[0].BaseInfo, Is.SameAs(vehicle));
            // The levels of a variant point to the variant, not to the vehicle that holds it.
            Assert.That(vehicle.VariantInfos[0].LevelInfos[1].BaseInfo, Is.SameAs(vehicle.VariantInfos[0]));
            // Seaport levels get their number but no BaseInfo. The cast gives the null a type,
            // which the tuple needs.
            Assert.That((catalog.SeaportInfo1.LevelInfos[1].Level, catalog.SeaportInfo1.LevelInfos[1].BaseInfo),
                Is.EqualTo((2, (ObjectParams.SeaportInfo?)null)));
        });
    }

    /// <summary>
    /// The entries stand at 100, 500 and 1000. An amount of 250 takes the entry for 500 in both
    /// lookups. At exactly 500 they part: the sprite stays at that entry, while the anchor already
    /// moves on to the one for 1000. Above the highest value both keep the last entry.
    /// </summary>
    [TestCase(250, "pile", 0.2f)]
    [TestCase(500, "pile", 0.3f)]
    [TestCase(5000, "chest", 0.3f)]
    public void LargerAmountsShowMore(int amount, string picture, float anchor)
    {
        var catalog = new ObjectParams { ResourceSprites = [new() { Type = "SC", DefaultSprite = new("coin"), ValuedSprites = [Valued(100, "few", 0.1f), Valued(500, "pile", 0.2f), Valued(1000, "chest", 0.3f)] }] };

        Assert.That(catalog.GetResourceSprite(IAPType.SC, amount), Is.EqualTo(new Sprite(picture)));
        Assert.That(catalog.GetAnchorMin(IAPType.SC, amount).X, Is.EqualTo(anchor));
        // Without an amount the default sprite is used, not one of the valued ones.
        Assert.That(catalog.GetRewardSprite(PlayerRewardType.CoinsByNoteValue), Is.EqualTo(new Sprite("coin")));
    }

    [Test]
    public void AnchorsOfNothingAreAFrame()
    {
        var catalog = new ObjectParams { ResourceSprites = [new() { Type = "HC" }] };

        // The catalogue knows HC only. An unknown type gives zero, while a known type without
        // valued sprites gives one, so the two cases can be told apart.
        Assert.That(catalog.GetAnchorMax(IAPType.SC, 1), Is.EqualTo(Vector2.Zero));
        Assert.That(catalog.GetAnchorMax(IAPType.HC, 1), Is.EqualTo(Vector2.One));
        Assert.That(catalog.GetResourceSprite(IAPType.HC, 1), Is.Null);
    }

    /// <summary>Whatever the configuration holds can be shown.</summary>
    [Test]
    public void EverythingHasALook()
    {
        using var assets = new GameAssets();
        var configuration = Parameters.GetFromJsonAsset();
        var looks = ObjectParams.Current;

        Assert.Multiple(() =>
        {
            // The level passed here is the index and starts at 0. The grey truck counts as no
            // picture, since it is what GetVehicleSprite falls back on, as the Haicee check
            // further down shows.
            Assert.That(configuration.VehicleInfos.Values.SelectMany(vehicle => vehicle.LevelInfos.Select((_, level) => (vehicle.Type, Picture: looks.GetVehicleSprite(vehicle.Type, level)))).Where(look => look.Picture is null or { Name: "solid/Truck/grey" }),
                Is.Empty);
            Assert.That(configuration.TransportableInfos.Keys.Where(type => looks.TransportableInfos.TrueForAll(look => look.Type != type)), Is.Empty);
            // The number of levels must agree on both sides. A facility without a look is caught
            // too, because the null from Find differs from any count.
            Assert.That(configuration.FacilityInfos.Where(facility => looks.FacilityInfos.Find(look => look.Type == facility.Key)?.LevelInfos.Count != facility.Value.LevelInfos.Count),
                Is.Empty);
            // Cities name their style, and each style in use needs one look per city level. A
            // style that doesn't exist also ends up in the list.
            Assert.That(Parameters.GetSandboxBootstrap()!.Cities.Select(city => city.Visuals).Where(style => looks.CityVisuals.Find(look => look.Label == style)?.Levels.Count != configuration.CityLevelInfos.Count),
                Is.Empty);
            // A level without rows, or a row without blocks, would leave nothing to draw.
            Assert.That(looks.CityVisuals.SelectMany(style => style.Levels).Where(level => level.Rows.Count == 0 || level.Rows.Exists(row => row.Blocks.Count == 0)),
                Is.Empty);
            Assert.That(configuration.ShipInfos.Values.Where(ship => ship.GetObjectInfo()?.LevelInfos.Count != ship.LevelInfos.Count), Is.Empty);
            // Both ways of asking must work, with an amount and without one.
            Assert.That(Enum.GetValues<PlayerRewardType>().Where(type => looks.GetRewardSprite(type) is null || looks.GetRewardSprite(type, 5) is null),
                Is.Empty);
            Assert.That(Enum.GetValues<UniversalButtonType>().Select(looks.GetButtonSliderPaddle), Has.None.Null);
            Assert.That(Enum.GetValues<GoalSystem.HardCoded.Collectibles>().Select(looks.GetSprite), Has.None.Null);
            Assert.That(looks.GetVehicleSprite("Haicee", 5), Is.EqualTo(new Sprite("solid/Truck/grey")));
            Assert.That(looks.GetResourceSprite(CardType.Build), Is.Null);
            // Wrapped in a lambda so that the assertion makes the call and can catch the
            // exception. Unlike CardType.Build, which gives null, this value is refused.
            Assert.That(() => looks.GetSprite(GoalSystem.HardCoded.Buildables.AllianceOffice), Throws.TypeOf<ArgumentOutOfRangeException>());
        });
    }

    /// <summary>
    /// Only X of the anchor varies, which is why the test above compares X alone.
    /// </summary>
    private static ObjectParams.ValuedSprite Valued(int value, string picture, float anchor) =>
        new() { Value = value, Sprite = new(picture), AnchorMin = new(anchor, 0) };
}
