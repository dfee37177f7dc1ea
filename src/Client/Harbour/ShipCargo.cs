using Client.Garage;
using Client.Interface.Tooltips;
using Engine.Interface;
using Simulation.Configuration;
using Simulation.Localization;

namespace Client.Harbour;

public static class ShipCargo
{
    /// <summary>A ship carries dozens of goods. More than these couldn't be told apart in a row; the tooltip has them all.</summary>
    private const int MostInRow = 8;

    public static void Show(ShipInfo type, VehicleCardCargo row, UIWarehouseTooltipTarget tooltip)
    {
        var icons = VehicleFigures.GetCargoIcons(type.CargoResources);
        row.SetCargoObjects([.. icons.Take(MostInRow)]);
        row.ShowRest(icons.Count - MostInRow);
        tooltip.DataProvider = new()
        {
            Title = Texts.Translate("General/CARGO_TEXT"),
            Description = type.GetLocalizedCargoInfo(),
            Data = [.. icons],
            Constraint = GridConstraint.Columns,
        };
    }
}
