/*
 * Describes contracts for completed town requests of a set length, which CompleteRequest compares
 * with the length of its own.
 */
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Places;

namespace Simulation.Contracts.Actions;

public class CompleteRequestData : ContractActionData
{
    public RequestCompleteHelper.Length Length;

    /// <summary>
    /// One request that is not none makes a town eligible, whatever its length.
    /// </summary>
    public override SandboxDataChildEntity[] GetEligibleObjects(SandboxData sandbox) =>
        [.. sandbox.Cities.Where(city => city.Requests.Exists(request => !request.IsNone))];

    public override string GetUnitsString(int count) =>
        Describe(count, count, "General/TYPE_REQUESTS_NONE", "General/TYPE_REQUESTS_SINGULAR", "General/TYPE_REQUESTS_PLULAR_PARAM_0");
}
