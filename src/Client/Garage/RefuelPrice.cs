using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Players;

namespace Client.Garage;

/// <summary>The effect of one can of the player's fuel: it fills a lorry's tank, however full that is.</summary>
public static class RefuelPrice
{
    private static readonly Price Can = Price.NewFuelPrice(1);

    /// <summary>On the key that fills one tank. With an endless tank of his own the player pays nothing.</summary>
    /// <param name="key">Stays as it is otherwise.</param>
    /// <param name="name">The term of what it does.</param>
    public static void ShowOn(Key key, string name)
    {
        var player = PlayerData.Client!;
        key.Caption.Say(player.HasInfiniteFuel ? name : Term.Of(() => $"{Texts.Translate(name)} {LocalizationHelper.GetPriceWithIcon(Can)}"));
        RefreshOn(key);
    }

    /// <summary>In each frame: the player may buy fuel meanwhile, or spend it.</summary>
    public static void RefreshOn(Key key) => key.IsTooDear = PlayerData.Client?.CouldPayFuel(1) == false;

    /// <summary>Gives a key that refuels a tooltip. It says why the key is off, as long as that lasts.</summary>
    public static Key ExplainingRefuel(this Key key) => key.WithTooltip(Term.Of(static () =>
        Texts.Format("Garage/REFUEL_BELOW_PARAM_0", LocalizationHelper.FormatPercent(Parameters.Current.AllowRefuelAfter))));

    public static void SwitchRefuel(this Button key, bool isPossible) =>
        (key.Interactable, key.Get<UITooltipTarget>()!.Enabled) = (isPossible, !isPossible);
}
