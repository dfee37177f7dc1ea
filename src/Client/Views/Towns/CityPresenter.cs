using Client.Overlays;
using Simulation.Places;

namespace Client.Views.Towns;

/// <summary>Shows how towns grow.</summary>
public sealed partial class CityPresenter : ICityPresenter
{
    public void LevelChanged(CityData city) => city.ClientScript?.LevelUp();
    public void RoadsChanged(CityData city) => city.ClientScript?.UpdateBuildings(animate: true);

    public bool ShowReward(CityData city, TransportableRequest request)
    {
        if (UIOverlayManager.Current is not { } overlays) return false;
        overlays.OverlayRequestRewardHandler.CollectCityRequest(request);
        return true;
    }
}
