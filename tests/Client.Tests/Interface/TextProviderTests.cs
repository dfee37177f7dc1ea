/*
 * Checks the tooltip texts that are worked out from the state of the game. The first test finds
 * the providers by reflection and asks the same instances before and after GrownCompany founds a
 * company, so it has to begin without a world. The others found a company, bring the player to a
 * limit where needed, and compare the text with the translated one.
 */
using Client.Boosters;
using Client.Hud.Counters;
using Client.Interface.Tooltips;
using Client.Samples;
using Simulation.Configuration;
using Simulation.Localization;

namespace Client.Tests.Interface;

public class TextProviderTests : ControlBench
{
    [Test]
    public void EachSpeaksInWholeWordsWithAndWithoutAWorld()
    {
        Type[] partsOfControls = [typeof(PlayerBoostTextProvider), typeof(ResourceTextProvider)];
        // A new provider joins the sweep by itself. Activator needs a public constructor without
        // parameters, so a type that lacks one makes the test throw unless it is excluded here.
        var providers = typeof(TooltipTextProvider).Assembly.GetTypes()
            .Where(static type => type.IsSubclassOf(typeof(TooltipTextProvider)) && !type.IsNested).Except(partsOfControls)
            .Select(static type => (TooltipTextProvider)Activator.CreateInstance(type)!).ToList();
        // FindAll runs at once, which matters: the silence has to be recorded before the company
        // exists.
        var silent = providers.FindAll(static provider => provider.ProvideText() == "");

        GrownCompany.Found(5);

        // A brace left in a text means that a placeholder was not filled in.
        Assert.That(providers.Select(static provider => provider.ProvideText()), Has.None.Contains("{"));
        // These were empty without a world and speak with one. A new provider that behaves so has
        // to be added to the list; its place there does not matter.
        Assert.That(silent.Where(static provider => provider.ProvideText() != "").Select(static provider => provider.GetType()), Is.EquivalentTo(new[]
        {
            typeof(DriverCountTextProvider), typeof(FuelResourceTextProvider), typeof(GarageElementTextProvider),
            typeof(HardCurrencyTextProvider), typeof(PlayerInfoTextProvider), typeof(RoutesElementTextProvider),
        }));
    }

    [Test]
    public void TheGarageCountsAParkedBusAsOne()
    {
        GrownCompany.Found(20);
        Assert.That(new GarageElementTextProvider().ProvideText(), Is.EqualTo("All-purpose: 2\nBuses: 1\nSpecial: 1"));
    }

    [Test]
    public void FuelTellsWhatComesOrThatNothingFits()
    {
        var (player, provider) = (GrownCompany.Found(5).Player!, new FuelResourceTextProvider());
        player.Fuel = player.FuelCapacity;
        Assert.That(provider.ProvideText(), Is.EqualTo(Texts.Translate("General/TOOLTIP_FUEL_RESOURCE_IS_FULL")));

        player.Fuel = 0;
        Assert.That(provider.ProvideText(), Does.EndWith(Texts.Translate("General/TOOLTIP_FUEL_TANK")));
    }

    [Test]
    public void DriversNameTheNextLevelThatBringsOneAndAtTheTopTheLimit()
    {
        var player = GrownCompany.Found(5).Player!;
        var levels = Parameters.Current.PlayerLevelInfos;
        // One driver short of the final count, so the next one comes at the first level that
        // reaches it. With counts of 3, 4, 5, 5 the player gets 4, and the level of the third
        // entry must be named, not that of the last.
        player.DriverCount = levels[^1].DriverCount - 1;
        var lastRise = levels.First(level => level.DriverCount == levels[^1].DriverCount).Level;
        Assert.That(DriverCountTextProvider.GetDriverCountText(), Does.Contain($"{lastRise}"));

        player.DriverCount = Parameters.Current.MaxAllowedDrivers;
        Assert.That(DriverCountTextProvider.GetDriverCountText(), Does.StartWith(Texts.Translate("General/TOOLTIP_DRIVER_LIMIT_MAX_LEVEL_LIMIT_REACHED")));
    }
}
