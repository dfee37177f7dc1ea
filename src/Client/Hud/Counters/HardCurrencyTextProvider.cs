using Client.Interface.Tooltips;
using Simulation.Boosters;
using Simulation.Localization;
using Simulation.Players;

namespace Client.Hud.Counters;

/// <summary>Says what notes are for, and when a booster brings the next ones.</summary>
public sealed class HardCurrencyTextProvider : TooltipTextProvider
{
    public override bool UpdateText => PlayerData.Client is { HasDailyNotes: true };

    public override string ProvideText()
    {
        if (PlayerData.Client is not { } player) return "";
        var purpose = Texts.Translate("General/TOOLTIP_HARD_CURRENCY_RESOURCE") + "\n";
        var booster = player.Boosters.Find(static proxy => proxy.Booster is Booster.Notes)?.Booster;
        return booster is null ? purpose : $"{purpose}\n{booster.GetDescription()}\n";
    }
}
