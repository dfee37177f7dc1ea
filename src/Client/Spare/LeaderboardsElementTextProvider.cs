/*
 * Explains that leaderboards aren't connected, but only to a player who isn't signed in; otherwise
 * the text is empty.
 */
using Client.Interface.Tooltips;
using Client.Services.Platform;
using Simulation.Localization;

namespace Client.Spare;

public sealed class LeaderboardsElementTextProvider : TooltipTextProvider
{
    public override string ProvideText() =>
        SocialServicesManager.IsSignedIn() ? "" : Texts.Translate("General/TOOLTIP_LEADERBOARDS_NOT_CONNECTED_ANDROID");
}
