/*
 * Adds no field of its own; it gives node creations, such as those of facilities, a common base.
 */
namespace Simulation.Protocol;

public abstract class DataChildNodeCreationParam : DataChildEntityCreationParam;
