/*
 * Explains in a tooltip that achievements aren't connected, and gives an empty text once the
 * player is signed in.
 */
using Client.Interface.Tooltips;
using Client.Services.Platform;
using Simulation.Localization;

namespace Client.Spare;

public sealed class AchievementsElementTextProvider : TooltipTextProvider
{
    public override string ProvideText() =>
        SocialServicesManager.IsSignedIn() ? "" : Texts.Translate("General/TOOLTIP_ACHIEVEMENTS_NOT_CONNECTED_ANDROID");
}
