/*
 * Adds a request length to the contract data it derives from.
 */
using Simulation.Places;

namespace Simulation.Contracts;

public class CompleteRequestData : ContractActionData
{
    public RequestCompleteHelper.Length Length;
}
