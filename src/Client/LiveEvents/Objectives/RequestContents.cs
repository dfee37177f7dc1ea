/*
 * Adds an order's length, which RequestComposite writes into its tooltip line.
 */
using Simulation.Places;

namespace Client.LiveEvents.Objectives;

public sealed class RequestContents : ObjectiveContents
{
    public RequestCompleteHelper.Length Length { get; init; }
}
