using Client.Interface.Tooltips;
using Simulation.Boosters;
using Simulation.Localization;
using Simulation.Players;

namespace Client.Hud.Counters;

/// <summary>Says what notes are for, when a booster brings the next ones, and that some wait for the next start.</summary>
public sealed class HardCurrencyTextProvider : TooltipTextProvider
{
    public override bool UpdateText => PlayerData.Client is { HasDailyNotes: true };

    public override string ProvideText()
    {
        if (PlayerData.Client is not { } player) return "";
        var purpose = Texts.Translate("General/TOOLTIP_HARD_CURRENCY_RESOURCE") + "\n";
        var booster = player.Boosters.Find(static proxy => proxy.Booster is Booster.Notes)?.Booster;
        if (booster is not null) purpose += $"\n{booster.GetDescription()}\n";
        return purpose + DescribeWaiting();
    }

    /// <summary>The notes that have come during play are paid at the next start.</summary>
    public static string DescribeWaiting() =>
        PlayerData.Client is { OfflineNotesGained: > 0 } ? $"\n{Texts.Translate("General/IAP_CARD_RESTART_TO_CLAIM")}\n" : "";
}
