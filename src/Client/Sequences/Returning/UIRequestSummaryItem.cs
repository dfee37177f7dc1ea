/*
 * Shows one order as a row in the summary's list. SetData keeps the order, and UpdateValues reads
 * its pay again later, so a doubler bought while the panel is open changes the row without
 * rebuilding it. The colour tells which rate the figures have.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Localization;
using Simulation.Places;
using Simulation.Players;

namespace Client.Sequences.Returning;

/// <summary>One finished order: its cargo, its town and what it pays.</summary>
public sealed class UIRequestSummaryItem : Component
{
    public Image ResourceIcon = null!;
    public Label ResourceCount = null!;
    public Label CityName = null!;
    public PayFigures Pay = null!;
    public Color RegularColor = Palette.Ink;

    /// <summary>
    /// Null until SetData, as in the hidden template row.
    /// </summary>
    private TransportableRequest? _request;

    public static UIRequestSummaryItem Create(Spot list)
    {
        var row = Part.Plate(list, "tab").High(92);
        return row.Object.Add(new UIRequestSummaryItem
        {
            ResourceIcon = Part.Slot(row).At(Alignment.MiddleLeft, 14, 0, 64, 64),
            ResourceCount = TextStyle.Value.Write(row).Across(Edge.Top, 8, 38, 92, 348),
            CityName = TextStyle.Value.Write(row).Across(Edge.Top, 8, 38, 180, 14),
            Pay = PayFigures.Create(row, TextStyle.Value).Across(Edge.Bottom, 8, 38, 92, 14),
        });
    }

    /// <summary>
    /// The name comes as a function, which lets the label ask for the town's name in the current
    /// language.
    /// </summary>
    public void SetData(Func<string> nameFunc, TransportableRequest request)
    {
        ResourceCount.Text = LocalizationHelper.FormatInt(request.TargetCount);
        // Cargo without object info leaves the icon empty.
        ResourceIcon.Sprite = request.TransportableInfo.GetObjectInfo()?.IconAndBackgroundSprite;
        CityName.Say(Term.Of(nameFunc));
        _request = request;
        UpdateValues();
    }

    public void UpdateValues()
    {
        if (_request is null) return;

        // The order's own pay is shown as it stands; nothing is doubled here.
        Pay.Show(RequestPay.Of(_request));
        UpdateValueColors();
    }

    /// <summary>
    /// Follows the player's doubler, so it must run whenever the pay is read again.
    /// </summary>
    public void UpdateValueColors() =>
        Pay.Color = PlayerData.Client!.HasRequestRewardsDoubler ? UIRequestsSummary.GetDoubleValueColor() : RegularColor;
}
