/*
 * Builds one row of three amounts, each with a picture that explains itself in a tooltip, and
 * writes a RequestPay into them. Order rows and the total cards share it, so both show pay in the
 * same order and number format.
 */
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Localization;

namespace Client.Sequences.Returning;

/// <summary>Experience, coins and a town's growth, side by side.</summary>
public sealed class PayFigures : Component
{
    public const string PlayerXpPicture = "solid/Shield/gold", CoinsPicture = "thing/coin", CityXpPicture = "solid/HomeHeart/pink";

    public Label PlayerXpCount = null!;
    public Label CoinsCount = null!;
    public Label CityXpCount = null!;

    /// <summary>
    /// Write-only: it recolours the three numbers together and leaves the pictures alone.
    /// </summary>
    public Color Color { set => PlayerXpCount.Color = CoinsCount.Color = CityXpCount.Color = value; }

    public static PayFigures Create(Spot parent, TextStyle style)
    {
        var row = Part.Row(parent, "pay", 4);
        return row.Object.Add(new PayFigures
        {
            PlayerXpCount = Add(PlayerXpPicture, "Sequences/PLAYER_XP", share: 1),
            CoinsCount = Add(CoinsPicture, "General/TYPE_COINS_PLURAL", share: 1.3f),
            CityXpCount = Add(CityXpPicture, "Sequences/CITY_XP", share: 1),
        });

        Label Add(string picture, string name, float share)
        {
            // With no width of their own, the amounts divide the row by share: 330 free units give
            // 100, 130 and 100.
            var amount = Amount.Create(row, style, picture).Wide(0).Stretching(share);
            amount.Get<RowLayout>()!.ChildAlignment = Alignment.MiddleLeft;
            // The picture must take hits, or the pointer would not reach its tooltip.
            amount.Picture.TakesHits = true;
            amount.Picture.WithTooltip(name);
            return amount.Value;
        }
    }

    public void Show(RequestPay pay) => (PlayerXpCount.Text, CoinsCount.Text, CityXpCount.Text) =
        (LocalizationHelper.FormatInt(pay.PlayerXp), LocalizationHelper.FormatInt(pay.Coins), LocalizationHelper.FormatInt(pay.CityXp));
}
