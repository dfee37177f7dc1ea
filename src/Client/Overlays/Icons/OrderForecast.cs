using Simulation.Localization;
using Simulation.Model;
using Simulation.Model.Timed;
using Simulation.Places;

namespace Client.Overlays.Icons;

/// <summary>Tells whose town orders nothing when that will change. The server draws the town, so no moment can be promised.</summary>
public static class OrderForecast
{
    private static SandboxData World => SandboxData.Client!;

    /// <param name="city">It has room for another order.</param>
    public static string Describe(CityData city) =>
        city.Requests.Find(static request => request.IsNone) is { } slot ? Describe(slot.Length) : "";

    public static string Describe(RequestLength length)
    {
        var time = RequestSpawnTimedEvent.GetInterval(World, length).ToStringLocalizedReadableShortPartial();
        if (!World.HasAllRequests(length)) return Texts.Format("Overlays/NEXT_ORDER_WITHIN_PARAM_0", time);

        foreach (var town in World.Cities)
            if (town.Requests.Find(request => request.Length == length && !request.IsNone && !request.IsCompleted) is { } open)
            {
                var most = LocalizationHelper.FormatInt(World.GetMostRequests(length));
                var cargo = LocalizationHelper.InSentence(LocalizationHelper.GetLocalizedName(open.TransportableInfo));
                return Texts.Format("Overlays/NEXT_ORDER_AFTER_PARAMS_012", most, town.GetLocalizedName(), cargo);
            }

        return "";
    }
}
