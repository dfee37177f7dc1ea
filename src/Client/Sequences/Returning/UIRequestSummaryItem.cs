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

    private TransportableRequest? _request;

    public static UIRequestSummaryItem Create(Spot list)
    {
        var row = Part.Row(list, "order", 12).Padded(14, 0).High(56);
        Part.Ground(row, "plate/tab");
        return row.Object.Add(new UIRequestSummaryItem
        {
            ResourceIcon = Part.Slot(row).Wide(48).High(48),
            ResourceCount = TextStyle.Value.Write(row).Wide(84),
            CityName = TextStyle.Value.Write(row).Wide(0).Stretching(),
            Pay = PayFigures.Create(row, TextStyle.Value).Wide(404).High(56),
        });
    }

    public void SetData(Func<string> nameFunc, TransportableRequest request)
    {
        ResourceCount.Text = LocalizationHelper.FormatInt(request.TargetCount);
        ResourceIcon.Sprite = request.TransportableInfo.GetObjectInfo()?.IconAndBackgroundSprite;
        CityName.Say(Term.Of(nameFunc));
        _request = request;
        UpdateValues();
    }

    public void UpdateValues()
    {
        if (_request is null) return;

        Pay.Show(RequestPay.Of(_request));
        UpdateValueColors();
    }

    public void UpdateValueColors() =>
        Pay.Color = PlayerData.Client!.HasRequestRewardsDoubler ? UIRequestsSummary.GetDoubleValueColor() : RegularColor;
}
