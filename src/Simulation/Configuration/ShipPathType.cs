namespace Simulation.Configuration;

/// <summary>Which path from the dock a ship sails on screen.</summary>
public enum ShipPathType { None, Short, Medium, Long }
