using Client.Widgets;
using Engine.Interface;
using Engine.Pictures;
using Engine.Scenes;
using Simulation.Players;
using static Simulation.Configuration.Parameters;

namespace Client.Companies;

/// <summary>A sign, a shape or a colour to make a logo of. One that must be bought first bears a lock.</summary>
public sealed class UILoopListItemCompanyLogo : Component
{
    public const float Size = 64;

    public Image Image = null!;
    public Marker PremiumImage = null!;

    private static CompanyLogoPartsSetData Owned => PlayerData.Client!.CompanyLogoOwnedParts;

    public static UILoopListItemCompanyLogo Create(Spot list)
    {
        var tile = Part.Box(list, "part").Sized(Size, Size);
        var item = tile.Object.Add(new UILoopListItemCompanyLogo
        {
            Image = Part.Slot(tile).Covering(0.78f),
            PremiumImage = Marker.Create(tile, Tone.Purple, "Lock").At(Alignment.LowerRight, 0, 1, 24, 24),
        });
        tile.Clickable(item.Choose, growth: 0.08f);
        return item;
    }

    public void SetBackgroundItemData(CompanyLogoInfo.Background background) =>
        Show(background.ObjectParam?.Sprite, Palette.SoftSign, background.Price, Owned.Backgrounds.Contains(background.ID));

    public void SetIllustrationItemData(CompanyLogoInfo.Illustration illustration) =>
        Show(illustration.ObjectParam?.Sprite, Palette.Ink, illustration.Price, Owned.Illustrations.Contains(illustration.ID));

    /// <param name="color">The colour of a sign or of a shape.</param>
    /// <param name="owned">The colours that the company has bought for that.</param>
    public void SetColorItemData(CompanyLogoInfo.ColorInfo color, CompanyLogoInfo.ColorInfo.KeyedCollection owned) =>
        Show(new("sign/Circle/grey"), color.Color, color.Price, owned.Contains(color.ID));

    private void Choose() => Object.GetAbove<RecyclingList>()!.SnapTo(Get<ListItem>()!.Row);

    private void Show(Sprite? picture, Color color, Price price, bool isOwned)
    {
        (Image.Sprite, Image.Color) = (picture, color);
        PremiumImage.SetActive(price.Amount > 0 && !isOwned);
    }
}
