/*
 * Forwards both arguments unchanged to Placeable, so that callers of the presenter need not know
 * the placement code.
 */
using Client.Placement.Buildings;
using Simulation.Places;

namespace Client.Interface.Flights;

internal sealed partial class RewardPresenter
{
    public void ShowGasStationRanges(bool show, GasStationData? except) => Placeable.ShowGasStationRanges(show, except);
}
