/*
 * Explains why achievements are out of reach; once signed in the text is empty, so no tooltip
 * opens.
 */
using Client.Services.Platform;
using Simulation.Localization;

namespace Client.Interface.Tooltips.Providers;

public sealed class AchievementsElementTextProvider : TooltipTextProvider
{
    public override string ProvideText() =>
        SocialServicesManager.IsSignedIn() ? "" : Texts.Translate("General/TOOLTIP_ACHIEVEMENTS_NOT_CONNECTED_ANDROID");
}
