/*
 * Adds no fields, but separates nodes from other entities by type.
 */
namespace Simulation.Protocol.Payloads.Places;

public abstract class DataChildNodeCreationParam : DataChildEntityCreationParam;
