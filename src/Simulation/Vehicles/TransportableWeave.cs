using System.Text;
using Simulation.Configuration;

namespace Simulation.Vehicles;

/// <summary>A product with every chain of ingredients that leads to it.</summary>
public readonly struct TransportableWeave(Parameters.TransportableInfo transportable)
{
    public Parameters.TransportableInfo Transportable { get; } = transportable;

    /// <summary>Each begins with the product; what follows is an ingredient of what stands before it.</summary>
    public List<List<Parameters.TransportableInfo>> Strings { get; } = TransportableUtility.GetWeaveStrings(transportable);

    public override string ToString()
    {
        var text = new StringBuilder($"Parent: {Transportable.Type}\n");
        for (var i = Strings.Count - 1; i >= 0; i--) text.Append($"Line: {i}{string.Join(",", Strings[i].AsEnumerable().Reverse())}\n");
        return text.ToString();
    }
}
