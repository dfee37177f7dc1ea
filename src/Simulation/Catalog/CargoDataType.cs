/*
 * Tells two kinds of cargo data apart; Cargo has the value zero, so an unset field means Cargo.
 */
namespace Simulation.Catalog;

public enum CargoDataType { Cargo, SpecialCargo }
