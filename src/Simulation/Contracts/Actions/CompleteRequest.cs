using Simulation.Places;

namespace Simulation.Contracts.Actions;

/// <summary>A town has got all that it asked for.</summary>
public class CompleteRequest(RequestLength length, CityData city) : ContractAction<CompleteRequestData>(new(1, "", city))
{
    public RequestLength Length { get; } = length;

    public override bool Match(CompleteRequestData data, InGameFilter filter) =>
        filter.Compare(Data) && RequestCompleteHelper.Compare(data.Length, Length);
}
