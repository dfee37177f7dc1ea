/*
 * Shows the player's own company from a PlayerData that Show is given. Nothing of it is kept here,
 * so Show has to be called again once the name, logo or border has changed.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Localization;
using Simulation.Players;

namespace Client.Leaderboards;

/// <summary>The player's company at the head of a page, with its points or its score at the right.</summary>
public sealed class OwnCompanyBanner : Component
{
    public Banner Banner = null!;
    public Image Border = null!;
    public UICompanyLogoElement Logo = null!;

    public static OwnCompanyBanner Create(Spot parent, Tone tone)
    {
        var banner = Banner.Create(parent, tone);
        var border = Part.Picture(banner.Logo, "round").Filling();
        banner.Name.ForPlayerText();
        // The logo lies inside the border and is inset by 5, which leaves the rim in view.
        return banner.Object.Add(new OwnCompanyBanner { Banner = banner, Border = border, Logo = UICompanyLogoElement.Create(border).Inset(5) });
    }

    public void Show(PlayerData player)
    {
        Logo.SetLogoData(player.CompanyLogo);
        var look = player.Border.ObjectInfo;
        (Border.Sprite, Banner.Name.Gradient) = (look.Sprite, look.Gradient);
        // While the flag is false, the hint of the name input takes the place of CompanyName.
        Banner.Name.Text = player.HasGeneratedCompanyName ? player.CompanyName : Texts.Translate("General/NAME_CREATOR_INPUT_PLACEHOLDER_TEXT");
    }
}
