using Simulation.Places;

namespace Client.Samples;

public static partial class Sample
{
    /// <summary>The towns of the open country, each with all that it has ordered delivered.</summary>
    public static List<CityData> FinishedOrders()
    {
        var cities = Company().Areas.Where(area => area.Unlocked).SelectMany(area => area.Cities).ToList();
        foreach (var request in cities.SelectMany(city => city.Requests).Where(request => !request.IsNone)) request.CurrentCount = request.TargetCount;
        return cities;
    }
}
