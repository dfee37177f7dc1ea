/*
 * Hands the switch for gas station ranges, with its exception, on to Placeable.
 */
using Client.Placement.Buildings;
using Simulation.Places;

namespace Client.Rewards;

internal sealed partial class RewardPresenter
{
    public void ShowGasStationRanges(bool show, GasStationData? except) => Placeable.ShowGasStationRanges(show, except);
}
