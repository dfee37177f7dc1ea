/*
 * Describes contracts for delivering cargo; a facility is eligible if it relates to at least one
 * listed type, or if none is listed.
 */
using Engine.Pictures;
using Simulation.Catalog;
using Simulation.Model;
using Simulation.Model.Entities;

namespace Simulation.Contracts.Actions;

public class TransportData : ContractActionData
{
    /// <summary>Cargo types; none for any.</summary>
    public string[] TypeStrings = [];

    public override ContractActionData Copy()
    {
        // The base copy is memberwise and shares the array, so the types are copied again to keep
        // both apart.
        var copy = (TransportData)base.Copy();
        copy.TypeStrings = [.. TypeStrings];
        return copy;
    }

    public override SandboxDataChildEntity[] GetEligibleObjects(SandboxData sandbox) =>
        [.. sandbox.FacilityList.Where(facility => TypeStrings.Length == 0 || TypeStrings.Any(facility.TransportableRelated))];

    /// <summary>
    /// Keeps one entry per type in the same order, null where no info is found.
    /// </summary>
    public override Sprite?[] GetExtendedTypeSprites() =>
        Array.ConvertAll(TypeStrings, type => ObjectParams.Current.TransportableInfos.Find(look => look.Type == type)?.IconAndBackgroundSprite);

    public override string GetUnitsString(int count) => DescribeLoads(count);
    public override string ToString() => "Transport";
}
