using Engine.Pictures;
using Newtonsoft.Json;
using Simulation.Configuration;
using Simulation.Contracts.Conditions;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Model.Entities;

namespace Simulation.Contracts.Actions;

/// <summary>The deeds that count for a contract, where, and when the contract may be offered.</summary>
public abstract class ContractActionData
{
    public ContractConditionJsonProxy[]? Conditions;
    [JsonProperty(TypeNameHandling = TypeNameHandling.Auto)] public ContractFilter? Filter;

    /// <summary>Where, or with what, it could be done.</summary>
    public abstract SandboxDataChildEntity[] GetEligibleObjects(SandboxData sandbox);

    public virtual ContractActionData Copy()
    {
        var copy = (ContractActionData)MemberwiseClone();
        copy.Conditions = Conditions is null ? null : Array.ConvertAll(Conditions, condition => condition.Copy());
        copy.Filter = Filter?.Copy();
        return copy;
    }

    /// <summary>A count with the name of what is counted.</summary>
    public abstract string GetUnitsString(int count);

    /// <summary>The only thing with which it counts, where no picture tells; empty if there is none.</summary>
    public virtual string GetTargetName() => "";

    /// <summary>Pictures of the cargo or currency that it is about.</summary>
    public virtual Sprite?[] GetExtendedTypeSprites() => [];

    protected static string DescribeLoads(int count) =>
        DescribeMany(count, "Utility/UNITS_NONE", "Utility/UNITS_SINGULAR", "Utility/UNITS_PLURAL_PARAM_0");

    protected static string DescribeLevels(int count) =>
        Describe(count, count, "Utility/LEVEL_NONE", "Utility/LEVEL_SINGULAR", "Utility/LEVEL_PLURAL_PARAM_0");

    protected static string DescribeMany(int count, string none, string one, string several) =>
        Describe(count, LocalizationHelper.FormatBig(count, Parameters.Contract.BIG_NUMBER_FORMAT_START_FACTOR), none, one, several);

    protected static string Describe(int count, object number, string none, string one, string several) => count switch
    {
        < 1 => Texts.Translate(none),
        1 => Texts.Translate(one),
        _ => Texts.Format(several, number),
    };
}
