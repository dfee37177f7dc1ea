/*
 * Checks the words that players read for things, tasks, upgrades and tips, and what is shown when
 * a word is missing. Open loads the German texts before each test and Close disposes them, so a
 * test may switch the language without touching the next one. Most lookups fall back to an empty
 * or general text, while a task description for an unsupported value throws.
 */
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Goals;
using Simulation.Localization;
using Simulation.Places;
using Simulation.Players;
using Simulation.Rewards;
using static Simulation.Localization.LocalizationHelper;

namespace Simulation.Tests.Localization;

public sealed class NameTests
{
    /// <summary>
    /// Neither of these two carries data: the type of the argument picks the kind of key and the
    /// index does the rest.
    /// </summary>
    private static readonly QelAchievement Achievement = new();
    private static readonly Parameters.Contract Contract = new();

    private GameAssets _assets = null!;

    [SetUp]
    public void Open() => _assets = new("German");

    [TearDown]
    public void Close() => _assets.Dispose();

    [Test]
    public void ThingsHaveTheirNamesFromTheTables() => Assert.Multiple(() =>
    {
        Assert.That(GetFacilityName("Apple orchard"), Is.EqualTo("Apfelplantage"));
        Assert.That(GetResourceName("IronOre"), Is.EqualTo("Eisenerz"));
        Assert.That(GetVehicleNameBase("Haicee"), Is.EqualTo("Spatz"));
        // A variant without a name of its own falls back to the name of the vehicle's type.
        Assert.That(GetLocalizedName(new Parameters.VehicleInfo { Type = "Dora" }, "no such variant"), Is.EqualTo("Rotkehlchen"));
        Assert.That(GetLocalizedName(ObjectParams.Current.PlaceableBuildingInfos.Find(building => building.Type == "Bench")!), Is.EqualTo("Parkbank"));
        Assert.That(GetLocalizedName(Parameters.WarehouseCategory.ColdStorage), Is.EqualTo("Kühlhaus"));
    });

    [Test]
    public void WhatHasNoNameIsNotShownAsATerm() => Assert.Multiple(() =>
    {
        // Facilities differ from the others: the name comes back in brackets and a line is logged,
        // where resources, vehicles and cities give an empty text.
        Assert.That(GetFacilityName("Oil Rig"), Is.EqualTo("[Oil Rig]"));
        Assert.That(_assets.Lines, Has.Some.EqualTo("GetFacilityName() translation was null!"));
        Assert.That(GetResourceName("Moonstone"), Is.Empty);
        Assert.That(GetVehicleNameBase("Moonstone"), Is.Empty);
        // Without a type there is nothing to look up, so the general word for decorations is used.
        Assert.That(GetLocalizedName(new ObjectParams.PlaceableBuildingInfo()), Is.EqualTo("Dekoration"));
        Assert.That(GetCityName("Atlantis"), Is.Empty);
    });

    /// <summary>
    /// Achievements are padded to two digits and contracts to three. The width is a minimum, so 123
    /// is not cut.
    /// </summary>
    [TestCase(7, "Parameters/ACHIEVEMENT_07", "Parameters/CONTRACT_007")]
    [TestCase(123, "Parameters/ACHIEVEMENT_123", "Parameters/CONTRACT_123")]
    public void NumberedThingsCountWithZeros(int index, string achievement, string contract)
    {
        Assert.That(GetLocalizedKey(Achievement, index), Is.EqualTo(achievement));
        Assert.That(GetLocalizedKey(Contract, index), Is.EqualTo(contract));
    }

    [TestCase("English", "Merribrook bus stop", "+20 fuel", "1 Sparrow")]
    [TestCase("German", "Bushaltestelle Merribrook", "+20 Treibstoff", "1 Spatz")]
    public void ALanguageOrdersNamesOfTwoPartsAndKeepsTheCapitalsOfVehicles(string language, string stop, string fuel, string vehicle)
    {
        // Must come before the names are read, since the term in the interpolated text is looked
        // up in the language set at that moment.
        Texts.Language = language;

        // The line break separates place and kind. English joins the two in this order, German
        // turns them round, and a text without a break stays as it is.
        Assert.That(OnOneLine($"Merribrook\n{LocalizedTerms.General.BUS_STOP_NAME}"), Is.EqualTo(stop));
        Assert.That(OnOneLine("Merribrook"), Is.EqualTo("Merribrook"));
        // In English the fuel is written small after its amount, while the vehicle keeps its
        // capital after the count.
        Assert.That((FormatAmount("+20", LocalizedTerms.General.FUEL_REWARD_NAME), FormatCount("1", GetVehicleNameBase("Haicee"))), Is.EqualTo((fuel, vehicle)));
    }

    [Test]
    public void TasksAreDescribedInWords() => Assert.Multiple(() =>
    {
        Assert.That(GetDescription(GoalSystem.HardCoded.Buildables.BusStop, LocalizedTerms.General.TASK_PLACE_PARAM_0), Is.EqualTo("Baue: Bushaltestelle"));
        Assert.That(GetDescription(Currency.Notes, "{0}!"), Is.EqualTo("Scheine!"));
        Assert.That(GetDescription(RequestLength.Large), Is.EqualTo("große"));
        Assert.That(GetDescription(GoalSystem.HardCoded.Actions.ViewCompetition), Is.EqualTo(GetDescription(GoalSystem.HardCoded.Actions.UseFindMe)));
        // With false the text is general and the placement doesn't matter. With true the reward is
        // named, so a placement without a description throws, as the assertion for adContext
        // shows.
        Assert.That(GetDescription(false, RewardedPlacement.EventTickets), Is.EqualTo("Wirf einen Blick in den Katalog"));
        Assert.That(GetDescription(true, RewardedPlacement.Fuel), Is.EqualTo("Hol dir mit einem Blick in den Katalog: Treibstoff"));
        Assert.That(() => GetDescription(true, RewardedPlacement.EventTickets),
            Throws.TypeOf<ArgumentOutOfRangeException>().With.Property("ParamName").EqualTo("adContext"));
        Assert.That(() => GetDescription(Currency.EventTickets, "{0}"), Throws.TypeOf<ArgumentOutOfRangeException>());
    });

    [Test]
    public void AnUpgradeListsWhatChanges()
    {
        // The order of the lines is that of the method and not of the initializer, and each line
        // ends with a break. Without any change the word EMPTY comes back.
        Assert.That(GetUpgradeTitle(new() { MovableChanged = true, LoadingSpeedMultiplierChanged = true }), Is.EqualTo("Ladetempo\nLässt sich versetzen\n"));
        Assert.That(GetUpgradeTitle(new()), Is.EqualTo("EMPTY"));
    }

    [Test]
    public void TipsEndSomewhere()
    {
        // The count comes from the loaded texts, so the test still holds when tips are added.
        var count = Texts.TermsOf(TIPS_CATEGORY).Count;

        Assert.That(GetSpecificTip(count - 1), Is.Not.Empty);
        // Joined, the two texts are empty only if both are: one index past the end and one before
        // the start.
        Assert.That(GetSpecificTip(count) + GetSpecificTip(-1), Is.Empty);
        Assert.That(GetRandomTip(), Is.Not.Empty);
    }
}
