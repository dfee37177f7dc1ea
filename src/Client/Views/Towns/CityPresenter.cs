using Simulation.Places;

namespace Client.Views.Towns;

/// <summary>Shows how towns grow.</summary>
public sealed partial class CityPresenter : ICityPresenter
{
    public void LevelChanged(CityData city) => city.ClientScript?.LevelUp();
    public void RoadsChanged(CityData city) => city.ClientScript?.UpdateBuildings(animate: true);
}
