/*
 * Builds the list of target paths in the form that Matcher reads, category, slash, key. Cities
 * come from the bootstrap world, which is read anew on each call, facilities and warehouses from
 * the current parameters.
 */
using Simulation.Configuration;
using Simulation.Model;

namespace Simulation.Goals;

/// <summary>All the targets that whoever writes a task may name.</summary>
public static class TargetsHelper
{
    public static string Get(string context, string identifier) => $"{context}/{identifier}";

    /// <summary>
    /// Throws when there is no bootstrap world, and TargetsListing then fails as a whole.
    /// </summary>
    public static SandboxData.Serialized ReadBootstrap() =>
        Parameters.GetSandboxBootstrap() ?? throw new FileNotFoundException("the game has no country to begin in");

    public static List<string> GetTargetFromSandbox<T>(string context, Func<SandboxData.Serialized, IEnumerable<T>> select, Func<T, string> name) =>
        GetTargetFromParameters(context, name, select(ReadBootstrap()));

    /// <summary>
    /// The wildcard comes first, so even an empty list yields one entry, such as "City/Any".
    /// </summary>
    public static List<string> GetTargetFromParameters<T>(string context, Func<T, string> name, IEnumerable<T> list) =>
        [Get(context, Matcher.ANY), .. list.Select(element => Get(context, name(element)))];

    public static List<string> TargetsListing() =>
    [
        .. GetTargetFromSandbox(Matcher.City, world => world.Cities, city => city.Name),
        .. GetTargetFromParameters(Matcher.Facility, facility => facility.Type, Parameters.Current.FacilityInfos.Values),
        .. GetTargetFromParameters(Matcher.Warehouse, warehouse => warehouse.Category.ToString(), Parameters.Current.WarehouseInfos.Values),
    ];
}
