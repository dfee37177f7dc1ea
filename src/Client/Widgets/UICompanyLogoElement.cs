using Engine.Interface;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Players;

namespace Client.Widgets;

/// <summary>A company's logo: a sign on a shape, each in its colour. What the logo lacks is drawn as in the default one.</summary>
public sealed class UICompanyLogoElement : Component
{
    /// <summary>Around the sign, as a part of the whole.</summary>
    private const float Margin = 0.24f;

    public Image BackgroundImage = null!;
    public Image IllustrationImage = null!;

    /// <summary>The logo itself, not a copy: whoever changes a part of the picture changes a part of the logo.</summary>
    public CompanyLogoData LogoData { get; private set; } = new();

    /// <param name="data">None shows the default logo. Everybody shares that one, so don't change its parts here.</param>
    public void SetLogoData(CompanyLogoData? data)
    {
        LogoData = data ?? CompanyLogoData.Default;
        DrawIllustration();
        DrawForegroundColor();
        DrawBackground();
        DrawBackgroundColor();
    }

    public void SetIllustrationSprite(Parameters.CompanyLogoInfo.Illustration illustration)
    {
        LogoData.Illustration = illustration;
        DrawIllustration();
    }

    public void SetBackgroundSprite(Parameters.CompanyLogoInfo.Background background)
    {
        LogoData.Background = background;
        DrawBackground();
    }

    public void SetForegroundColor(Parameters.CompanyLogoInfo.ColorInfo color)
    {
        LogoData.ForegroundColor = color;
        DrawForegroundColor();
    }

    public void SetBackgroundColor(Parameters.CompanyLogoInfo.ColorInfo color)
    {
        LogoData.BackgroundColor = color;
        DrawBackgroundColor();
    }

    public static UICompanyLogoElement Create(Spot parent)
    {
        var box = Part.Box(parent, "logo");
        var logo = box.Object.Add<UICompanyLogoElement>();
        logo.BackgroundImage = Part.Picture(box, "sign/Circle").Filling();
        logo.IllustrationImage = Part.Picture(box, "sign/Truck").Filling();
        var illustration = logo.IllustrationImage.Object.Get<UiRect>()!;
        (illustration.AnchorMin, illustration.AnchorMax) = (new(Margin, Margin), new(1 - Margin, 1 - Margin));
        return logo;
    }

    private void DrawIllustration() => IllustrationImage.Sprite = (LogoData.Illustration ?? CompanyLogoData.Default.Illustration)?.ObjectParam?.Sprite;
    private void DrawBackground() => BackgroundImage.Sprite = (LogoData.Background ?? CompanyLogoData.Default.Background)?.ObjectParam?.Sprite;
    private void DrawForegroundColor() => IllustrationImage.Color = GetColor(LogoData.ForegroundColor ?? CompanyLogoData.Default.ForegroundColor);
    private void DrawBackgroundColor() => BackgroundImage.Color = GetColor(LogoData.BackgroundColor ?? CompanyLogoData.Default.BackgroundColor);
    private static Color GetColor(Parameters.CompanyLogoInfo.ColorInfo? color) => color?.Color ?? Color.White;
}
