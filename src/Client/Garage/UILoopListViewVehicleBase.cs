using Client.Interface.Lists;

namespace Client.Garage;

/// <summary>A list of the player's vehicles.</summary>
public abstract class UILoopListViewVehicleBase : UILoopListBase<UILoopListDataVehicle>
{
    public UILoopListDataVehicle Data { get; } = new();

    public override UILoopListDataVehicle DataSource => Data;
}
