/*
 * Adds no fields: an abstract step between entities and concrete nodes.
 */
namespace Simulation.Protocol.Payloads;

public abstract class DataChildNodeCreationParam : DataChildEntityCreationParam;
